using Casino;
using HandPlayer;

if (args is ["--gallery", var folder])
{
    Gallery.Save(folder);
    return 0;
}

using var run = Headless.Run(() =>
{
    var run = new Run(new RunSettings { Seed = 1, HasSound = false });
    var window = new MainWindow();
    run.Open();
    Headless.Show(window);
    for (int i = 0; i < 60; i++) { run.Clock.Advance(.05); Headless.Render(window); }
    Headless.Save(window, args[0]);
    return run;
});
return 0;
