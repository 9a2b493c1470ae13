/*
 * Supplies the rules that the tables share as one constant text. RuleText cuts it at empty lines
 * and where the kind of line changes, and joins a wrapped line to the paragraph or bullet it
 * continues. So a wrap here does not show, but an empty line inside a bullet would cut it in two.
 */
namespace Casino.Shell.Rules;

/// <summary>What holds at every table, in the markup of <see cref="RuleText"/>.</summary>
public static class HouseRules
{
    public const string Text = """
        # Your chips

        All tables play with the same chips, and they are kept when you close the window. They are not money and cannot be
        bought or cashed. When they run out, a tap on the money brings more.

        # At a table

        - Tap chips in the tray to bet, then the **gold button**. Enter presses it too; Escape closes what lies on top.
        - **Last bet** and **Rebet** stake again what you staked before.
        - A **side bet** is an extra bet with odds of its own. You can switch side bets off in the settings, behind the cogwheel.
        - If you leave a table while a decision waits for you, you give up your main bets. Side bets that no decision can change are
          still paid.

        # Reading the odds

        | A winning bet of 10 at | Brings back |
        |---|---|
        | 1 to 1 | 20: the bet and 10 more |
        | 3 to 2 | 25: the bet and 15 more |
        | 5 for 1 | 50 in all |
        | a push, or tie | 10: the bet alone |
        """;
}
