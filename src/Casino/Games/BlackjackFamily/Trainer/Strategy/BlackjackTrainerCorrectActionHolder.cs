namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>Reads each strategy table when it is first needed. They are written by tools/StrategySolver.</summary>
public sealed class BlackjackTrainerCorrectActionHolder
{
    readonly Dictionary<BlackjackTrainerRules, BlackjackTrainerCorrectAction> _listActionTable = [];

    public BlackjackTrainerCorrectAction GetTable(BlackjackTrainerRules rules) =>
        _listActionTable.GetValueOrDefault(rules) ?? (_listActionTable[rules] = CreateFromFile(rules.Name));

    static BlackjackTrainerCorrectAction CreateFromFile(string name) =>
        new(TableList.ReadText(SceneName.BlackjackTrainer, $"blackjackTrainerConfig.{name}.txt") ?? throw new FileNotFoundException($"There is no strategy table {name}."));
}
