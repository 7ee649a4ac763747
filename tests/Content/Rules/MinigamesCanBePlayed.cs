namespace Emberway.Tests.Content.Rules;

/// <summary>Each minigame has its settings, a stage that starts it, music, a door on the road, and better prizes for a better score.</summary>
public sealed class MinigamesCanBePlayed : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var map = Game.Def.AdventureMap;
        var doors = map.mapNodeDefs!.SelectMany(node => node!.allComponents.OfType<ClickWarpNC>()).Select(door => door.clickWarpDef).ToList();
        foreach (var (place, game) in content.All<MinigameDef>().Where(entry => !entry.Record.disabled))
        {
            if (!HasSettings(game))
                yield return $"{place} has no settings {game.typeDefId} of its type {game.type}";
            var stage = map.mapNodeDefs!.FirstOrDefault(node => node!.areaId == game.areaId);
            if (
                stage is null
                || !stage.allComponents.OfType<PlayerControlNC>().Any(control => control.controlTypes.Exists(type => $"{type}" == $"Start{game.type}"))
            )
                yield return $"{place} never begins: nothing in area {game.areaId} starts a game of type {game.type}";
            if (map.GetMapArea(game.areaId) is not { music: not MusicType.NONE })
                yield return $"{place} has no music: area {game.areaId} names none";
            if (!doors.Exists(door => door is { warpType: ClickWarpType.Minigame } && door.defId == game.id))
                yield return $"{place} can't be found: no outpost has a door to it";
            foreach (var prizes in (MinigamePrizeDef[][])[game.prizes, game.oneTimePrizes])
            {
                if (prizes.Length == 0 || prizes.DistinctBy(prize => prize.id).Count() < prizes.Length || prizes[0].score <= 0)
                    yield return $"{place} needs prizes with numbers of their own, each for a score";
            }
        }
    }

    static bool HasSettings(MinigameDef game) =>
        game.type switch
        {
            MinigameType.ChooseChest => DefManager.GetChooseChestDef(game.typeDefId) is { rounds: { Length: > 0 } rounds } && Array.TrueForAll(rounds, Moves),
            MinigameType.Archery => Game.Def.archeryDefs.GetDef(game.id) is { rounds.Count: > 0, archeryTracks.Count: >= 2 }
                && Game.Def.archeryDefs.targetData.TrueForAll(Splinters),
            MinigameType.MinecartMadness => Game.Def.minecartMadnessDefs.GetDef(game.typeDefId)
                is { minecartDef.mineCartAnims.Count: (int)MinecartAnimType.COUNT },
            _ => false,
        };

    static bool Splinters(ArcheryTargetDef target) => Game.Def.dropletDefs.GetDef(target.debrisType) is { idleClipVariations.Count: > 0 };

    /// <summary>With a time or speed of 0, the chests would never finish moving or opening.</summary>
    static bool Moves(ChooseChestRoundDef round) => round is { shuffleTime: > 0, contentRevealSpeedMultiplier: > 0 };
}
