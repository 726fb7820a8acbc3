// The world and its managers are static: tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
