namespace Emberway;

/// <summary>The rod in the hero's hands. It swings out for the cast and bends with the tension of the line, which sags when it is slack.</summary>
public sealed class FishingRod : Component
{
    const string ANIM_CAST = "rod_cast";

    LineRenderer FishingRod_LineRenderer = null!;
    SpriteRenderer RodSprite_SpriteRenderer = null!;
    PaletteRenderer RodSprite_PaletteRenderer = null!;
    OrvAnimator RodSprite_OrvAnimator = null!;

    readonly Bezier2 _fishingLine = new(Vector3.Zero, Vector3.Zero, Vector3.Zero);
    FishingBehaviorData _data = null!;
    Transform _bobber_T = null!;
    Color slackLine;
    bool casting;

    /// <summary>The point at which the line currently leaves the rod.</summary>
    Vector2 _castingOffset = new(0, 1.3f);

    public Vector3 CastPoint => Transform.Position + new Vector3(_castingOffset, 0);

    protected override void OnCreate()
    {
        InstaFinderUtils.BindAll(this, Object);
        slackLine = FishingRod_LineRenderer.Color;
    }

    public void SyncWithBobber(Transform bobber) => (_bobber_T, _data) = (bobber, Game.Def.fishingBehavior);

    /// <summary>Shows the rod in its own colour.</summary>
    public void Show(int level, Vector2 place)
    {
        Transform.Position = new Vector3(place, 0);
        Object.SetActive(true);
        RodSprite_PaletteRenderer.SetPalette(_data.rodPalette, level);
        RodSprite_SpriteRenderer.SortingOrder = Game.GetSortOrderDepending(Transform, 0);
        UpdateDynamicVisual(0);
    }

    /// <param name="onFinish">Called when the rod has swung out and the line runs out.</param>
    public void Cast(Action onFinish)
    {
        casting = true;
        RodSprite_OrvAnimator.Enabled = true;
        RodSprite_OrvAnimator.PlayAnimationName(ANIM_CAST, true);
        Game.DelayedInRun(onFinish, RodSprite_OrvAnimator.CurrentClipTotalTime);
    }

    /// <summary>From now on the tension of the line decides how the rod bends.</summary>
    public void DoneCasting()
    {
        casting = false;
        RodSprite_OrvAnimator.Stop();
        UpdateDynamicVisual(0);
    }

    public void SetLineVisibility(bool show) => FishingRod_LineRenderer.Enabled = show;

    /// <summary>Bends the rod towards the bobber, while the hero leans away from it.</summary>
    public void UpdateDynamicVisual(float tension)
    {
        if (casting)
            return;
        var bends = _data.rodBends;
        var bend = 0;
        while (bend + 1 < bends.Count && bends[bend + 1].MeetsRequirement(tension))
            bend++;
        var toLeft = bend > 0 && Transform.Position.X > _bobber_T.Position.X;
        RodSprite_SpriteRenderer.Sprite = bends[bend].sprite;
        RodSprite_SpriteRenderer.FlipX = toLeft;
        _castingOffset = bends[bend].offset * new Vector2(toLeft ? -1 : 1, 1);
        if (Object.ActiveInTree)
            Game.player.PlayAnimation(
                bend == 0 ? FishingManager.HeroIdle
                : toLeft ? "fishing_fight_right"
                : "fishing_fight_left"
            );
    }

    public void DrawAndUpdateFishingLine(float tension)
    {
        UpdateDynamicVisual(tension);
        var (from, to) = (CastPoint, _bobber_T.Position);
        var sag = MathF.Max(_data.noTensionLineDroopMinimum, Vector2.Distance(from.Vec2(), to.Vec2()) * _data.droopToDistanceRatio);
        (_fishingLine.A, _fishingLine.C) = (from, to);
        _fishingLine.B = from.MidPoint(to) - new Vector3(0, sag * Math.Clamp(1 - tension, 0, 1), 0);
        // The line begins to turn red at half of its maximum tension.
        FishingRod_LineRenderer.Color = Color.Lerp(slackLine, _data.tensionCritical, 2 * tension - 1);
        _fishingLine.DrawUsingLineRenderer(FishingRod_LineRenderer, _data.bobberArcIterations);
    }
}

/// <summary>One bend of the rod, with its sprite.</summary>
public sealed class RodTensionFrameInfo
{
    public Sprite? sprite;

    /// <summary>The offset from the rod's position to its tip.</summary>
    public Vector2 offset;

    /// <summary>This bend is shown when the tension is higher than this value.</summary>
    public float tensionPercent;

    public bool MeetsRequirement(float tension) => tensionPercent < tension;
}
