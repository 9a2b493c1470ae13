namespace Casino.Games.HoldemDealer.Velmaro;
public sealed class PokerVLSettingPanel { public bool EnableBonusBet => true; public bool EnableC5Bet => true; public bool AutoRebet => false; public bool EnableShowCardAfterFold => true; }
