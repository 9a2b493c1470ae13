/*
 * Keeps one set of rules in the player's saved data, each rule under its own key, with the common
 * rules as fallback values for reading.
 */
using static Casino.Wallet.MyPlayerDataSaver;
using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>The rules that the player has last practised or looked up.</summary>
public static class StoredRules
{
    /// <summary>
    /// Charted brings the numbers into the range that has tables: a stored deck count of 6 becomes
    /// 4, and a surrender kind of 5 becomes 2.
    /// </summary>
    public static BlackjackTrainerRules Read()
    {
        var common = BlackjackTrainerRules.Common;
        return new BlackjackTrainerRules(
            GetInt(BlackjackTrainerDecksSetting, common.Deck),
            GetBool(BlackjackTrainerHit17Setting, common.Hit17),
            GetBool(BlackjackTrainerDoubleSetting, common.AllowDouble),
            GetInt(BlackjackTrainerSurrenderSetting, common.SurrenderKind),
            GetBool(BlackjackTrainerPeekSetting, common.PeekBlackjack)).Charted();
    }

    /// <summary>
    /// Writes the values as given; they are only adjusted on reading.
    /// </summary>
    public static void SaveSetting(BlackjackTrainerRules rules)
    {
        SetInt(BlackjackTrainerDecksSetting, rules.Deck);
        SetBool(BlackjackTrainerHit17Setting, rules.Hit17);
        SetBool(BlackjackTrainerDoubleSetting, rules.AllowDouble);
        SetInt(BlackjackTrainerSurrenderSetting, rules.SurrenderKind);
        SetBool(BlackjackTrainerPeekSetting, rules.PeekBlackjack);
    }
}
