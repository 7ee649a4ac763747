namespace Emberway;

public sealed partial class SpawnLogic
{
    /// <summary>Just above the picture, on the hero's lane.</summary>
    public Bounds spawnBounds;

    static int RunLevel => Game.currentStartGameParams?.difficulty?.monsterLevel ?? 1;

    static int AreaId => Game.player.OrNone()?.currentArea?.id ?? -1;

    /// <summary>One group of the wave.</summary>
    /// <param name="isBoss">All of them come at that place.</param>
    public void SpawnMonster(Wave wave, bool isBoss, Vector3 bossSpawnPos)
    {
        if (wave.GetWeightedSpawnInfo() is { } group && Game.Def.MonsterDefs.GetDefOfId(group.id) is { } def)
        {
            var level = RunLevel;
            if (PlatformManager.saveData?.playerData is { legendaryCount: > 0 } profile)
                level += profile.legendaryMonsterLevelAdd;
            SetCurrentSpawnBounds();
            for (var i = 0; i < group.count; i++)
                ActorFactory.CreateMonster(def, level, AreaId, isBoss ? bossSpawnPos : AnywhereInBounds());
        }
        wave.CountSpawn();
    }

    public void SpawnMonster(MonsterDef? def, int count, bool canBeElite)
    {
        SetCurrentSpawnBounds();
        for (var i = 0; i < count && def is not null; i++)
            ActorFactory.CreateMonster(def, RunLevel, AreaId, AnywhereInBounds(), canBeElite: canBeElite);
    }

    public void SpawnMonsterInRadius(MonsterDef? def, Vector3 spawnPos, float radius, int count, bool canBeElite)
    {
        for (var i = 0; i < count && def is not null; i++)
            ActorFactory.CreateMonster(def, RunLevel, AreaId, spawnPos + new Vector3(Rng.InsideUnitCircle * radius, 0), canBeElite: canBeElite);
    }

    Vector3 AnywhereInBounds() => new(spawnBounds.RandomPointWithinBounds(), 0);

    public void SetCurrentSpawnBounds()
    {
        var size = Game.Def.spawnSize;
        var y = CameraController.Max.Y + size.Y / 2;
        var x = Game.player.OrNone()?.GetLaneXPositionFromCurrentY(y) ?? CameraController.worldBounds.Center.X;
        spawnBounds = Bounds.FromSize(new Vector3(x, y, 0), new Vector3(size, 0));
    }
}
