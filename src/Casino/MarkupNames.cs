using Avalonia.Metadata;

// In markup a room goes by one name, whichever of its folders a control lies in.
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell")]
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell.Bar")]
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell.Dialogs")]
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell.Events")]
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell.Scenes")]
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell.Sound")]
[assembly: XmlnsDefinition("casino:shell", "Casino.Shell.Widgets")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Betting")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Buttons")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Captions")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Chips")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Dealing")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Jackpot")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Payouts")]
[assembly: XmlnsDefinition("casino:table", "Casino.Table.Settings")]
