namespace Casino.Games.SlotMachine;

// The player's tickets, one for each spin: free ones, spent first, and those received for ads.
public static partial class SlotMachineServer
{
    const string Free = PlayerPrefKey.SlotMachineTicketCount + "_freeTicketCount";
    const string Ads = PlayerPrefKey.SlotMachineTicketCount + "_adsTicketCount";

    public static int GetTicketCount() => Count(Free) + Count(Ads);

    public static void IncreaseTicket(int count, bool isFree) => Add(isFree ? Free : Ads, count);

    /// <summary>Uses a ticket, if there is one.</summary>
    public static void DecreaseTicket()
    {
        if (Count(Free) > 0) Add(Free, -1);
        else if (Count(Ads) > 0) Add(Ads, -1);
    }

    static int Count(string kind) => MyPlayerDataSaver.GetCount(kind);

    static void Add(string kind, int count) => MyPlayerDataSaver.SetInt(kind, Count(kind) + count);
}
