using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>What the player is offered when the pond is empty or the rod is broken, and what follows.</summary>
public static partial class FishingManager
{
    /// <summary>True while new fish are being called or are arriving.</summary>
    static bool fishGodCometh;

    static bool _rodRecovering;

    /// <summary>The durability that the bar shows while the repair is animated. The rod itself has been repaired already.</summary>
    static float _refill;

    /// <summary>The durability at which the animation ends.</summary>
    static float _rodRecoverAmount;

    public static float ShownDurability => _rodRecovering ? _refill : anglerData.rodDurability;

    public static float RodDurabilityPercent => ShownDurability / MaxRodDurability;

    /// <summary>Never more than 1. After a change to a weaker rod, <see cref="RodDurabilityPercent"/> can be.</summary>
    public static float DurabilityPercent() => Math.Clamp(RodDurabilityPercent, 0, 1);

    /// <summary>The time at which the rod next regains some durability.</summary>
    public static int NextRepairTimeStamp => anglerData.lastRodRepairTickUnixTimestamp + DefManager.fishingDefFile.durabilityReplenishIntervalSeconds;

    /// <summary>The time at which the pond is restocked for free.</summary>
    public static int NextRestockTimeStamp => (currentNookInstance?.lastRestockUnixTimestamp ?? 0) + DefManager.fishingDefFile.nookRestockMinutes * 60;

    /// <summary>The missing durability, rounded to the whole points that are sold.</summary>
    public static int MissingDurability => Math.Max(0, (int)MaxRodDurability - (int)anglerData.rodDurability);

    /// <summary>The gem price for restoring all missing points.</summary>
    public static int RepairCost => Math.Max(1, (int)(DefManager.fishingDefFile.rodRepairGemCost * MissingDurability));

    static void AskForHelp()
    {
        if (_outtaFish)
            ShowRestockPrompt(false);
        else
            ShowRepairPromptCheck(false);
    }

    /// <param name="force">The player has opened the prompt; the rod needn't be broken.</param>
    public static void ShowRestockPrompt(bool force)
    {
        if (!force || IsIdle())
            Offer(GemsAdOrLeaveRequestType.RestockNook, force, 0);
    }

    /// <param name="force">The player has opened the prompt; the rod needn't be broken.</param>
    public static void ShowRepairPromptCheck(bool force)
    {
        if (force && !IsIdle())
            return;
        SetRodEnable(false);
        Offer(GemsAdOrLeaveRequestType.RepairRod, force, _repairWaitTime);
        MetricManager.Submit(MetricType.NOT_USED_20);
    }

    static void Offer(GemsAdOrLeaveRequestType type, bool force, float gracePeriod)
    {
        Hud?.SetFishControl(FishControlState.Disabled);
        Hud?.ShowTapToCast(show: false, immediate: true);
        Hud?.InsistOnElementBits(ScreenHUD.HUDElementType.FishingRodControls);
        UI.ShowGemAdOrLeaveNookPopup(type, force, DurabilityPercent(), gracePeriod);
    }

    /// <summary>Called when the player has declined the offer.</summary>
    public static void GoOnFishing()
    {
        SetRodEnable(true);
        ShowControls();
    }

    // Repairing the rod.

    static IEnumerator RodRepairCR(float before)
    {
        (_rodRecovering, _refill) = (true, before);
        yield return Wait.While(UI.IsBusyWithPopups);
        SetRodEnable(true);
        _rodRecoverAmount = anglerData.rodDurability;
        if (_rodRecoverAmount > before)
        {
            Game.CreateDamageLabel(Hero.Transform.Position + belowHero, MathF.Ceiling(_rodRecoverAmount - before), DamageFontType.HealAP);
            Audio.PlaySound(SoundFXType.FishingRodRepairing, loopCondition: RodRepairLoop, pitchFunc: RodRepairPitch);
        }
        while (RodRepairLoop(0))
        {
            _refill = MathF.Min(_rodRecoverAmount, _refill + MaxRodDurability * Data.rodRepairRefillRate * Game.dt);
            yield return null;
        }
        Audio.PlaySound(SoundFXType.FishingRodRepaired);
        SetRodEnable(false);
        yield return Wait.Seconds((Hero.PlayAnimation(Player.ANIM_CHEER)?.TotalTime ?? 0) + 0.33f);
        _rodRecovering = false;
        GoOnFishing();
    }

    static bool RodRepairLoop(float time) => _rodRecovering && _refill < _rodRecoverAmount;

    static float RodRepairPitch() => float.Lerp(Data.rodRepairPitchLow, Data.rodRepairPitchHigh, DurabilityPercent());

    // Calling new fish.

    const float FlashTime = 0.1f;
    const float FlashSize = 10_000;

    static Color Flash(Color color) => color.WithAlpha(0.33f);

    /// <summary>The sky darkens, lightning strikes, and the fish god calls new fish.</summary>
    static IEnumerator FishGodCR()
    {
        var place = Hero.Position + new Vector2(0, 3);
        Audio.FadeOutMusic(2);
        Hud?.ShowTapToCast(show: false, immediate: true);
        yield return Wait.While(UI.IsBusyWithPopups);
        SetRodEnable(false);
        Hud?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        Game.GlobalColorChange(Data.fishGodDarken, 2.33f);
        foreach (var fish in fishies.ToArray())
            fish.Flee(FleeingReason.FishGod);
        yield return Wait.Seconds(MathF.Max(1.5f, Data.submergeFadeTime));
        Living<GenEffect> sky = MakeSky();
        Strike(place + new Vector2(-0.5f, -1), sky, Flash(Color.White));
        yield return Wait.Seconds(0.66f);
        Strike(place + new Vector2(0.33f, 1.66f), sky, Flash(Color.White));
        yield return Wait.Seconds(0.33f);
        Strike(place, sky, null);
        yield return TintCR(sky, Color.White.WithAlpha(0), Color.White, FlashTime);
        Living<GenEffect> god = Game.CreateGenEffect(place, GenEffectType.Fish_God);
        Play(god, Data.fishGodIdle);
        yield return Wait.Seconds(0.33f);
        yield return TintCR(sky, Color.White, Color.White.WithAlpha(0), 0.5f);
        yield return Wait.Seconds(1);
        Play(god, Data.fishGodStartSummon);
        yield return Wait.Seconds(0.33f);
        Play(god, Data.fishGodLaugh);
        foreach (var (i, record) in currentNookInstance!.existingFish.ToArray().Index())
        {
            if (i > 0)
                yield return Wait.Seconds(Data.fishSummonInterval);
            var color = record.Def.Rarity is Rarity.Rare or Rarity.Legendary ? record.Def.Rarity.GetRarityColor() : Color.White;
            Game.StartRunCR(TintCR(sky, color.WithAlpha(0), Flash(color), FlashTime, Game.Def.curves.smoothParabola));
            AddFish(record, true);
        }
        Game.GlobalColorChange(Color.White, FlashTime);
        god.Value?.orvSpriteMain.Highlight(Data.fishGodHighlight);
        Play(god, Data.fishGodEnd);
        yield return Wait.Seconds(Data.fishGodEnd!.TotalTime);
        Audio.PlaySound(SoundFXType.AbilityMageLightning);
        yield return TintCR(sky, Color.White.WithAlpha(0), Color.White, FlashTime);
        GenEffect.IfNotNullKill(ref god);
        yield return Wait.Seconds(1);
        yield return TintCR(sky, Color.White, Color.White.WithAlpha(0), 1);
        sky.Value?.Kill(true);
        Audio.PlayMusic(MusicType.Fishing, forced: true);
        yield return Wait.Seconds(Hero.PlayAnimation(Player.ANIM_CHEER)?.TotalTime ?? 0);
        fishGodCometh = false;
        TakeStock();
        GoOnFishing();
    }

    /// <summary>A single pixel scaled to cover the whole screen, invisible at first.</summary>
    static GenEffect MakeSky()
    {
        // The sprite's origin is its upper left corner.
        var corner = new Vector2(-1, 1) * (FlashSize / Sprite.PixelsPerUnit / 2);
        var sky = Game.CreateGenEffect(CameraController.currentPosition + corner, GenEffectType.SinglePixel);
        sky.Transform.LocalScale = new Vector3(FlashSize, FlashSize, 1);
        sky.SpriteRenderer.SortingLayer = SortingLayer.PropsOverall;
        sky.SpriteRenderer.Color = Color.White.WithAlpha(0);
        return sky;
    }

    static void Strike(Vector2 place, Living<GenEffect> sky, Color? flash)
    {
        Audio.PlaySound(SoundFXType.AbilityMageLightning);
        Game.CreateGenEffect(place, GenEffectType.LightningLoop);
        Game.CreateGenEffect(place, GenEffectType.LightningHitEffect);
        CameraController.MediumScreenShake();
        if (flash is { } color)
            Game.StartRunCR(TintCR(sky, color.WithAlpha(0), color, FlashTime, Game.Def.curves.smoothParabola));
    }

    static IEnumerator TintCR(Living<GenEffect> sky, Color from, Color to, float time, Curve? curve = null)
    {
        if (sky.Value is { } shown)
            yield return TweenRoutines.Tint(shown.SpriteRenderer, from, to, time, curve);
    }

    static void Play(Living<GenEffect> effect, OrvAnimationClip? clip)
    {
        if (effect.Value is not { } shown || clip is null)
            return;
        shown.Animator.clips[GenEffectDef.ANIM_IDLE] = clip;
        shown.PlayAnim(GenEffectDef.ANIM_IDLE, forcePlay: true);
    }
}
