/*
 * Plays a throw whose faces are already known, as one timed sequence of overlapping tweens. Shake
 * starts tweens and then waits for fixed times, so a tween may still run when the next step
 * begins. Random faces tumble first, and the real ones are put in under the closed lid. The
 * helpers Put, Paint and Fade set the transform, picture and visibility of a part. The result
 * panel stays up after the sequence until HideResultPanel is called.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Games.Boards.Sicbo;

/// <summary>
/// The throw as it is seen: the cup drops onto the dimmed table, is covered, shaken and opened; then a panel tells faces
/// and total. It takes 7.8 seconds at every speed.
/// </summary>
public sealed partial class SicboDiceShaker : SceneControl
{
    /// <summary>A die's picture against its width.</summary>
    public const double DieHeight = 188 / 160.0;

    /// <summary>From its place to out of sight in the tallest window.</summary>
    const double Above = -1200;

    /// <summary>
    /// The height at which the cup is shaken. Rattle ends exactly here and the next tween lowers
    /// the cup from here, so both must use the same value.
    /// </summary>
    const double Raised = -70;
    const int SparkCount = 14;

    /// <summary>
    /// The formula alone would end at about .999, so the end is set to 1 exactly.
    /// </summary>
    static readonly Ease _expoOut = p => p >= 1 ? 1 : 1 - Math.Pow(2, -10 * p);

    public SicboDiceShaker()
    {
        InitializeComponent();
        for (int i = 0; i < SparkCount; i++) Sparks.Children.Add(new Image { Source = Pictures.Current.Get("particles/spark") });
        Sparks.IsVisible = false;
    }

    static RandomSource Chance => Run.Current.Decoration;

    public Sequence DoShakeEffect(IReadOnlyList<int> listDice, Furniture table) => Play(Shake(listDice, table));

    public void HideResultPanel() => Fade(ResultPanel, 1, 0, 1);

    IEnumerable<Wait> Shake(IReadOnlyList<int> listDice, Furniture table)
    {
        var dimming = Palette.Get("Dimming");
        // The veil starts at .35 and is full after .45 seconds. The table is held still only then,
        // just before the cup appears.
        Timeline.Tween(.45, p => table.SetVeil(dimming, .35 + .65 * p), Eases.Linear, then: () => table.HoldStill(true));
        yield return Seconds(.5);

        foreach (var (part, name) in new[] { (Plate, "base"), (Glass, "dome"), (Lid, "lid") }) Paint(part, $"dice/cup-{name}", new Size(Cup.Width, Cup.Height));
        (Cup.IsVisible, Lid.IsVisible) = (true, false);
        Timeline.Tween(.2, p => Put(Cup, y: Above * (1 - p)));
        // These faces are mere show. The tumble lasts .6 seconds, as long as the next two waits
        // together, so it ends when the lid has landed.
        Tumble(.6, [.. listDice.Select(_ => Chance.Number(1, 7))], turns: 3);
        yield return Seconds(.4);

        (Lid.IsVisible, Lid.Opacity) = (true, 1);
        Timeline.Tween(.2, p => Put(Lid, y: Above * (1 - p)));
        yield return Seconds(.2);

        Timeline.Tween(.3, p => Put(Cup, squash: 1 - .1 * Math.Sin(Math.PI * p)), Eases.Linear);
        yield return Seconds(.3);

        SoundManager.PlaySoundEffect(AudioName.SICBO_SHAKE);
        Timeline.Tween(1, Rattle, Eases.Linear);
        yield return Seconds(1);

        Timeline.Tween(.1, p => Put(Cup, y: Raised * (1 - p)));
        yield return Seconds(.4);

        // The real faces are set before the lid has moved away, and with no turns they show from
        // the first frame.
        Tumble(.5, listDice, turns: 0);
        Timeline.Tween(.9, p => Put(Lid, x: 180 * p, y: -300 * p, turn: 24 * p));
        Fade(Lid, 1, 0, .9);
        yield return Seconds(.3);

        DoLightningEffect();
        yield return Seconds(2.3);

        ShowPanel(listDice);
        yield return Seconds(1.9);

        Timeline.Tween(.2, p => Put(Cup, y: Above * p * p), Eases.Linear, then: () => Cup.IsVisible = false);
        Fade(Flash, 1, 0, .5);
        yield return Seconds(.5);

        // The table is released before the veil lifts. That last tween runs for .95 seconds, past
        // the end of this sequence.
        table.HoldStill(false);
        Timeline.Tween(.95, p => table.SetVeil(dimming, 1 - p), Eases.Linear);
    }

    /// <summary>The cup rises and swings, ever less.</summary>
    void Rattle(double p)
    {
        // Swells over the first tenth and dies away to 0 at the end, so the cup finishes upright
        // and without a jolt.
        double strength = Math.Min(1, 10 * p) * Math.Sqrt(1 - p);
        Put(Cup, x: 16 * strength * Math.Sin(52 * p), y: Raised * _expoOut(2 * p) + 9 * strength * Math.Sin(83 * p), turn: 6 * strength * Math.Sin(52 * p + 1));
    }

    /// <summary>The dice hop and rock until they lie still, each a little askew.</summary>
    /// <param name="turns">How many other faces each shows before its own.</param>
    void Tumble(double seconds, IReadOnlyList<int> faces, int turns)
    {
        foreach (var (die, face) in Dice.Children.Cast<Image>().Zip(faces))
        {
            double askew = Chance.Number(-9, 10), swing = Chance.Number(9, 15);
            Timeline.Tween(seconds, p =>
            {
                // With face 3 and three turns the pictures run 6, 5, 4, 3. The .99 keeps the first
                // step at the full number of turns, and with no turns it rounds down to 0
                // throughout.
                Paint(die, $"die/{(face - 1 + (int)((1 - p) * (turns + .99))) % 6 + 1}", new Size(104, 122));
                Put(die, y: -22 * (1 - p) * Math.Abs(Math.Sin(swing * p)), turn: askew + 20 * (1 - p) * Math.Cos(swing * p));
            }, Eases.Linear);
        }
    }

    /// <summary>Light swells behind the cup, and sparks fly from its rim.</summary>
    void DoLightningEffect()
    {
        Fade(Flash, 0, 1, 1);
        Sparks.IsVisible = true;
        foreach (var (index, spark) in Sparks.Children.Index())
        {
            // Each spark gets its own slice of the circle and a random angle within it, so they
            // look scattered but leave no large gap.
            double angle = Math.Tau * (index + Chance.Fraction()) / SparkCount, reach = .3 + .4 * Chance.Fraction();
            Timeline.Tween(1.4 + Chance.Fraction(), p =>
            {
                Put(spark, x: 300 * (1 + reach * p) * Math.Cos(angle), y: 200 * (1 + reach * p) * Math.Sin(angle), turn: 140 * p);
                // Half a sine wave makes a spark invisible at both ends of its flight, so it
                // neither pops up nor vanishes suddenly.
                spark.Opacity = Math.Sin(Math.PI * p);
            });
        }
        Timeline.After(2.4, () => Sparks.IsVisible = false);
    }

    void ShowPanel(IReadOnlyList<int> listDice)
    {
        foreach (var (die, face) in Faces.Children.Cast<Image>().Zip(listDice)) Paint(die, $"die/{face}", new Size(58, 68));
        Total.Text = $"{listDice.Sum()} Points";
        Fade(ResultPanel, 0, 1, .5);
    }

    /// <summary>What has faded out is hidden.</summary>
    void Fade(Control part, double from, double to, double seconds)
    {
        // Shown before the tween starts, since a part that was hidden could not be seen fading in.
        // Fading to 0 hides it again at the end.
        part.IsVisible = true;
        Timeline.Tween(seconds, p => part.Opacity = double.Lerp(from, to, p), Eases.Linear, then: () => part.IsVisible = to > 0);
    }

    static void Paint(Image image, string name, Size size) => image.Source = Pictures.Current.Sized(name, size);

    /// <summary>
    /// Moving comes last, so the offset is not turned or squashed along with the part. The whole
    /// transform is replaced, so whatever a call leaves out goes back to its default.
    /// </summary>
    static void Put(Control part, double x = 0, double y = 0, double turn = 0, double squash = 1) =>
        part.RenderTransform = new MatrixTransform(Matrix.CreateScale(1, squash) * Matrix.CreateRotation(turn * Math.PI / 180) * Matrix.CreateTranslation(x, y));
}
