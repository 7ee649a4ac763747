using Xunit.Abstractions;
using Xunit.Sdk;

namespace Emberway.Tests;

/// <summary>The same order on every machine and in every folder, so that what one test leaves to the next shows at once and always.</summary>
public sealed class ByName : ITestCollectionOrderer, ITestCaseOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections.OrderBy(collection => collection.DisplayName, StringComparer.Ordinal);

    public IEnumerable<TTestCase> OrderTestCases<TTestCase>(IEnumerable<TTestCase> testCases)
        where TTestCase : ITestCase => testCases.OrderBy(test => test.DisplayName, StringComparer.Ordinal);
}
