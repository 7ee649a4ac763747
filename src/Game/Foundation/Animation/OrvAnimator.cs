namespace Emberway;

/// <summary>
/// Plays clips frame by frame on the sprite renderer beside it. The controller ticks all animators in one pass; those that follow another one move
/// only with it.
/// </summary>
public sealed partial class OrvAnimator : Component
{
    const int Stopped = -1;

    static readonly ActiveAnimators<OrvAnimator> activeAnimators = new((animator, dt) => animator.Tick(dt));

    public OrvAnimationClip? clip;
    public SDictionaryStringOrvAnimationClip clips = [];
    public bool playOnAwake;
    public bool syncedWithOtherAnimator;
    public List<OrvAnimator> syncedAnimators = [];
    public float speed = 1;
    public bool flipX;
    public bool flipY;

    /// <summary>When set, frames take their sprites from this sheet by index.</summary>
    public SpriteSheet? spriteSheet;

    /// <summary>The animator stays on its last frame until the next clip is played.</summary>
    public bool holdFrame;
    public OrvAnimationFrame currentFrame;

    bool _isPlaying;
    int _frameIndex = Stopped;
    string _currentAnimationKey = "";
    string _currentAnimationName = "";
    float _time;
    float _loopHoldTime;
    SpriteRenderer? _spriteRenderer;
    readonly Queue<OrvAnimationClip> _queuedAnimation = new();
    Vector3 _worldPosition;
    bool onActiveList;

    public event Action<OrvAnimationClip, OrvAnimationFrame, int>? onEnterFrame;
    public event Action<OrvAnimationClip, OrvAnimationFrame, int>? onExitFrame;

    /// <summary>Called when the clip ends. Callers that play a clip set or clear what comes next.</summary>
    public Action? onFinished;

    /// <summary>Raised at the same time, with the clip's name and key.</summary>
    public event Action<string, string>? onFinishedPlayingClip;

    public bool IsPlaying => _isPlaying;

    public int FrameIndex => _frameIndex;

    public string CurrentAnimationKey => _currentAnimationKey;

    public string CurrentAnimation => _currentAnimationName;

    public float CurrentClipTotalTime => clip?.TotalTime ?? 0;

    bool HasFrames => clip is { FrameLength: > 0 };

    SpriteRenderer? SpriteRenderer => _spriteRenderer ??= Object.Get<SpriteRenderer>();

    protected override void OnCreate()
    {
        if (playOnAwake)
            Play();
    }

    protected override void OnEnable()
    {
        onActiveList = false;
        flipX = flipY = false;
        Reset(0);
        if (playOnAwake)
            Play();
        if (!syncedWithOtherAnimator)
            RegisterActiveAnimator();
    }

    public void RegisterActiveAnimator()
    {
        if (onActiveList)
            return;
        onActiveList = true;
        activeAnimators.Add(this);
    }

    public static void UpdateActiveAnimators(float dt) => activeAnimators.Tick(dt);

    [StaticReset]
    internal static void ResetStatics() => activeAnimators.Clear();
}
