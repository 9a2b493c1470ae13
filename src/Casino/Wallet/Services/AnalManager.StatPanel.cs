/*
 * Logs which page of the statistics is opened, through the same Send as the other events. The page
 * is the parameter and the value stays empty, so such a line ends in a tab.
 */
namespace Casino.Wallet.Services;

// The pages of the statistics.
public sealed partial class AnalManager
{
    public void LogOpenStatPanel() => Send(StatPanel, "Open", "");

    public void LogOpenStatPanelOverAll() => Send(StatPanel, "OverAll", "");

    /// <summary>
    /// The name comes from Utility here, while the methods below write fixed texts.
    /// </summary>
    public void LogOpenStatPanel(GameType gameType) => Send(StatPanel, Utility.GetGameNameFromGameType(gameType), "");

    public void LogOpenStatPanelVelmaro() => Send(StatPanel, "Velmaro", "");

    public void LogOpenStatPanelCaribbeanStud() => Send(StatPanel, "CaribbeanStud", "");

    public void LogOpenStatPanelBlackjack() => Send(StatPanel, "Blackjack", "");

    public void LogOpenStatPanelBanLuck() => Send(StatPanel, "BanLuck", "");

    public void LogOpenStatPanelStud5() => Send(StatPanel, "Stud5", "");

    public void LogOpenStatPanelTexasHoldem() => Send(StatPanel, "TexasHoldem", "");

    /// <summary>
    /// The small first letter matches what GetNameName writes for this game, so both kinds of event
    /// carry the same name.
    /// </summary>
    public void LogOpenStatPanelHighCardFlush() => Send(StatPanel, "highCardFlush", "");

    public void LogOpenStatPanelSicbo() => Send(StatPanel, "Sicbo", "");

    public void LogOpenStatPanelSpanish21() => Send(StatPanel, "Spanish21", "");

    public void LogOpenStatPanelBaccarat() => Send(StatPanel, "Baccarat", "");

    public void LogOpenStatPanelLetItRide() => Send(StatPanel, "LetItRide", "");

    /// <summary>
    /// Written out in full as in GetNameName, unlike the MisStud segment of the realtime tree.
    /// </summary>
    public void LogOpenStatPanelMisStud() => Send(StatPanel, "MississippiStud", "");

    public void LogOpenStatPanel3CardPoker() => Send(StatPanel, "ThreeCardPoker", "");

    public void LogOpenStatPanelHorseRace() => Send(StatPanel, "HorseRace", "");

    public void LogOpenStatPanelHighLow() => Send(StatPanel, "HighLow", "");
}
