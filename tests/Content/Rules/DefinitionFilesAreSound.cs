namespace Emberway.Tests.Content.Rules;

/// <summary>Every definition file passes its own check, and gear perks also apply to gear of a general type.</summary>
public sealed class DefinitionFilesAreSound : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var file in Enum.GetValues<DefFileType>().Select(AI_DefManager.GetDefFileForType).OfType<AI_DefFile>())
        {
            if (file.ValidateFunc() is { valid: false } found)
                yield return $"{file.TabType}: {found.message}";
        }
        var perks = new GearPerkDefDataFile { gearPerkDefs = [.. content.All<GearPerkDef>().Select(entry => entry.Record)] };
        var before = perks.gearPerkDefs.Select(perk => perk.applicableGearSubtypes.Count).ToList();
        perks.AddInGenericCases();
        foreach (var (perk, count) in perks.gearPerkDefs.Zip(before))
        {
            if (perk.applicableGearSubtypes.Count > count)
                yield return $"Gear perk {perk.id} leaves out pieces of no particular kind";
        }
    }
}
