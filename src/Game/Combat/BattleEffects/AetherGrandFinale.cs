/*
 * Shows a staged scene around the hero, with two parts at work side by side. The constructor
 * creates the effects invisible and starts StagesCR, which fades them in and out in order and
 * finally sets dead. Tick meanwhile places the orbs on a circle around _orbsOrbitPoint. That point
 * is shared: Tick writes it until rising is set, and the tween in StagesCR writes it afterwards.
 * Cleanup ends the effects that remain.
 */
namespace Emberway;

/// <summary>The sky opens around the hero: a flash, a ring of rising orbs and another flash. The damage comes from other effects.</summary>
public sealed class AetherGrandFinale : BattleEffect
{
    /// <summary>The z positions behind and in front of everything.</summary>
    const float Behind = 3000;

    readonly GrandFinaleData _grandFinaleData = Defs.grandFinaleData;
    readonly Living<GenEffect>[] _orbs;
    readonly List<Vector3> _orbPositions;
    Living<GenEffect> _aetherEffect;
    Living<GenEffect> _aetherWhiteEffect;
    Vector3 _orbsOrbitPoint;
    /// <summary>
    /// Hands _orbsOrbitPoint over from Tick to the tween. Without it, Tick would pull the orbs back
    /// to the aether sprite during their rise.
    /// </summary>
    bool rising;
    float orbRotation;

    public AetherGrandFinale(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectGrandFinale)
    {
        _aetherEffect = Hidden(GenEffectType.GrandFinaleAether, playerSource.Transform);
        var white = Hidden(GenEffectType.GrandFinaleAetherWhite, playerSource.Transform);
        white.instSortOrderOffset = Behind;
        _aetherWhiteEffect = white;
        // The orbs follow no transform, because Tick sets their positions itself.
        _orbs = [.. Enumerable.Range(0, _grandFinaleData.numberOfOrbs).Select(_ => new Living<GenEffect>(Hidden(GenEffectType.GrandFinaleOrb, null)))];
        // One slot for each orb, as Tick reads the positions by orb index.
        _orbPositions = [.. new Vector3[_orbs.Length]];
        Game.StartRunCR(StagesCR());
        Audio.PlaySequence(_grandFinaleData.soundSequence);
    }

    GenEffect Hidden(GenEffectType type, Transform? follows)
    {
        var effect = Game.CreateGenEffect(playerSource.Position, type, followTransform: follows);
        effect.SetAlpha(0);
        return effect;
    }

    public override void Tick(float dt)
    {
        // If the aether effect is gone, the last known point stays in use.
        if (!rising && _aetherEffect.Value is { } aether)
            _orbsOrbitPoint = aether.SpriteRenderer.Transform.Position;
        Game.GetCirclePositions(_orbPositions, _orbsOrbitPoint, _grandFinaleData.orbitRadius, orbRotation);
        orbRotation += _grandFinaleData.orbitSpeed * dt;
        for (var i = 0; i < _orbs.Length; i++)
            _orbs[i].Value?.Transform.Position = _orbPositions[i];
    }

    IEnumerator StagesCR()
    {
        var data = _grandFinaleData;
        yield return Fade(_aetherWhiteEffect, 0, 1, data.flashInLength);
        yield return Fade(_aetherEffect, 0, 1, data.fadeInLength);
        _aetherWhiteEffect.Value?.SetAlpha(0);
        // Moved to the front while invisible, so that the second flash covers the scene, whereas
        // the first lay behind it.
        _aetherWhiteEffect.Value?.instSortOrderOffset = -Behind;
        foreach (var orb in _orbs)
        {
            orb.Value?.SetAlpha(1);
            // Shares the time out evenly: 8 orbs in 2 seconds appear 0.25 seconds apart.
            yield return Wait.SecondsWhile(data.orbAppearLength / _orbs.Length, Game.NotPaused);
        }
        yield return Wait.SecondsWhile(data.orbHangoutLength, Game.NotPaused);
        rising = true;
        yield return Utils.TweenRoutines.Move(
            UpdateOrbitPoint,
            _orbsOrbitPoint,
            _orbsOrbitPoint.ModY(data.orbExitYPoint),
            data.orbExitLength,
            data.orbExitCurve,
            pauseOnGamePause: true
        );
        // The orbs only turn invisible here; they exist until Cleanup.
        foreach (var orb in _orbs)
            orb.Value?.SetAlpha(0);
        yield return Fade(_aetherWhiteEffect, 0, 1, data.flashOutLength);
        _aetherEffect.Value?.SetAlpha(0);
        yield return Fade(_aetherWhiteEffect, 1, 0, data.fadeOutLength);
        dead = true;
    }

    /// <summary>
    /// Looks the effect up at each step, so a fade whose effect has ended does nothing.
    /// </summary>
    static IEnumerator Fade(Living<GenEffect> effect, float from, float to, float time) =>
        Utils.TweenRoutines.Fade(alpha => effect.Value?.SetAlpha(alpha), from, to, time);

    public void UpdateOrbitPoint(Vector3 spot) => _orbsOrbitPoint = spot;

    public override void Cleanup()
    {
        GenEffect.IfNotNullKill(ref _aetherEffect);
        GenEffect.IfNotNullKill(ref _aetherWhiteEffect);
        GenEffect.IfNotNullKill(_orbs);
    }
}
