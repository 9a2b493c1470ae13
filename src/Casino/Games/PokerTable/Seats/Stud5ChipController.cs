using Avalonia;
using static Casino.Games.PokerTable.Stud5Constant;

namespace Casino.Games.PokerTable.Seats;

/// <summary>An amount as a row of stacks, one for each value of chip, the lowest stack first.</summary>
/// <param name="centre">The middle of the row.</param>
public sealed class Stud5ChipController(BaseChipController chips, Point centre)
{
    public const double ChipWidth = 54;
    const double Apart = 56;
    const int MostStacks = 6;

    /// <summary>New chips drop onto their stack from here.</summary>
    static readonly Vector _above = new(0, -26);

    readonly Dictionary<decimal, List<ChipItem>> _stacks = [];

    /// <summary>Stacks that both the old and the new amount have just slide to their new places; other chips arrive one after another.</summary>
    /// <param name="speed">Stretches the time that this takes; with 0 all lies there at once.</param>
    /// <param name="from">Where new chips come from; from just above their places, if null.</param>
    public void UpdateChipInPot(decimal money, double speed, Point? from = null)
    {
        var wanted = Split(money);
        foreach (decimal gone in _stacks.Keys.Except(wanted).ToList())
        {
            ChipPool.Hide(_stacks[gone]);
            _stacks.Remove(gone);
        }

        List<(ChipItem Chip, Point Place)> coming = [];
        foreach (var (index, worth) in wanted.Index())
        {
            bool isNew = !_stacks.ContainsKey(worth);
            if (isNew) _stacks[worth] = chips.Pool.GetListChipFromMoney(worth, ChipWidth);
            foreach (var (level, chip) in _stacks[worth].Index())
            {
                var place = centre + new Vector((index - (wanted.Count - 1) / 2.0) * Apart, 0) + chip.Above(level, _stacks[worth].Count);
                if (speed == 0 || !isNew && chip.Pose.X < 0) chip.LieAt(place); // also one that is still waiting out of sight
                else if (isNew) coming.Add((chip, place));
                else chip.Fly(null, place, speed * MaxDelayBetweenChipShowPot);
            }
        }

        double flight = speed * .3, between = Math.Min(speed * MaxDelayBetweenChipShowPot, (speed * TimeShowChipPot - flight) / coming.Count);
        foreach (var (order, (chip, place)) in coming.Index()) chip.Fly(from ?? place + _above, place, flight, order * between);
    }

    /// <summary>All chips fly to a place and are gone.</summary>
    public void MoveTo(Place place, double seconds)
    {
        foreach (var chip in _stacks.Values.SelectMany(stack => stack)) chip.Fly(null, new Point(place.X, place.Y), seconds, landed: () => chip.IsVisible = false);
        _stacks.Clear();
    }

    /// <summary>What each stack is worth. Of a very large amount the smallest chips are left out.</summary>
    List<decimal> Split(decimal money)
    {
        List<(decimal Count, long Value)> stacks = [];
        foreach (long value in chips.Pool.Values.Reverse())
        {
            if (money >= value) stacks.Add((Math.Min(Math.Floor(money / value), chips.Pool.MaxChipPerPos), value));
            money %= value;
        }
        return [.. stacks.Take(MostStacks).OrderBy(stack => stack.Count).Select(stack => stack.Count * stack.Value)];
    }
}
