using static Casino.Games.BlackjackFamily.Trainer.Strategy.BlackjackTrainerPlayerHandKind;

namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>A strategy table: the best play of every hand against every up card, under one set of rules.</summary>
public sealed class BlackjackTrainerCorrectAction
{
    readonly Dictionary<ChartKey, BlackjackTrainerAction> _listCorrectAction = [];

    /// <param name="text">A line for each hand: its label, then the plays against 2 to ace, apart by tabs. Other lines are headings.</param>
    public BlackjackTrainerCorrectAction(string text)
    {
        string[] lines = text.Split(text.Contains('\n') ? '\n' : '\r');
        Read(Hard, firstLine: 2);
        Read(Soft, firstLine: 20);
        Read(Pair, firstLine: 30);

        void Read(BlackjackTrainerPlayerHandKind kind, int firstLine)
        {
            foreach (var (row, player) in RowsOf(kind).Index())
                foreach (var (column, code) in lines[firstLine + row].Split('\t').Index().Skip(1))
                    _listCorrectAction[new(kind, player, column + 1)] = GetActionFromString(code);
        }
    }

    public static IEnumerable<int> Columns => Enumerable.Range(2, 10);

    public static IEnumerable<int> RowsOf(BlackjackTrainerPlayerHandKind kind) => kind switch
    {
        Hard => Enumerable.Range(5, 17),
        Soft => Enumerable.Range(13, 9),
        _ => Columns,
    };

    public BlackjackTrainerAction GetAction(ChartKey key) => _listCorrectAction[key];

    static BlackjackTrainerAction GetActionFromString(string input) => input switch
    {
        "H" => BlackjackTrainerAction.Hit,
        "S" => BlackjackTrainerAction.Stand,
        "P" => BlackjackTrainerAction.Split,
        "DH" => BlackjackTrainerAction.DoubleHit,
        "DS" => BlackjackTrainerAction.DoubleStand,
        "RH" => BlackjackTrainerAction.SurrenderHit,
        "RP" => BlackjackTrainerAction.SurrenderSplit,
        _ => BlackjackTrainerAction.SurrenderStand,
    };
}
