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
        // What takes longest is dealt out first: the texts of all views, then the plays.
        var all = testCollections
            .OrderBy(collection => !collection.DisplayName.Contains(nameof(Views.TextFitTests)))
            .ThenBy(collection => !collection.DisplayName.Contains("Tests.Plays."))
            .ThenBy(collection => collection.DisplayName, StringComparer.Ordinal);
        if (Environment.GetEnvironmentVariable("EMBERWAY_TEST_SHARE")?.Split('/') is not [var share, var shares])
            return all;
        return all.Where((_, index) => index % int.Parse(shares) == int.Parse(share) - 1);
    }

    public IEnumerable<TTestCase> OrderTestCases<TTestCase>(IEnumerable<TTestCase> testCases)
        where TTestCase : ITestCase => testCases.OrderBy(test => test.DisplayName, StringComparer.Ordinal);
}
