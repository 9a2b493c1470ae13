using Avalonia.Controls;

namespace Casino;

public sealed partial class MainWindow : Window
{
    public MainWindow() => InitializeComponent();
}
