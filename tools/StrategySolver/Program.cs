/*
 * Writes a text table for each rule set into the folder given, which must already exist.
 */
using StrategySolver;

if (args is not [var folder] || !Directory.Exists(folder))
{
    Console.Error.WriteLine("Name the folder into which the strategy tables are to be written.");
    return 1;
}

Parallel.ForEach(BlackjackTrainerRules.All.GroupBy(rules => (rules.Deck, rules.Hit17)), alike =>
{
    // Dealers cache results in plain dictionaries, so each parallel group builds its own and
    // shares them only within its sequential loop.
    Dealer[] dealers = [.. Chart.UpCards.Select(up => new Dealer(up, alike.Key.Hit17))];
    foreach (var rules in alike) File.WriteAllText(Path.Combine(folder, $"{rules.Name}.txt"), Chart.Write(rules, dealers));
});
Console.WriteLine($"{BlackjackTrainerRules.All.Count()} tables written.");
return 0;
