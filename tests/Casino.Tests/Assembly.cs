// A run is found through Run.Current: one test at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
