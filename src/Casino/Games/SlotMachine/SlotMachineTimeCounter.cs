using System.Globalization;

namespace Casino.Games.SlotMachine;

/// <summary>The daily award at seven in the morning: tickets for the slot machine, and the free refills are restored.</summary>
public static class SlotMachineTimeCounter
{
    const string Format = "yyyy,M,d,H,m,s";

    /// <summary>Stands for the last award of a player who has had none.</summary>
    static readonly DateTime _startTime = new(2018, 2, 9, 7, 0, 0);

    /// <summary>A time that cannot be read counts as none, and so does one far ahead: the computer's clock was wrong then.</summary>
    static DateTime LastReceiveFreeTicketTime
    {
        get
        {
            string text = MyPlayerDataSaver.GetString(PlayerPrefKey.SlotMachineLastTimeReceiveFreeTicket, "");
            bool isKnown = DateTime.TryParseExact(text, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time);
            return isKnown && time < Utility.DailyClockNow().AddDays(1) ? time : _startTime;
        }
        set => MyPlayerDataSaver.SetString(PlayerPrefKey.SlotMachineLastTimeReceiveFreeTicket, value.ToString(Format, CultureInfo.InvariantCulture));
    }

    /// <summary>Until the next award; zero or less once it is due.</summary>
    public static TimeSpan GetTimeSpanLeft() => GetNextDay7(LastReceiveFreeTicketTime) - Utility.DailyClockNow();

    public static DateTime GetNextDay7(DateTime current) => current.Date.AddDays(1).AddHours(7);

    /// <summary>Due on a later day than the last award, or when seven o'clock has passed since it.</summary>
    public static bool CheckCanAward(DateTime timeNow, DateTime lastReceiveTime) =>
        timeNow.Date > lastReceiveTime.Date || (timeNow.Date == lastReceiveTime.Date && timeNow.Hour >= 7 && lastReceiveTime.Hour < 7);

    /// <summary>Gives the award if it is due.</summary>
    public static void CheckAndReward()
    {
        var now = Utility.DailyClockNow();
        if (!CheckCanAward(now, LastReceiveFreeTicketTime)) return;
        LastReceiveFreeTicketTime = now;
        UserController.GetInstance().RechargeRefillMoney();
        SlotMachineServer.IncreaseTicket(GameSetting.SLOT_MACHINE_DAILY_FREE_TICKETS, true);
        Messenger.Broadcast(MessengerDefine.OnSlotMachineFinishCountReceiveTicket);
    }
}
