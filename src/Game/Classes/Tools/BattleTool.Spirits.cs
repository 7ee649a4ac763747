/*
 * Runs the book and the urn as coroutines that Act starts, so their work goes on after Use has
 * returned. Each shows its object with the hero, lets storms, orbs or ghosts out at intervals and
 * then ends the object. The book either calls storms through CallStorm or collects orbs through
 * GatherOrbs, as its mod decides. Projectiles go through Launch, which may return null, and the
 * waits are tied to Game.NotPaused.
 */
namespace Emberway;

/// <summary>Tools that open, and let something out: a book of spells and an urn.</summary>
public sealed partial class BattleTool
{
    const float BookOpens = 0.4f;
    const float StormPause = 0.3f;
    const float OrbsGather = 0.5f;
    const float OrbHeight = 1.2f;
    const float GhostPause = 0.2f;

    /// <summary>Over everything that stands on the road.</summary>
    const float InFront = -20;

    static Wait RunSeconds(float seconds) => Wait.SecondsWhile(seconds, Game.NotPaused);

    IEnumerator OpenBookCR(ArcaneSpellbookModDef mod)
    {
        Audio.PlaySound(SoundFXType.BattleToolBookUse);
        Living<GenEffect> book = _player.Carry(GenEffectType.ArcaneSpellbook, _player.HeadPos);
        yield return RunSeconds(BookOpens);
        if (mod.CastsStorms)
        {
            for (var left = mod.GetStormCount(Level); left > 0; left--)
            {
                CallStorm(mod);
                yield return RunSeconds(StormPause);
            }
        }
        else if (book.Value is { } open)
        {
            // Reached only while the book still exists, because the orbs hang on its transform.
            // The storms above need no book.
            var orbs = GatherOrbs(mod, open.Transform);
            yield return RunSeconds(OrbsGather);
            // An orb that ended during the wait has a null Value, which OfType drops.
            ProjectileManager.AssignRandomMonsterTargets([.. orbs.Select(orb => orb.Value).OfType<Projectile>()]);
        }
        GenEffect.IfNotNullKill(ref book);
    }

    void CallStorm(ArcaneSpellbookModDef mod)
    {
        // Finds the point on the centre lane that lies stormDistance further along than the hero;
        // the storm then lands at random within stormRadius of it.
        Map.PlayerPathPosition(_player.onSection, LanePosition.CenterLane, LanePosition.CenterLane, _player.distanceOnSection + mod.stormDistance, 0, out var place, out _);
        Game.SpawnBattleEffect(BattleEffectType.ArcaneStorm, _player, Level, place + new Vector3(Rng.InsideUnitCircle * mod.stormRadius, 0));
    }

    /// <summary>They hang over the book until it lets them go.</summary>
    List<Living<Projectile>> GatherOrbs(ArcaneSpellbookModDef mod, Transform book)
    {
        var orbs = new List<Living<Projectile>>();
        for (var left = mod.GetProjectileAmount(Level); left > 0; left--)
        {
            // Starts within half a unit of a point 1.2 above the book. A launch that gives null is
            // not repeated, so the list can be shorter than the amount.
            if (Launch(mod.projectile, book.Position.Vec2().AddY(OrbHeight) + Rng.InsideUnitCircle / 2, Vector2.UnitY) is not { } orb)
                continue;
            orb.ProjectileTransform.SetParent(book);
            (orb.pauseAI, orb.currentSortOrderOffset) = (true, InFront);
            orbs.Add(orb);
        }
        return orbs;
    }

    /// <summary>Ghosts, one after another, each weaving against the one before.</summary>
    IEnumerator OpenUrnCR(AncientUrnModDef mod)
    {
        Audio.PlaySound(SoundFXType.BattleToolUrnUse);
        Living<GenEffect> urn = _player.Carry(GenEffectType.AncientUrn, _player.CenterPos);
        var side = 1;
        // The sign flips after each round, even when a launch gave nothing: 1, -1, 1 for three
        // ghosts.
        for (var left = mod.GetGhostAmount(Level); left > 0; left--, side = -side)
        {
            if (Launch(mod.projectile, _player.HeadPos, Vector2.UnitY) is { } ghost)
                ghost.currentSinWaveAxis *= side;
            yield return RunSeconds(GhostPause);
        }
        GenEffect.IfNotNullKill(ref urn);
    }
}
