namespace Emberway.Tests.Content.Rules;

/// <summary>Every run begins silent, so the first section of each area that the hub opens turns the hero's footsteps on.</summary>
public sealed class RunsHaveFootsteps : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var map = Game.Def.AdventureMap;
        var dungeonsAndRushes = map.mapNodeDefs!.Select(node => map.GetMapArea(node!.areaId))
            .Where(area => area?.areaType is MapAreaType.Dungeon or MapAreaType.Rush);
        return map
            .mapZoneDefs.SelectMany(zone => zone.areas.Select(area => area.def))
            .Concat(dungeonsAndRushes)
            .Concat(Game.Def.MapRaidDefs.SelectMany(raid => raid.looping.Concat(raid.boss)).Select(floor => floor.def))
            .Select(area => area!.environmentDef!.start!)
            .Where(start =>
                !start
                    .allComponents.OfType<PlayerControlNC>()
                    .Any(control => control.controlTypes.Contains(PlayerControlNC.PlayerControlType.PlayFootstepSounds))
            )
            .Select(start => $"{start.mapSectionPath} has no PlayFootstepSounds");
    }
}
