namespace Emberway.Tests.Content.Rules;

public sealed class RulesTests : IClassFixture<WholeContent>
{
    readonly WholeContent content;

    public RulesTests(WholeContent content) => this.content = content;

    public static TheoryData<string> Names => [.. Rules.Keys.Order()];

    static Dictionary<string, Rule> Rules { get; } =
        typeof(Rule)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Rule)))
            .ToDictionary(type => type.Name, type => (Rule)Activator.CreateInstance(type)!);

    [Theory]
    [MemberData(nameof(Names))]
    public void All_content_keeps(string rule)
    {
        var broken = Rules[rule].Broken(content).Distinct().ToList();

        Assert.True(broken.Count == 0, $"{rule} is broken {broken.Count} times:\n{string.Join('\n', broken)}");
    }
}
