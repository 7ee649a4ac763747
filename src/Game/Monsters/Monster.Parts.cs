namespace Emberway;

/// <summary>The objects it is made of, once for all its lives.</summary>
public sealed partial class Monster
{
    public OrvAnimator orvAnimator = null!;
    public SpriteRenderer spriteRenderer = null!;
    public PaletteRenderer paletteRenderer = null!;
    public Transform spriteTransform = null!;
    public CircleCollider2D circleCollider = null!;
    public Transform hitEffectTransform = null!;
    public Transform originTransform = null!;
    public Transform headTransform = null!;
    public readonly OrvSprite orvSprite = new();

    protected override void OnCreate()
    {
        InitializeStatusEffects();
        Object.Tag = "enemy";
        spriteTransform = Child("Sprite");
        spriteRenderer = spriteTransform.Object.Add<SpriteRenderer>();
        paletteRenderer = spriteTransform.Object.Add<PaletteRenderer>();
        orvAnimator = spriteTransform.Object.Add<OrvAnimator>();
        circleCollider = Object.Add<CircleCollider2D>();
        hitEffectTransform = Child("HitEffect");
        originTransform = Child("Origin");
        headTransform = Child("Head");
        orvAnimator.onEnterFrame += OnAnimationEnterFrame;
        orvAnimator.onExitFrame += OnAnimationExitFrame;
        orvAnimator.onFinishedPlayingClip += OnAnimationFinished;
        instanceId = Object.InstanceId;
    }

    Transform Child(string name) => new SceneObject(name, Transform).Transform;
}
