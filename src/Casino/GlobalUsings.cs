global using Casino.Cards;
global using Casino.Look;
global using Casino.Shell;
global using Casino.Stats;
global using Casino.Table;
global using Casino.Wallet;
global using Platform.Chance;
global using Platform.Time;
