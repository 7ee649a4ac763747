namespace Emberway;

/// <summary>The objects that make up a monster. They are created once and reused.</summary>
public sealed partial class Monster
{
    const float ShadowHeight = 0.06f;

    public OrvAnimator orvAnimator = null!;
    public SpriteRenderer spriteRenderer = null!;
    public PaletteRenderer paletteRenderer = null!;
    public Transform spriteTransform = null!;
    public CircleCollider2D circleCollider = null!;
    public Transform hitEffectTransform = null!;
    public Transform originTransform = null!;
    public Transform headTransform = null!;
    public readonly OrvSprite orvSprite = new();
    SpriteRenderer shadow = null!;

    protected override void OnCreate()
    {
        InitializeStatusEffects();
        Object.Tag = "enemy";
        stance = new SceneObject("Stance", Transform).Transform;
        shadow = new SceneObject("Shadow", stance).Add<SpriteRenderer>();
        shadow.SortingLayer = SortingLayer.Shadows;
        lunge = new SceneObject("Lunge", stance).Transform;
        spriteTransform = new SceneObject("Sprite", lunge).Transform;
        spriteRenderer = spriteTransform.Object.Add<SpriteRenderer>();
        paletteRenderer = spriteTransform.Object.Add<PaletteRenderer>();
        orvAnimator = spriteTransform.Object.Add<OrvAnimator>();
        circleCollider = Object.Add<CircleCollider2D>();
        hitEffectTransform = new SceneObject("HitEffect", stance).Transform;
        originTransform = new SceneObject("Origin", stance).Transform;
        headTransform = new SceneObject("Head", stance).Transform;
        orvAnimator.onEnterFrame += OnAnimationEnterFrame;
        orvAnimator.onExitFrame += OnAnimationExitFrame;
        orvAnimator.onFinishedPlayingClip += OnAnimationFinished;
        instanceId = Object.InstanceId;
    }

    /// <summary>Ends the life of all parts, too: an effect that follows one of them must not jump to the next monster that uses the objects.</summary>
    public void EndLife()
    {
        Object.EndLife();
        foreach (var part in (ReadOnlySpan<Transform>)[stance, spriteTransform, hitEffectTransform, originTransform, headTransform])
            part.Object.EndLife();
    }

    /// <summary>Chooses a shadow as wide as the body. It lies on the ground, even below a flying monster.</summary>
    void CastShadow()
    {
        var size = Offsets.colliderRadius switch
        {
            < 0.4f => "small",
            < 0.6f => "medium",
            < 0.8f => "large",
            _ => "huge",
        };
        shadow.Sprite = Game.LoadRes<Sprite>("Sprites/effects/shadows#" + size);
        shadow.Transform.LocalPosition = new Vector3(Offsets.originOffset + new Vector2(0, ShadowHeight), 0);
        shadow.Enabled = true;
    }

    /// <summary>Hides the shadow while the monster is in the air and another object draws its shadow.</summary>
    public void ShowShadow(bool show) => shadow.Enabled = show;
}
