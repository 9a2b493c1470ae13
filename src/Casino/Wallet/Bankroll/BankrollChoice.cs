namespace Casino.Wallet.Bankroll;

/// <summary>How many of the player's chips go to the table: option 0 is a fixed amount, 1 to 4 are so many quarters.</summary>
public static class BankrollChoice
{
    public const int Fixed = 0, All = 4;

    /// <summary>The all-games edition, the trainer and Baccarat always play with all the chips.</summary>
    public static bool IsOffered => Run.Current.Settings.SingleGame is not (null or GameType.BLACKJACK_TRAINER or GameType.BACCARAT);

    public static int Option
    {
        get => MyPlayerDataSaver.GetInt(PlayerPrefKey.BankrollUserOption, GameSetting.DEFAULT_BANKROLL_OPTION);
        set => MyPlayerDataSaver.SetInt(PlayerPrefKey.BankrollUserOption, value);
    }

    public static decimal FixedAmount
    {
        get => MyPlayerDataSaver.GetDecimal(PlayerPrefKey.BankrollUserFixedAmount, GameSetting.DEFAULT_MONEY);
        set => MyPlayerDataSaver.SetDecimal(PlayerPrefKey.BankrollUserFixedAmount, value);
    }

    public static bool AskWhenGameStarts
    {
        get => MyPlayerDataSaver.GetBool(PlayerPrefKey.AskBankrollGameStartOption, true);
        set => MyPlayerDataSaver.SetBool(PlayerPrefKey.AskBankrollGameStartOption, value);
    }

    /// <summary>A new player is not asked; one whose fixed amount is more than there is always is.</summary>
    public static bool IsQuestionDue => (AskWhenGameStarts && User.Money != GameSetting.DEFAULT_MONEY) || (Option == Fixed && FixedAmount > User.Money);

    static UserController User => UserController.GetInstance();

    /// <summary>What an option brings to the table, in whole chips.</summary>
    public static decimal AmountOf(int option) => option switch
    {
        Fixed => Math.Max(0, Math.Min(Math.Round(FixedAmount), User.Money)),
        > Fixed and <= All => Math.Round(User.Money * option / All),
        _ => 0,
    };

    /// <summary>
    /// Brings the chosen amount to the table. More chips come at once; chips leave only after the hand, which may count
    /// on them for a raise, or has won them without having shown it yet.
    /// </summary>
    internal static void Apply(BaseGameScene table)
    {
        table.Money.IsBankrollWaiting = table.Money.HasChipsAtStake && Option != All && AmountOf(Option) <= User.BankRoll;
        if (table.Money.IsBankrollWaiting) DialogManager.Show("Your change will take effect on next hand", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG);
        else Bring(table);
    }

    /// <summary>A choice that has waited holds as soon as no chips are at stake.</summary>
    internal static void ApplyWaiting(BaseGameScene table)
    {
        if (table.Money is { IsBankrollWaiting: true, HasChipsAtStake: false }) Apply(table);
    }

    /// <summary>The chips move at once; the table hears of it when it has done what it is in the middle of, such as ending a hand.</summary>
    static void Bring(BaseGameScene table)
    {
        decimal before = User.BankRoll;
        User.SetBankRoll(AmountOf(Option));
        if (User.BankRoll < before) table.OnSmallerBankroll();
        if (User.BankRoll != before) table.Timeline.AfterReal(0, () => Messenger.Broadcast(MessengerDefine.OnChangeBankroll));
    }
}
