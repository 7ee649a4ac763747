namespace Emberway.Tests.Content.Rules;

/// <summary>All clips, sprites and templates that are named by their path exist, and loading the content logs no other errors.</summary>
public sealed class AssetsAreThere : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) => content.Complaints;
}
