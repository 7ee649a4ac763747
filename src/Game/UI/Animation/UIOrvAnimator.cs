namespace Emberway;

/// <summary>
/// Plays clips on the sprite of the same object. A frame can move and mirror the object and play a sound, so the object's own position and size are
/// controlled by the clip: put it below the object that you move. All animators are ticked by the controller in one loop.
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

    /// <summary>Clips that <see cref="PlayOnAwake"/> plays one after another.</summary>
    public UIOrvAnimClip[] clipSequence = [];
    public int clipSequenceIndex;

    public SDictionaryStringUIOrvAnimClip clips = [];
    public bool playOnAwake;
    public float speed = 1;
    public bool flipX;
    public bool flipY;

    /// <summary>Plays from the last frame to the first.</summary>
    public bool reverse;

    /// <summary>The widget takes the size of each frame.</summary>
    public bool makePixelPerfect;

    public Action<UIOrvAnimClip, UIOrvAnimFrame, int>? onEnterFrame;
    public Action<UIOrvAnimClip, UIOrvAnimFrame, int>? onExitFrame;

    /// <summary>Called at the end of each pass.</summary>
    public Action? onFinished;

    /// <summary>Raised at the end of each pass, with the clip's name and key.</summary>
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

    /// <summary>For tools: plays the current clip, which becomes the only one in the table.</summary>
    public void PlayFromEditor()
    {
        if (clip is not { } shown)
            return;
        clips.Clear();
        clips.Add(shown.Name, shown);
        clip = null;
        PlayAnimationName(shown.Name);
    }

    public static void UpdateActiveAnimators(float dt) => activeAnimators.Tick(dt);

    [StaticReset]
    internal static void ResetStatics() => activeAnimators.Clear();
}
