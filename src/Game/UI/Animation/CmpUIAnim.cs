namespace Emberway;

/// <summary>
/// A short-lived animated picture over the whole interface: it stays with something, falls like a thrown coin, or follows an arc.
/// </summary>
public sealed partial class CmpUIAnim : OrvCmp
{
    public const string CMP_NAME = "CmpUIAnim";

    static readonly List<CmpUIAnim> currentAnims = [];

    UISprite Renderer_UISprite = null!;
    UIOrvAnimator Renderer_UIOrvAnimator = null!;
    Transform? followTransform;
    Vector2 followOffset;
    FlyingUIThing? flyingUIThing;
    bool useFlyingUIThing;
    BezierPathFollow? bezierPathFollow;

    public UISprite Sprite => Renderer_UISprite;

    public UIOrvAnimator Animator => Renderer_UIOrvAnimator;

    /// <summary>None without a clip.</summary>
    /// <param name="position">In the interface's world.</param>
    /// <param name="followTransform">It keeps the offset that it has to this one now.</param>
    /// <param name="playLoop">Without it, it is gone when the clip ends.</param>
    public static CmpUIAnim? Spawn(Transform parent, Vector3 position, UIOrvAnimClip? clip, int order, float speed = 1, float scale = 1, Transform? followTransform = null, bool playLoop = false)
    {
        if (clip is null || UIComponents.ObjFromTemplate<CmpUIAnim>(CMP_NAME, parent) is not { } anim)
            return null;
        anim.Begin(position, order, scale, followTransform);
        if (playLoop)
            anim.PlayLoopAnim(clip, speed);
        else
            anim.PlayOneShotAnim(clip, speed);
        currentAnims.Add(anim);
        return anim;
    }

    void Begin(Vector3 position, int order, float scale, Transform? follow)
    {
        bezierPathFollow = null;
        useFlyingUIThing = Animator.reverse = false;
        (Sprite.Depth, Sprite.Color) = (order, Color.White);
        followTransform = follow;
        followOffset = follow is null ? default : position.Vec2() - follow.Position.Vec2();
        transform.LocalScale = new Vector3(scale, scale, 1);
        transform.Position = position;
    }

    public void PlayLoopAnim(UIOrvAnimClip clip, float speed = 1) => Animator.PlayLoopAnim(clip, speed);

    public void PlayOneShotAnim(UIOrvAnimClip clip, float speed = 1) => Animator.PlayOneShotAnim(clip, speed, Destroy);

    public void MakeFlying(FlyingUIThingData flyingData, Action? onDeath)
    {
        useFlyingUIThing = true;
        flyingUIThing ??= new FlyingUIThing(transform);
        flyingUIThing.Init(flyingData, onDeath);
    }

    public void FollowBezierPath(BezierPathFollow path) => bezierPathFollow = path;

    public override void Destroy()
    {
        base.Destroy();
        currentAnims.Remove(this);
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <summary>Moves all of them. One that arrives leaves the list, and may send out others.</summary>
    public static void Tick(float dt)
    {
        for (var i = 0; i < currentAnims.Count;)
        {
            var anim = currentAnims[i];
            anim.Move(dt);
            if (i < currentAnims.Count && currentAnims[i] == anim)
                i++;
        }
    }

    void Move(float dt)
    {
        if (followTransform.Exists())
            transform.Position = new Vector3(followTransform.Position.Vec2() + followOffset, 0);
        else if (useFlyingUIThing)
            flyingUIThing!.Tick(dt);
        else
            bezierPathFollow?.FollowBezierPath(dt);
    }

    internal static void ForgetAll() => currentAnims.Clear();
}
