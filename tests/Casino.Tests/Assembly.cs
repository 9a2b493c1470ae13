// A run is found through Run.Current: tests that start one take turns. Slow ones that know no run name a collection of
// their own and are run beside them.
[assembly: CollectionBehavior(CollectionBehavior.CollectionPerAssembly)]
