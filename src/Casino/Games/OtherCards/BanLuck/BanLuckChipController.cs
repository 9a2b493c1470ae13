using Avalonia;

namespace Casino.Games.OtherCards.BanLuck;

/// <summary>The chips of the seats. They come from a seat's portrait, and go back there or to the banker.</summary>
public sealed class BanLuckChipController
{
    /// <summary>From the middle of a seat's ring.</summary>
    const double SecondStake = -62, ThirdStake = 62, Winnings = 124;

    readonly BaseChipController _chips;
    readonly List<ChipItem>[] _listChipComputer = [.. Enumerable.Range(0, GameSetting.BAN_LUCK_MAX_COM).Select(_ => new List<ChipItem>())];

    public BanLuckChipController(BaseChipController chips)
    {
        _chips = chips;
        chips.Pool.Values = [1, 5, 10, 25, 100, 1_000, 1_000_000, 1_000_000_000, 1_000_000_000_000];
    }

    public void AddChipBetComputer(BanLuckComputerSeat seat, decimal money) => Add(seat, OwnPlace(seat), 0, money);

    /// <summary>The stake once more, or twice for a factor of 3.</summary>
    public void AddChipBetAdditionalComputer(BanLuckComputerSeat seat, decimal money, int factor)
    {
        Add(seat, OwnPlace(seat), SecondStake, money);
        if (factor == 3) Add(seat, OwnPlace(seat), ThirdStake, money);
    }

    public void AddChipWinComputer(BanLuckComputerSeat seat, decimal money) => Add(seat, _chips.StartPos, Winnings, money);

    public void MoveChipOfSeatToOwner(BanLuckComputerSeat seat) => _chips.MoveChipsToTargetPos(_listChipComputer[seat.ComID], OwnPlace(seat));

    public void MoveChipOfSeatToUser(BanLuckComputerSeat seat) => _chips.MoveListChipToUser(_listChipComputer[seat.ComID], isWinChip: true);

    static Place OwnPlace(BanLuckComputerSeat seat) => PlaceAt(seat.Top + new Point(-86, 57));

    static Place PlaceAt(Point point) => new() { X = point.X, Y = point.Y, ChipWidth = 56 };

    void Add(BanLuckComputerSeat seat, Place from, double offset, decimal money) =>
        _listChipComputer[seat.ComID].AddRange(_chips.AddChip(from, PlaceAt(seat.Top + new Point(offset, 348)), money));
}
