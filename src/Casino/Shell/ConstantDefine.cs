namespace Casino.Shell;

public static class ConstantDefine
{
    /// <summary>The row of a pay table that stands for a lost hand: none is lit.</summary>
    public const int PAYOUT_PANEL_LOSE_HAND_INDEX = -1;
}
