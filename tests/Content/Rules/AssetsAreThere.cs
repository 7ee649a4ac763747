namespace Emberway.Tests.Content.Rules;

/// <summary>Clips, sprites and templates that a file names by their path, and whatever else the loading had to complain about.</summary>
public sealed class AssetsAreThere : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) => content.Complaints;
}
