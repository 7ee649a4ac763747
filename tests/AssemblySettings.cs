// The game's managers are static, so tests must not run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestCollectionOrderer("Emberway.Tests.ByName", "Emberway.Tests")]
[assembly: TestCaseOrderer("Emberway.Tests.ByName", "Emberway.Tests")]
[assembly: Emberway.Tests.SameLuck]
