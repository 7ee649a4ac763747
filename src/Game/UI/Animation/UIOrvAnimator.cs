namespace Emberway;

/// <summary>
/// Plays clips on the sprite beside it. A frame may shift, mirror and sound, so the object's own place and size belong to the clip:
/// put it below the object that is moved. Nobody ticks it but the controller's one walk over all animators.
/// </summary>
public sealed partial class UIOrvAnimator : Component
{
    const int Stopped = -1;

    static readonly ActiveAnimators<UIOrvAnimator> activeAnimators = new((animator, dt) => animator.Tick(dt));

    readonly Queue<UIOrvAnimClip> _queuedAnimation = [];

    UISprite? uiSprite;
    bool onActiveList;
    bool _isPlaying;
    int _frameIndex = Stopped;
    string _currentAnimationKey = "";
    string _currentAnimationName = "";
    float _time;
    float _loopHoldTime;

    public UIOrvAnimClip? clip;

    /// <summary>Played one after another by <see cref="PlayOnAwake"/>.</summary>
    public UIOrvAnimClip[] clipSequence = [];
    public int clipSequenceIndex;

    public SDictionaryStringUIOrvAnimClip clips = [];
    public bool playOnAwake;
    public float speed = 1;
    public bool flipX;
    public bool flipY;

    /// <summary>From the last frame to the first.</summary>
    public bool reverse;

    /// <summary>Each frame brings its own size.</summary>
    public bool makePixelPerfect;

    public Action<UIOrvAnimClip, UIOrvAnimFrame, int>? onEnterFrame;
    public Action<UIOrvAnimClip, UIOrvAnimFrame, int>? onExitFrame;

    /// <summary>Called at the end of each pass.</summary>
    public Action? onFinished;

    /// <summary>The same moment, with the clip's name and key.</summary>
    public event Action<string, string>? onFinishedPlayingClip;

    public bool IsPlaying => _isPlaying;

    public int FrameIndex => _frameIndex;

    public string CurrentAnimationKey => _currentAnimationKey;

    public string CurrentAnimation => _currentAnimationName;

    public float CurrentClipTotalTime => clip?.TotalTime ?? 0;

    int startFrameIndex => reverse && clip is not null ? clip.FrameLength - 1 : 0;

    protected override void OnCreate()
    {
        uiSprite = Object.Get<UISprite>();
        if (playOnAwake)
            PlayOnAwake();
    }

    protected override void OnEnable()
    {
        onActiveList = flipX = flipY = false;
        Reset(startFrameIndex);
        if (playOnAwake)
            PlayOnAwake();
        RegisterActiveAnimator();
    }

    public void Enable() => Object.SetActive(true);

    public void Disable()
    {
        Object.SetActive(false);
        onFinished = null;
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
