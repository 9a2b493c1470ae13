/*
 * Names the sound files without their ending: SoundFile.Open adds ".ogg" and lets ResourceDefine
 * turn the result into an address. The music tracks are not listed, since SoundManager builds
 * their names from PREFIX and a number.
 */
namespace Casino.Shell.Sound;

/// <summary>The sounds by their place among the assets, see <see cref="ResourceDefine.GetUri"/>.</summary>
public static class AudioName
{
    /// <summary>
    /// Verbatim, because in a plain string the backslash would escape the closing quote.
    /// </summary>
    public const string PREFIX = @"Sounds\";
    public const string PREFIX_SICBO = @"Sounds\Sicbo\";
    public const string PREFIX_SLOT_MACHINE = @"Sounds\SlotMachine\";

    public const string BUTTON_TAP = PREFIX + "button_tap";
    public const string COIN = PREFIX + "coin";
    public const string RECEIVE_GOLD = PREFIX + "receive_gold";
    public const string KA_CHING = PREFIX + "ka-ching";
    /// <summary>
    /// Gives "Sounds\typing\typing_a"; without the @ the "\t" would become a tab.
    /// </summary>
    public const string KEYBOARD_TYPING = PREFIX + @"typing\typing_a";
    public const string KEYBOARD_TYPING2 = PREFIX + @"typing\typing_b";
    public const string KID_WIN = PREFIX + "KID_WIN";
    public const string NO_NAME_WIN = PREFIX + "NO_NAME_WIN";
    public const string CARD_DEAL = PREFIX + "Genera_DealCard";
    public const string CARD_SLIDE = PREFIX + "cardSlide";
    public const string CARD_FLIP = PREFIX + "CARD_FLIP";
    public const string CHIP_MOVE = PREFIX + "CHIP_MOVE";
    public const string START_GAME = PREFIX + "startGame";
    public const string MY_TURN = PREFIX + "General_MyTurn";
    /// <summary>
    /// SoundManager matches WIN and COIN in a constant pattern, so both must stay const.
    /// </summary>
    public const string WIN = PREFIX + "win";
    public const string LOSE = PREFIX + "lose";
    public const string DRAW = PREFIX + "DRAW";
    public const string DING = PREFIX + "Ding";
    public const string SICBO_SHAKE = PREFIX_SICBO + "shaking";
    public const string SLOT_MACHINE_SPIN = PREFIX_SLOT_MACHINE + "SlotMachine_Spin";
}
