namespace Emberway.Tests.Content.Rules;

/// <summary>A revive is priced by the energy that a run is worth, also in dungeons and rushes, where nobody pays it.</summary>
public sealed class RevivesHaveAPrice : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from area in Game.Def.AdventureMap.mapAreaDefs
        where area.areaType is MapAreaType.Dungeon or MapAreaType.Rush && area.side.Difficulty.energyCost <= 0
        select $"area {area.id} has no energyCost: heroes would be revived in it for nothing";
}
