/*
 * The ways to a table all end in Load, which looks the scene's name up in TableList.All and hands
 * the maker found there to the SceneHost of the run. The methods named after games only fix the
 * name and, for some, the flag that goes to the log of opened games. SceneHost drops a request
 * that comes while another change is pending, so calling twice in a row opens the first table. A
 * further table needs an entry in TableList.All under the name that is asked for here.
 */
using Casino.Games;

namespace Casino.Shell.Scenes;

/// <summary>Moves the player from table to table.</summary>
public static class MySceneManager
{
    /// <summary>
    /// Empty while there is no scene, so callers can compare the name without a null check.
    /// </summary>
    public static string GetCurrentSceneName() => Run.Current.Scenes.Current?.Name ?? "";

    public static void LoadVelmaro(bool isLoadFromStatPanel) => Load(SceneName.Velmaro, isLoadFromStatPanel);

    public static void LoadStudPoker(bool isLoadFromStatPanel) => Load(SceneName.StudPoker, isLoadFromStatPanel);

    public static void LoadBlackjack(bool isLoadFromStatPanel) => Load(SceneName.BlackJack, isLoadFromStatPanel);

    public static void LoadBanluck(bool isLoadFromStatPanel) => Load(SceneName.BanLuck, isLoadFromStatPanel);

    public static void LoadStud5(bool isLoadFromStatPanel) => Load(SceneName.Stud5, isLoadFromStatPanel);

    public static void LoadTexasHoldem(bool isLoadFromStatPanel) => Load(SceneName.TexasHoldem, isLoadFromStatPanel);

    public static void LoadSicbo(bool isLoadFromStatPanel) => Load(SceneName.Sicbo, isLoadFromStatPanel);

    public static void LoadBaccarat(bool isLoadFromStatPanel) => Load(SceneName.Baccarat, isLoadFromStatPanel);

    public static void LoadLetItRide(bool isLoadFromStatPanel) => Load(SceneName.LetItRide, isLoadFromStatPanel);

    public static void LoadMisStud(bool isLoadFromStatPanel) => Load(SceneName.MisStud, isLoadFromStatPanel);

    public static void LoadMHighLow(bool isLoadFromStatPanel) => Load(SceneName.HiLo, isLoadFromStatPanel);

    public static void LoadSpanish21(bool isLoadFromStatPanel) => Load(SceneName.Spanish21, isLoadFromStatPanel);

    public static void LoadThreeCardPoker(bool isLoadFromStatPanel) => Load(SceneName.ThreeCardPoker, isLoadFromStatPanel);

    public static void LoadHorseRace() => Load(SceneName.HorseRace, false);

    public static void LoadVideoPoker() => Load(SceneName.VideoPoker, false);

    public static void LoadUltimateTexasHoldem() => Load(SceneName.UltimateTexasHoldem, false);

    public static void LoadSceneFromGameType(GameType gameType) => Load(Utility.GetGameSceneNameFromGameType(gameType), false);

    /// <summary>Opens a table by its scene's name. One that is not built yet leaves the player where he is.</summary>
    public static void Load(string sceneName, bool isLoadFromStatPanel)
    {
        // Checked before the two calls below, so a name without a table is neither logged as an
        // opened game nor ends the scene on screen.
        if (!TableList.All.TryGetValue(sceneName, out var makeTable))
        {
            Log.Write($"There is no table {sceneName}.");
            return;
        }
        AnalManager.GetInstance().LogOpenGame(isLoadFromStatPanel);
        Run.Current.Scenes.Load(sceneName, makeTable);
    }
}
