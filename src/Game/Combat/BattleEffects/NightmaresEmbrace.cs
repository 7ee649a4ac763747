/*
 * Opens a door ahead of the hero, kills a random choice of basic monsters and draws an orb from
 * each into it. The door's idle callback runs OpenDoor, which fills the list of orbs; Tick then
 * keeps the door in place, shrinks the orbs' offsets and ends the effect when none is left.
 * Cleanup removes whatever is still shown.
 */
namespace Emberway;

/// <summary>A door that opens above the road and takes the souls of up to five ordinary monsters.</summary>
public sealed class NightmaresEmbrace : BattleEffect
{
    const int NUM_MONSTERS = 5;
    const int Smoke = 3;
    const float Ahead = 6;
    const float OrbShrink = 0.9f;

    readonly List<Living<GenEffect>> _orbs = [];
    Living<GenEffect> _door;
    bool _doorOpened;

    public NightmaresEmbrace(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectNightmareEmbrace)
    {
        var door = Game.CreateGenEffect(DoorPoint, GenEffectType.NightmaresEmbrace);
        door.OnStartIdle = OpenDoor;
        _door = door;
        for (var i = 0; i < Smoke; i++)
            At(door, GenEffectType.PoisonBombExplosion, Rng.InsideUnitCircle);
        Audio.PlaySequence(Defs.nightmaresEmbraceData.soundSequence);
    }

    /// <summary>The door moves along with the hero.</summary>
    Vector2 DoorPoint => new(playerSource.CenterLanePosition.X, playerSource.Position.Y + Ahead);

    static GenEffect At(GenEffect door, GenEffectType type, Vector2 offset)
    {
        var effect = Game.CreateGenEffect(door.Transform.Position.Vec2() + offset, type, followTransform: door.Transform);
        // The offset is relative to the door, so shrinking it later draws the effect in even while
        // the door moves.
        effect.currentOffset = offset;
        return effect;
    }

    void OpenDoor()
    {
        // Set before the check for the door: if the door is already gone, no orbs are made and the
        // next tick ends the effect instead of waiting for ever.
        _doorOpened = true;
        if (_door.Value is not { } door)
            return;
        door.OnStartIdle = null;
        // Keeps living monsters of basic rarity. FindAll returns a new list, so the shuffle leaves
        // the shared one alone.
        var victims = ActorFactory.currentOnScreenMonsters.FindAll(monster => monster.IsAlive() && monster.monsterDef.rarity == MonsterRarity.Basic);
        victims.Shuffle();
        foreach (var victim in victims.Take(NUM_MONSTERS))
        {
            victim.InstaKill();
            // The orb starts at the victim's hit point, expressed as an offset from the door.
            _orbs.Add(At(door, GenEffectType.NightmaresEmbraceOrb, (victim.hitEffectTransform.Position - door.Transform.Position).Vec2()));
        }
    }

    public override void Tick(float dt)
    {
        _door.Value?.Transform.SetXY(DoorPoint);
        // The list is also empty before the door opens; without this check the effect would end on
        // its first tick.
        if (!_doorOpened)
            return;
        // DrawIn moves each orb as well as testing it, so this call must run once per tick.
        _orbs.RemoveAll(DrawIn);
        dead = _orbs.Count == 0;
    }

    /// <summary>Pulls a soul towards the door; returns true when it has arrived.</summary>
    bool DrawIn(Living<GenEffect> soul)
    {
        if (soul.Value is not { } orb)
            return true;
        // Shrinks per tick, regardless of dt: from a distance of 1 it takes 44 ticks to get down
        // to 0.01.
        orb.currentOffset *= OrbShrink;
        if (orb.currentOffset.Length() > 0.01f)
            return false;
        // The trail needs the door as its anchor; the orb is removed with or without it.
        if (_door.Value is { } door)
        {
            At(door, GenEffectType.NightmaresEmbraceOrbTrail, Rng.InsideUnitCircle / 2);
            At(door, GenEffectType.NightmaresEmbraceOrbTrail, Rng.InsideUnitCircle / 2);
        }
        orb.Kill();
        return true;
    }

    public override void Cleanup()
    {
        GenEffect.IfNotNullKill(ref _door);
        GenEffect.IfNotNullKill(_orbs);
    }
}
