using Avalonia.Controls;

namespace Casino;

/// <summary>Tells the player why there is no table to be seen.</summary>
public sealed partial class NoticeWindow : Window
{
    public NoticeWindow()
    {
        InitializeComponent();
        OK.Click += (_, _) => Close();
    }

    public required string Heading
    {
        init => HeadingText.Text = value;
    }

    public required string Explanation
    {
        init => ExplanationText.Text = value;
    }
}
