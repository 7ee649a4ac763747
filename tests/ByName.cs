using Xunit.Abstractions;
using Xunit.Sdk;

namespace Emberway.Tests;

/// <summary>
/// Runs the tests in the same order on every machine and in every folder, so that a test that affects the next one always shows. The game's state is
/// static, so tests can only run in parallel in separate processes: with <c>EMBERWAY_TEST_SHARE=2/24</c> this process takes the second of 24 shares.
/// </summary>
public sealed class ByName : ITestCollectionOrderer, ITestCaseOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections)
    {
        // The slowest tests, those with the scripted player, are distributed first.
        var all = testCollections
            .OrderBy(collection => !collection.DisplayName.Contains("Tests.Plays."))
            .ThenBy(collection => collection.DisplayName, StringComparer.Ordinal)
            .ToLookup(collection => collection.DisplayName.Contains(nameof(Views.TextFitTests)));
        return all[true].Concat(Deal(all[false]));
    }

    public IEnumerable<TTestCase> OrderTestCases<TTestCase>(IEnumerable<TTestCase> testCases)
        where TTestCase : ITestCase
    {
        var all = testCases.OrderBy(test => test.DisplayName, StringComparer.Ordinal);
        // The texts of all views would take one process minutes, so each share tests some of them.
        return all.All(test => test.TestMethod.TestClass.Class.Name == typeof(Views.TextFitTests).FullName) ? Deal(all) : all;
    }

    static IEnumerable<T> Deal<T>(IEnumerable<T> all) =>
        Environment.GetEnvironmentVariable("EMBERWAY_TEST_SHARE")?.Split('/') is [var share, var shares]
            ? all.Where((_, index) => index % int.Parse(shares) == int.Parse(share) - 1)
            : all;
}
