using Xunit.Abstractions;
using Xunit.Sdk;

namespace Emberway.Tests;

/// <summary>
/// The same order on every machine and in every folder, so that what one test leaves to the next shows at once and always. The game's
/// state is static, so only processes can run tests side by side: with <c>EMBERWAY_TEST_SHARE=2/24</c> this one takes the second of
/// 24 shares.
/// </summary>
public sealed class ByName : ITestCollectionOrderer, ITestCaseOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections)
    {
        // What takes longest is dealt out first: the plays.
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
        // One process would need minutes for the texts of all views: each share takes some of them.
        return all.All(test => test.TestMethod.TestClass.Class.Name == typeof(Views.TextFitTests).FullName) ? Deal(all) : all;
    }

    static IEnumerable<T> Deal<T>(IEnumerable<T> all) =>
        Environment.GetEnvironmentVariable("EMBERWAY_TEST_SHARE")?.Split('/') is [var share, var shares]
            ? all.Where((_, index) => index % int.Parse(shares) == int.Parse(share) - 1)
            : all;
}
