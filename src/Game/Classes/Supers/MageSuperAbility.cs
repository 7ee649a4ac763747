namespace Emberway;

/// <summary>
/// The mage's super form: each tap shoots pages. As the charge runs low, more and more orbs circle the hero, and at the end all of them seek a
/// target.
/// </summary>
public sealed class MageSuperAbility(Player player) : BattleSuperAbility(player, Defs.mageSuperData)
{
    const float GatherBelow = 0.4f;
    const float SpreadBelow = 0.1f;
    const float SpawnPause = 0.1f;
    const int MostOrbs = 10;

    readonly List<Vector3> circlePositions = [];
    readonly List<Living<Projectile>> spawnedProjectiles = [];
    Living<GenEffect> castEffect;
    float currentRadius;
    float currentRotation;
    float spawnTimer;
    bool gathers;

    protected override void SuperActivated()
    {
        currentRadius = currentRotation = spawnTimer = 0;
        gathers = false;
        castEffect = Game.CreateGenEffect(_player.Position, GenEffectType.Brilliance, followTransform: _player.Transform);
        _player.AddStatusEffect(new StatusEffect(StatusEffectType.Brilliance, this, _player.GetLevel()));
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!IsActive())
            return;
        // A droplet may raise the charge again, but the orbs that are there go on circling.
        gathers |= ChargeRatio <= GatherBelow;
        if (gathers)
            Circle(dt);
    }

    void Circle(float dt)
    {
        spawnTimer += dt;
        if (spawnedProjectiles.Count < MostOrbs && spawnTimer >= SpawnPause)
            AddOrb();
        currentRotation += dt * Defs.rotationSpeed;
        if (ChargeRatio < SpreadBelow)
            currentRadius += dt * Defs.expandingCircleSpeed;
        Game.GetCirclePositions(
            circlePositions,
            new Vector3(_player.Position + Defs.circlePositionOffset, 0),
            Defs.minCircleRadius + currentRadius,
            currentRotation
        );
        for (var i = 0; i < spawnedProjectiles.Count; i++)
        {
            if (spawnedProjectiles[i].Value is { } orb)
                orb.ProjectileTransform.Position = circlePositions[i];
        }
    }

    void AddOrb()
    {
        spawnTimer = 0;
        if (Launch() is not { } orb)
            return;
        orb.pauseAI = true;
        spawnedProjectiles.Add(orb);
        circlePositions.Add(default);
    }

    Projectile? Launch() =>
        ProjectileManager.CreateProjectile(ProjectileType.ArcaneSpellbook, _player.GetLevel(), new Vector3(_player.CenterPos, 0), _player, Vector2.UnitY);

    public override void HandleTouch(Vector3 worldPosition)
    {
        base.HandleTouch(worldPosition);
        Audio.PlaySound(SoundFXType.AbilityMageBrilliance);
        Launch()?.FindRandomTarget(null);
    }

    /// <summary>Each orb gets its own target while there are enough; the others fly straight on. When the hero is dead the orbs vanish.</summary>
    protected override void LetGo()
    {
        _player.RemoveStatusEffectType(StatusEffectType.Brilliance);
        GenEffect.IfNotNullKill(ref castEffect);
        var victims = ActorFactory.currentOnScreenMonsters.FindAll(monster => monster.IsAlive());
        for (var i = 0; i < spawnedProjectiles.Count; i++)
        {
            if (spawnedProjectiles[i].Value is not { } orb)
                continue;
            if (_player.IsAlive())
                (orb.pauseAI, orb.targetMonster) = (false, i < victims.Count ? victims[i] : null);
            else
                orb.Destroy();
        }
        spawnedProjectiles.Clear();
        circlePositions.Clear();
    }
}
