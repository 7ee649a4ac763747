namespace Emberway.Tests.Content.Rules;

/// <summary>A rule that all content must follow. Each rule reports what is wrong, and where.</summary>
public abstract class Rule
{
    public abstract IEnumerable<string> Broken(WholeContent content);
}
