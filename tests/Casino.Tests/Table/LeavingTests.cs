using Avalonia.Controls;
using Avalonia.Interactivity;
using Casino.Games;
using Casino.Games.BlackjackFamily;
using Casino.Games.BlackjackFamily.MultiHand;
using Casino.Tests.Cards;
using HandPlayer;

namespace Casino.Tests.Table;

/// <summary>
/// Every table, in every variant, is left at its decisions. Each hand is dealt again to a player who stays, and again
/// without side bets, which tells their share from that of the main bets.
/// </summary>
public class LeavingTests
{
    const int FewestDeals = 2, MostDeals = 20;

    /// <summary>At the first five all that is at stake is forfeited. The Trainer has no stakes, and the race no decision.</summary>
    static readonly string[] _exempt =
        [SceneName.HiLo, SceneName.VideoPoker, SceneName.Stud5, SceneName.TexasHoldem, SceneName.OmahaPoker, SceneName.BlackjackTrainer, SceneName.HorseRace];

    /// <summary>No bet is given up there: the banker has none, Draw decides nothing, and five cards have decided before a sixth is offered.</summary>
    static readonly string[] _playedOut = [SceneName.BanLuck, SceneName.Baccarat, SceneName.BonusSix];

    /// <summary>Whether staying has brought a main bet back; until then, giving one up proves nothing. Null where all ends in a fold.</summary>
    bool? _hasStayingPaid;

    public static IEnumerable<TheoryDataRow<string>> Tables =>
        TableList.All.Keys.Except(_exempt).Select(scene => new TheoryDataRow<string>(scene) { Traits = new() { ["Table"] = [scene] } });

    [Theory]
    [MemberData(nameof(Tables))]
    public void LeavingGivesUpTheMainBetsAndPaysTheSideBets(string scene) => Headless.Run(() =>
    {
        foreach (int variant in Visit.VariantsAt(scene))
        {
            _hasStayingPaid = null;
            for (int seed = 0; seed < (_hasStayingPaid == false ? MostDeals : FewestDeals); seed++)
            {
                var visit = new Visit(scene, variant, seed, Answers: 0, HasSideBets: true);
                while (Check(visit)) visit = visit with { Answers = visit.Answers + 1 };
            }
        }
    });

    /// <returns>False when the hand was over before this decision.</returns>
    bool Check(Visit visit)
    {
        var (left, stayed) = (visit.Leave(), visit.Stay());
        if (stayed.Decision is not { } decision || decision.Contains("Fold") || _playedOut.Contains(visit.Scene))
        {
            Assert.Equal((visit, stayed.Chips, stayed.Record), (visit, left.Chips, left.Record));
            return stayed.Decision is not null;
        }

        var plain = visit with { HasSideBets = false };
        var (plainLeft, plainStayed) = (plain.Leave(), plain.Stay());
        if (!plainStayed.HasSureWin) Assert.Equal((visit, plainStayed.ChipsAtDecision), (visit, plainLeft.Chips));
        if (plainStayed.Record.Folds == 0 && _hasStayingPaid != true) _hasStayingPaid = !plainStayed.HasSureWin && plainStayed.Chips > plainStayed.ChipsAtDecision;
        Assert.Equal((visit, stayed.Chips - plainStayed.Chips), (visit, left.Chips - plainLeft.Chips));
        Assert.True(left.Chips <= stayed.Chips && left.Record.Rounds == stayed.Record.Rounds, $"{visit}: {left} against {stayed}");
        return true;
    }

    sealed record Outcome(decimal Chips, (int Rounds, int Wins, int Losses, int Folds, decimal BiggestWin) Record)
    {
        /// <summary>The captions of its buttons; null when the hand was over before.</summary>
        public string[]? Decision { get; init; }

        public decimal ChipsAtDecision { get; init; }

        /// <summary>One of several blackjack hands has 21, which may have won whatever is decided about the others.</summary>
        public bool HasSureWin { get; init; }
    }

    /// <summary>One hand in a program of its own, without a window.</summary>
    /// <param name="Answers">So many decisions are answered by chance before the one that is asked about.</param>
    sealed record Visit(string Scene, int Variant, int Seed, int Answers, bool HasSideBets)
    {
        static BaseGameScene Table => BaseGameScene.Instance!;

        static ButtonBar Bar => Table.Furniture.ButtonBar;

        static TableButton[] Buttons => [.. Bar.Children.OfType<TableButton>().Where(button => button.IsEnabled && button.Caption != "Back")];

        static decimal Chips => UserController.GetInstance().BankRoll;

        public static int[] VariantsAt(string scene)
        {
            using var run = Open(scene, seed: 0);
            var variants = Table.Settings.Variants;
            return [.. Enumerable.Range(0, variants?.Names.Count ?? 1).Where(variant => (variants?.Scenes?[variant] ?? scene) == scene)];
        }

        /// <summary>Leaves at the decision, or every other time while it is still on its way.</summary>
        public Outcome Leave()
        {
            using var run = Play();
            var (table, scene, game) = (Table, run.Scenes.Current!, Utility.GetCurrentGameType());
            if ((Seed + Answers) % 2 == 0) WaitForDecision();
            bool wasCovered = scene.IsCovered;
            run.Scenes.Leave();
            Assert.Equal((this, false, 1, null, wasCovered), (this, table.IsGamePlaying, table.SessionRoundCount, table.Money.Fault, scene.IsCovered));
            return OutcomeOf(game);
        }

        /// <summary>Stays, and gives the answers that cost nothing.</summary>
        public Outcome Stay()
        {
            using var run = Play();
            string[]? decision = WaitForDecision() ? [.. Buttons.Select(button => button.Caption!)] : null;
            decimal chips = Chips;
            bool hasSureWin = Table is BaseMultiHandScene
                && Table.Furniture.Print.OfType<CardRow>().Any(row => BlackjackHandRanker.GetHandInfo(row.Ids).Point == 21);
            while (WaitForDecision()) (Bar.WayOut ?? throw new HandFailure($"{this}: a decision has no way out.")).Do();
            return OutcomeOf(Utility.GetCurrentGameType()) with { Decision = decision, ChipsAtDecision = chips, HasSureWin = hasSureWin };
        }

        static Outcome OutcomeOf(GameType game)
        {
            var record = Utility.GetStatReporterFromGameType(game);
            return new(Chips, (record.GetRound(), record.GetWin(), record.GetLose(), record.GetFold(), record.GetBiggestWin()));
        }

        static Run Open(string scene, int seed)
        {
            var run = new Run(new RunSettings { Seed = seed, HasSound = false, HasPrompts = false });
            run.Open(scene);
            run.Clock.Advance(0);
            return run;
        }

        /// <summary>False when the hand is over first.</summary>
        static bool WaitForDecision()
        {
            if (Table.IsGamePlaying) WaitUntil(() => !Table.IsGamePlaying || Bar.IsAsking);
            return Table.IsGamePlaying;
        }

        static void WaitUntil(Func<bool> isSo)
        {
            var run = Run.Current;
            do
            {
                Assert.True(run.Clock.RealTime < 900, "The table is stuck.");
                if (run.Scenes.Current!.Popups.Children.Any(popup => popup.IsVisible)) run.Scenes.Current.GoBack();
                run.Clock.Advance(.25);
            }
            while (!isSo());
        }

        static void Press(TableButton button) => button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));

        Run Play()
        {
            var run = Open(Scene, Seed);
            var (settings, chance) = (Table.Settings, new Platform.Chance.RandomSource(Seed));
            if (settings.Variants is not null) settings.OnClickOKChangeGameVariant(Variant);
            settings.Options = [.. settings.Options, SettingList.JackPot];
            foreach (var option in settings.Options.OfType<SettingSwitch>()) option.IsOn = true; // auto rebet, and the train mode that accepts a foul
            foreach (var bet in settings.SideBets.Append(SettingList.JackPot)) bet.IsOn = HasSideBets;

            // Side bets win often where the first cards are all court cards and aces.
            run.Chance.NextCards(Deal.Cards("Js Jh Jd Jc Qs Qh Qd Qc Ks Kh Kd Kc As Ah Ad Ac").OrderBy(_ => chance.Fraction()));
            for (WaitUntil(() => Bar.IsAsking); !Table.IsGamePlaying; WaitUntil(() => Table.IsGamePlaying || Bar.IsAsking)) Press(Buttons.MaxBy(Liking)!);
            for (int i = 0; i < Answers && WaitForDecision(); i++)
            {
                TableButton[] onward = [.. Buttons.Where(button => button.Caption != "Fold")];
                Press(onward[chance.Number(0, onward.Length)]);
            }
            return run;
        }

        /// <summary>The way to the deal. Pai Gow's wagers on the two hands depend on how they are set, so they are main bets here.</summary>
        int Liking(TableButton button) => button.Caption switch
        {
            "Last bet" or "No Low Hand" or "No High Hand" => 3,
            "Rebet" => -1,
            _ when !HasSideBets && button.Caption!.StartsWith("No") => 2,
            _ => button.Classes.Contains("gold") ? 1 : 0,
        };
    }
}
