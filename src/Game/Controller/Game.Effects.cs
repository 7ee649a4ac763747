using Emberway.Utils;

namespace Emberway;

/// <summary>The sprite effects of the run.</summary>
public sealed partial class Game
{
    /// <summary>The distance below the screen at which an effect is removed.</summary>
    const float EffectMargin = 5;

    /// <summary>
    /// Shows an effect. Further settings are made on the result. The effect comes from a pool and returns to it by itself: a reference that outlives
    /// the present step is kept as a <see cref="Living{T}"/>.
    /// </summary>
    public static GenEffect CreateGenEffect(
        Vector2 position,
        GenEffectType type,
        int paletteVariationOverride = -1,
        Transform? followTransform = null,
        float speedMultiplier = 1,
        object? source = null,
        bool flipOnX = false,
        bool flipOnY = false
    )
    {
        var effect = ObjectPooling.Spawn(Def.genericEffectDefs.Template, new Vector3(position, 0))!;
        effect.Init(type, paletteVariationOverride, followTransform, speedMultiplier, source, flipOnX, flipOnY);
        currentGenEffects.Add(effect);
        return effect;
    }

    public static void UpdateGenEffects(float dt)
    {
        for (var i = 0; i < currentGenEffects.Count; i++)
        {
            var effect = currentGenEffects[i];
            if (!effect.dead && effect.Object.ActiveInTree && !IsFarBelowView(effect.SpriteRenderer))
            {
                effect.Tick(dt);
                continue;
            }
            currentGenEffects.RemoveAt(i--);
            Release(effect);
        }
    }

    static bool IsFarBelowView(SpriteRenderer shown) => shown.Sprite is not null && shown.Bounds.Max.Y + EffectMargin < CameraController.Min.Y;

    static void Release(GenEffect effect)
    {
        effect.DeathCleanup();
        ObjectPooling.Despawn(effect);
    }

    /// <summary>Also removes the effects that others create when they end.</summary>
    public static void ClearGenEffects()
    {
        for (var i = currentGenEffects.Count - 1; i >= 0; i--)
            currentGenEffects[i].DeathCleanup();
        foreach (var effect in currentGenEffects)
            ObjectPooling.Despawn(effect);
        currentGenEffects.Clear();
    }

    // Bursts of several sprite effects, and the effects of hits.

    /// <summary>A burst of effects that fly out of a circle.</summary>
    public static void CreateGenEffectCirclePoof(Vector2 center, GenEffectPoofArgs args)
    {
        var from = center + args.offset;
        for (var left = Rng.Range(args.countMin, args.countMax); left > 0; left--)
        {
            var place = from.RandomCircleOffset(args.minRadius, args.maxRadius);
            CreateGenEffect(place, args.type, flipOnX: Utils.Random.Bool())
                .SetVelocity(Away(from, place) * args.speed, Rng.Range(args.decelMin, args.decelMax));
        }
    }

    public static void CreateLargeDustParticles(
        int count,
        Vector2 startPos,
        Vector2 fromPoint,
        float randomSpawnRadius = 1,
        float speed = 30,
        float decel = 0.8f,
        bool randomizeDecel = true
    )
    {
        for (var i = 0; i < count; i++)
        {
            var place = startPos + Rng.InsideUnitCircle * randomSpawnRadius;
            CreateGenEffect(place, GenEffectType.LargeDust).SetVelocity(Away(fromPoint, place) * speed, randomizeDecel ? Rng.Range(decel / 2, decel) : decel);
        }
    }

    static Vector2 Away(Vector2 from, Vector2 place) => place == from ? Vector2.Zero : Vector2.Normalize(place - from);

    public static void PlayHitEffectOnActor(DamageData damageData, Vector3 position, Vector3 offset, float randomSpawnRadius, Actor? owner = null) =>
        PlayHitEffect(damageData, position + offset + new Vector3(Rng.InsideUnitCircle * randomSpawnRadius, 0));

    public static void PlayHitEffect(DamageData damageData, Vector3 position) =>
        CreateGenEffect(position.Vec2(), damageData.GetHitEffectType(), damageData.GetHitEffectPaletteVariation());

    // Effects that keep appearing at random places of an area.

    /// <param name="onSpawn">Called for each effect.</param>
    public static IEnumerator SpawnGeneffectsInRadiusCR(
        GenEffectType type,
        Vector2 centerPos,
        float radius,
        float time,
        float spawnTimeMin,
        float spawnTimeMax,
        Action? onSpawn = null
    )
    {
        var pause = 0f;
        for (var passed = 0f; passed < time; passed += dt)
        {
            pause -= dt;
            if (pause <= 0)
            {
                CreateGenEffect(centerPos + Rng.InsideUnitCircle * radius, type);
                pause = Rng.Range(spawnTimeMin, spawnTimeMax);
                onSpawn?.Invoke();
            }
            yield return Wait.Until(NotPaused);
        }
    }

    // Fireworks above the interface.

    const int FireworkDepth = 28;

    public static void LaunchFireworks(int count) => StartCR(LaunchFireworksCR(count));

    /// <summary>Alternates between left and right of the middle.</summary>
    static IEnumerator LaunchFireworksCR(int count)
    {
        Audio.PlaySound(SoundFXType.UIFireworks);
        for (var i = 0; i < count; i++)
        {
            yield return Wait.Seconds(Rng.Range(0.2f, 0.5f));
            if (UI.labelOverlay is not { } overlay || CmpParticle.Spawn(overlay.Transform, FireworkDepth) is not { } firework)
                yield break;
            firework.PlayAnimation(UIAnimationType.Fireworks);
            var (x, y) = (Rng.Range(16f, 48), Rng.Range(12f, 32));
            firework.transform.LocalPosition = new Vector3(i % 2 == 0 ? -x : x, Rng.Value < 0.5f ? -y : y, 0);
        }
    }

    const int Bursts = 10;
    const float BurstRadius = 0.3f;
    const float BetweenBursts = 0.1f;

    /// <summary>Shows that the hero lives on ability points: the hero can't be hurt until they have been turned into health.</summary>
    public static void StartLastBreathEffect(Player hero) => StartRunCR(LastBreathCR(hero));

    static IEnumerator LastBreathCR(Player hero)
    {
        var breath = new object();
        hero.Protect(breath);
        var gain = MathF.Min(2 * hero.GetCurrentAP(), hero.GetMaxHP());
        hero.ModifyAP(-hero.GetCurrentAP(), playGainEffect: false, showNegativeDmgNumber: true, showNumber: true);
        yield return new GenEffectSpinner(Def.genEffectSpinnerDefs.orbSpinningOut, hero.Transform).SpinEffectCR();
        yield return new GenEffectSpinner(Def.genEffectSpinnerDefs.orbSpinningIn, hero.Transform).SpinEffectCR();
        hero.HealHP(gain, false);
        hero.PlayFullPaletteAnim(Def.animPaletteDefs.greenAnim);
        yield return PlayerBurstEffectCR(hero, Bursts, 0);
        hero.EndProtection(breath);
    }

    /// <summary>Effects that shoot up around the hero one after another.</summary>
    /// <param name="colorOffset">The palette row.</param>
    public static IEnumerator PlayerBurstEffectCR(Player hero, int burstCount, int colorOffset)
    {
        var places = new List<System.Numerics.Vector3>(new System.Numerics.Vector3[burstCount]);
        GetCirclePositions(places, System.Numerics.Vector3.Zero, BurstRadius, 0);
        places.Shuffle();
        foreach (var place in places)
        {
            CreateGenEffect(hero.Position + place.Vec2(), GenEffectType.ShootUpEffect, colorOffset)
                .SetParentAndOffset(hero.Transform, hero.Transform.Position + place);
            yield return Wait.SecondsWhile(BetweenBursts, NotPaused);
        }
    }

    // Animations of widgets that appear or disappear.

    const float JuiceTime = 0.2f;

    static readonly Vector3 juicyScale = new(1.2f, 1.2f, 1);

    /// <summary>Lets a widget grow in, or bulge if it is visible already; false shrinks and hides it.</summary>
    public static Routine JuicyShow(Transform t, bool active)
    {
        if (!active)
            return Run(Utils.TweenRoutines.Scale(t, Vector3.One, Vector3.Zero, 0.1f, Def.curves.transOut, true));
        if (t.Object.ActiveSelf)
        {
            t.LocalScale = Vector3.One;
            return Run(Utils.TweenRoutines.Bulge(t, juicyScale, JuiceTime, Def.curves.bulgeOut));
        }
        t.Object.SetActive(true);
        return Run(Utils.TweenRoutines.Scale(t, Vector3.Zero, Vector3.One, JuiceTime, Def.curves.hugeOverShoot));
    }

    public static void JuicyShow(Transform t, bool active, float delay) => DelayedFunction(() => JuicyShow(t, active), delay);

    /// <summary>Sparkles on a widget, and lets it bulge.</summary>
    public static void JuiceCombo(UIWidget widget, bool fireworks)
    {
        if (fireworks)
            UI.ShowFireworkLine(widget, 6, 0, true);
        widget.Sparkle(2, 5, 0.05f);
        Run(Utils.TweenRoutines.Bulge(widget.Transform, juicyScale, JuiceTime));
    }

    public static void CreateDamageLabel(Vector3 worldPos, float damageAmount, DamageFontType type)
    {
        if (float.IsNaN(damageAmount))
            return;
        var gain = type == DamageFontType.HealHP || type == DamageFontType.HealAP && damageAmount > 0;
        DamageLabelCreated?.Invoke(worldPos, $"{(gain ? "+" : "")}{damageAmount:0.#}", type);
    }

    public static FXManager.FXLabel? CreateBuffLabel(Vector3 worldPos, string text, UIInGameLabelType type) =>
        FXManager.initialized ? FXManager.SpawnScrollLabel(UI.WorldToUI(worldPos), text, type) : null;

    /// <summary>Shows a text once when several monsters at one place would show the same.</summary>
    public static void CreateCrowdLabel(Vector3 worldPos, string text, UIInGameLabelType type)
    {
        if (!FXManager.HasJustSaid(text))
            CreateBuffLabel(worldPos, text, type);
    }

    public static void CreateUpFadeLabel(Vector3 worldPos, string text, UIInGameLabelType type)
    {
        if (FXManager.initialized)
            FXManager.SpawnUpAndFade(UI.WorldToUI(worldPos), text, type);
    }

    public static void CreateChooseChestScrollUpAndFade(Vector3 worldPos, string text, UIInGameLabelType type, FXLabelData labelData)
    {
        if (FXManager.initialized)
            FXManager.SpawnChooseChestScrollUpAndFade(UI.WorldToUI(worldPos), text, type, labelData);
    }

    public static void BlockedLabel() => CreateCrowdLabel(new Vector3(player.CenterPos, 0), TEXT("ui_battle_blocked"), UIInGameLabelType.Block);

    public static void RegisterPaletteAnim(PaletteRenderer renderer) => currentPaletteAnims.AddIfNotExists(renderer);

    public static void UpdatePaletteAnims(float dt)
    {
        for (var i = currentPaletteAnims.Count - 1; i >= 0; i = System.Math.Min(i, currentPaletteAnims.Count) - 1)
        {
            var renderer = currentPaletteAnims[i];
            if (renderer.animDead || !renderer.Exists() || !renderer.Object.ActiveInTree)
                currentPaletteAnims.RemoveAt(i);
            else
                renderer.TickAnim(dt);
        }
    }

    public static void ClearPaletteAnims() => currentPaletteAnims.Clear();

    public static void SetGlobalColor(Color color)
    {
        globalColor = color;
        onGlobalColorChange?.Invoke(color);
    }

    // Some monsters leave a splash on the screen when they burst. The player can wipe it off.

    public static void SpawnScreenSplatter(Vector3 worldPos, ScreenSplatterData data, int variation, float radius) =>
        StartRunCR(SpawnScreenSplatterCR(worldPos, data, variation, radius));

    static IEnumerator SpawnScreenSplatterCR(Vector3 worldPos, ScreenSplatterData data, int variation, float radius)
    {
        var place = worldPos.Vec2() + new Vector2(Rng.Range(-radius, radius), Rng.Range(-radius, radius));
        var splatter = new Living<GenEffect>(CreateGenEffect(place, GenEffectType.ScreenSplatter, variation));
        Stick(splatter.Value!, variation);
        splatter.Value!.SetAlpha(data.alpha);
        var dripSpeed = Rng.Range(data.dripSpeedMin, data.dripSpeedMax);
        yield return TweenRoutines.Scale(
            splatter.Value!.Transform,
            new Vector3(data.startScale, data.startScale, 1),
            new Vector3(data.endScale, data.endScale, 1),
            data.scaleTime,
            data.scaleCurve
        );
        for (var left = Rng.Range(data.hangTimeMin, data.hangTimeMax); left > 0 && splatter.Value is { } hanging && !IsWiped(hanging); left -= dt)
        {
            hanging.Transform.LocalPosition = hanging.Transform.LocalPosition.ModY(-dripSpeed * player.finalVelocity * dt);
            yield return null;
        }
        var from = splatter.Value?.Transform.LocalPosition ?? default;
        for (var time = 0f; time < data.dripTime && splatter.Value is { } dripping; time += dt)
        {
            var part = time / data.dripTime;
            dripping.Transform.LocalPosition = from.ModY(-data.dripDist * (data.dripCurve is { Length: > 0 } drip ? drip.Evaluate(part) : part));
            dripping.SetAlpha(data.alpha * (data.fadeCurve is { Length: > 0 } fade ? fade.Evaluate(part) : 1 - part));
            yield return null;
        }
        splatter.Value?.Kill();
    }

    /// <summary>Attaches the splash to the screen instead of the road, with a shape of its own.</summary>
    static void Stick(GenEffect splatter, int variation)
    {
        splatter.AddRandomClips();
        var shapes = splatter.currentDef?.randomClips.randomClips.Count ?? 0;
        splatter.PlayClipIndex(Rng.Range(0, shapes), variation, null, Utils.Random.Bool(), Utils.Random.Bool());
        splatter.useCustomSortOrder = true;
        splatter.SpriteRenderer.SortingLayer = SortingLayer.PropsOverall;
        splatter.SpriteRenderer.SortingOrder = ScreenSplatterData.splatterOrder++;
        splatter.Transform.SetParent(mainCamera.Transform);
    }

    static bool IsWiped(GenEffect splatter)
    {
        var bounds = splatter.SpriteRenderer.Bounds;
        return GameInput
            .GetTouches()
            .Any(touch => touch.Phase == TouchPhase.Began && bounds.Contains(new Vector3(mainCamera.ScreenToWorld(touch.Position).Vec2(), bounds.Center.Z)));
    }
}
