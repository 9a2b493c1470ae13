namespace Casino.Games.OtherCards.CasinoWar;

/// <summary>The rules of Casino War: one card each, the higher wins, and equal cards go to war.</summary>
public sealed class WarServer : BaseGameServer
{
    const int DeckCount = 6;

    static readonly PayRow _tie = new("Tie", 10);

    decimal _betMoney, _tieBetMoney;
    WarDeal _cards = null!;
    bool _isTieBetSettled, _isInWar;

    bool IsWarOffered => IsInHand && _cards.IsTie && _isTieBetSettled && !_isInWar;

    /// <summary>Takes the stakes and deals from a fresh shoe.</summary>
    public WarDeal? RequestStartGame(decimal betMoney, decimal tieBetMoney)
    {
        if (!OpenHand(betMoney, tieBetMoney)) return null;
        (_betMoney, _tieBetMoney, _isTieBetSettled, _isInWar) = (betMoney, tieBetMoney, false, false);
        GenerateCard(DeckCount);
        return DealCards();
    }

    /// <summary>Settles the tie bet on the first two cards. When they are equal, war or surrender follows.</summary>
    public BetResult? RequestTie()
    {
        if (!IsInHand || _isTieBetSettled) return null;
        _isTieBetSettled = true;
        return Settle(_tieBetMoney, _cards.IsTie ? _tie : PayRow.Lost);
    }

    /// <summary>Takes a second ante and deals one more card each.</summary>
    public WarDeal? RequestWar()
    {
        if (!IsWarOffered || !Wallet.Stake(_betMoney)) return null;
        _isInWar = true;
        return DealCards();
    }

    /// <summary>Ends the hand with half the ante back.</summary>
    public BetResult? RequestSurrender() => IsWarOffered && TryCloseHand() ? Settle(_betMoney, PayRow.Lost, IsGivenUp ? 0 : _betMoney / 2) : null;

    /// <summary>Settles unequal first cards, or the cards of the war.</summary>
    public WarResult? RequestEndGame()
    {
        if (!IsInHand || (_cards.IsTie && !_isInWar)) return null;
        CloseHand();
        var (type, ante, war) = _cards.Lead switch
        {
            < 0 => (WarEndGameType.DEALER_WIN, PayRow.Lost, PayRow.Lost),
            0 => (WarEndGameType.TIE_AFTER_WAR, PayRow.Push, PayRow.EvenMoney),
            _ when _isInWar => (WarEndGameType.WIN_AFTER_WAR, PayRow.Push, PayRow.EvenMoney),
            _ => (WarEndGameType.USER_WIN, PayRow.EvenMoney, PayRow.Lost),
        };
        return new WarResult(type, Settle(_betMoney, ante), _isInWar ? Settle(_betMoney, war) : BetResult.None);
    }

    WarDeal DealCards() => _cards = new WarDeal(GetCardFromList(DeckCount), GetCardFromList(DeckCount));
}
