namespace Emberway.Tests.Content.Rules;

/// <summary>A record that is never enabled is useless, and usually a mistake.</summary>
public sealed class NothingIsSwitchedOff : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        content.All<OrvDefinition>().Where(entry => !entry.Record.enabled).Select(entry => $"{entry.Place} ({entry.Record.GetType().Name}) is not enabled");
}
