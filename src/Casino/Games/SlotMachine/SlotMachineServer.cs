using static Casino.Games.SlotMachine.SlotMachineLineWinType;
using static Casino.Games.SlotMachine.SlotMachineSlotItemType;

namespace Casino.Games.SlotMachine;

/// <summary>The slot machine's rules: three reels of three rows, five lines. A spin costs a ticket and pays chips.</summary>
public static partial class SlotMachineServer
{
    /// <summary>The chips that one unit of a prize's factor is worth.</summary>
    public const int BetMoney = 100;

    public const int Reels = 3, Rows = 3;

    /// <summary>Chips won and not yet shown. They are stored with the spent ticket, so that not even a power cut loses them.</summary>
    const string Owed = PlayerPrefKey.SlotMachineTicketCount + "_owedChips";

    /// <summary>The entries at the end of a strip that never come into the window; the logo is one of them.</summary>
    const int FixedEntries = 3;

    static readonly (SlotMachineSlotItemType Symbol, int Entries)[] _strip =
        [(APPLE, 50), (ONE_STAR, 60), (TWO_STAR, 50), (THREE_STAR, 4), (SEVEN, 100), (MONEY, 8), (CLOVER, 6), (BELL, 6), (DIAMOND, 6), (LOGO, 1)];

    static readonly int[][] _rowsOfLine = [[0, 0, 0], [1, 1, 1], [2, 2, 2], [0, 1, 2], [2, 1, 0]];

    /// <summary>A line wins the first prize that fits it.</summary>
    public static IReadOnlyList<SlotMachinePrize> Prizes { get; } =
    [
        new(THREE_3_LOGO, LOGO, 3, 5000),
        new(THREE_3_DIAMOND, DIAMOND, 3, 1000),
        new(THREE_3_BELL, BELL, 3, 500),
        new(THREE_3_CLOVER, CLOVER, 3, 400),
        new(THREE_3_MONEY, MONEY, 3, 200),
        new(THREE_3_SEVEN, SEVEN, 3, 150),
        new(THREE_3_STAR, THREE_STAR, 3, 100),
        new(THREE_2_STAR, TWO_STAR, 3, 80),
        new(THREE_1_STAR, ONE_STAR, 3, 50),
        new(THREE_APPLE, APPLE, 3, 20),
        new(ANY_THREE_STAR, THREE_STAR, 1, 10),
        new(TWO_APPLE, APPLE, 2, 2),
    ];

    /// <summary>Takes a ticket and decides a spin. Its wins are owed until they are paid.</summary>
    public static SlotMachineSpin RequestStartGame(int betMoney)
    {
        DecreaseTicket();
        SlotMachineSlotItemType[][] window = [.. InitListResult().Select(DrawColumn)];
        var wins = GetListWin(window, betMoney);
        Add(Owed, wins.Sum(win => win.Money));
        return new SlotMachineSpin(window, wins);
    }

    /// <summary>Pays a line as it is shown: the table behind the machine would give away an earlier payment.</summary>
    public static void Pay(int money)
    {
        Add(Owed, -money);
        UserController.GetInstance().Refill(money);
        Messenger.Broadcast(MessengerDefine.OnUserMoneyChange);
    }

    /// <summary>Pays the lines of a spin that was left before its end.</summary>
    public static void PayRest()
    {
        if (Count(Owed) is > 0 and var owed) Pay(owed);
    }

    /// <summary>The row in which a line crosses each reel.</summary>
    public static IReadOnlyList<int> RowsOf(SlotMachineLineType line) => _rowsOfLine[(int)line];

    /// <summary>Null when the symbols win nothing.</summary>
    public static SlotMachinePrize? GetWinOfLine(params SlotMachineSlotItemType[] items) =>
        Prizes.FirstOrDefault(prize => items.Count(item => item == prize.Symbol) >= prize.Count);

    static List<SlotMachineLineWin> GetListWin(SlotMachineSlotItemType[][] window, int betMoney) =>
    [
        .. from line in Enum.GetValues<SlotMachineLineType>()
           where line != SlotMachineLineType.NONE
           let prize = GetWinOfLine([.. RowsOf(line).Select((row, reel) => window[reel][row])])
           where prize is not null
           select new SlotMachineLineWin(line, prize, prize.Factor * betMoney),
    ];

    static IEnumerable<List<SlotMachineSlotItemType>> InitListResult() =>
        Enumerable.Range(0, Reels).Select(_ => _strip.SelectMany(x => Enumerable.Repeat(x.Symbol, x.Entries)).ToList());

    /// <summary>The first three entries of the shuffled strip; the others need not be drawn.</summary>
    static SlotMachineSlotItemType[] DrawColumn(List<SlotMachineSlotItemType> strip)
    {
        var column = new SlotMachineSlotItemType[Rows];
        for (int row = 0; row < Rows; row++)
        {
            int place = Run.Current.Chance.Number(0, strip.Count - FixedEntries);
            column[row] = strip[place];
            strip.RemoveAt(place);
        }
        return column;
    }
}
