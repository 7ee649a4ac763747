namespace Emberway.Tests.Content.Rules;

/// <summary>Something that all content keeps. Each rule says in its own words what is wrong, and where.</summary>
public abstract class Rule
{
    public abstract IEnumerable<string> Broken(WholeContent content);
}
