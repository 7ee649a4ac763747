namespace Emberway;

/// <summary>A dragon of ice that flies up the road and hits everybody.</summary>
public sealed class Azure : BattleEffect
{
    const string Pool = "Azure";

    readonly HashSet<int> _damagedMonsters = [];
    readonly SceneObject? _azureDragon;
    float _currentTime;

    public Azure(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectAzure)
    {
        if (Game.LoadRes<SceneObject>(Defs.azureData.azureTemplate) is { } template)
            _azureDragon = ObjectPooling.Spawn(template, Pool, Vector3.Zero);
        foreach (var monster in ActorFactory.currentOnScreenMonsters)
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Frost, playerSource, level));
        Audio.PlaySequence(Defs.azureData.soundSequence);
        Fly();
    }

    public override void Tick(float dt)
    {
        _currentTime += dt;
        if (_currentTime >= Defs.azureData.duration)
        {
            dead = true;
            return;
        }
        var reach = Fly() + Defs.azureData.damagePositionOffset;
        foreach (var monster in ActorFactory.currentOnScreenMonsters.ToArray())
        {
            if (monster.Position.Y <= reach && _damagedMonsters.Add(monster.monsterId))
                Strike(monster);
        }
    }

    /// <summary>Moves the dragon up the middle of the road; returns its height.</summary>
    float Fly()
    {
        var data = Defs.azureData;
        var height = playerSource.Position.Y + float.Lerp(data.startOffset.Y, data.endOffset.Y, _currentTime / data.duration);
        _azureDragon?.Transform.Position = new Vector3(playerSource.CenterLanePosition.X, height, 0);
        return height;
    }

    void Strike(Monster monster)
    {
        var data = Defs.azureData;
        monster.TakeDamage(GetDamageData(data.damageData, data.damageBase, data.damageGrowth), null);
        Game.CreateGenEffect(monster.hitEffectTransform.Position.Vec2(), GenEffectType.AzureIceShatter, followTransform: monster.hitEffectTransform);
    }

    public override void Cleanup() => ObjectPooling.Despawn(_azureDragon, Pool);
}
