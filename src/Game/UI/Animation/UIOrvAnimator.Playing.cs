namespace Emberway;

/// <summary>Choosing what plays.</summary>
public sealed partial class UIOrvAnimator
{
    public void Play(bool forced = false)
    {
        if (_isPlaying && !forced || clip is not { atlas: not "" } || Game.LoadRes<SpriteSet>(clip.atlas) is not { } atlas)
            return;
        uiSprite ??= Object.Get<UISprite>();
        if (uiSprite is not null && uiSprite.Atlas != atlas)
        {
            // The old sprite's name may mean nothing in the new atlas.
            uiSprite.Sprite = "";
            uiSprite.Atlas = atlas;
        }
        _time = 0;
        _isPlaying = true;
        _loopHoldTime = clip.loopEndDelay;
        SetFrame(startFrameIndex);
    }

    public bool PlayAnimationName(string key, bool forcePlay = false, float speed = 1, bool flipOnX = false, bool flipOnY = false) =>
        PlayAnimationName(key, out _, forcePlay, speed, flipOnX, flipOnY);

    /// <summary>False when there is no such clip. The one that plays already isn't begun anew unless forced, but takes the flips.</summary>
    public bool PlayAnimationName(string key, out UIOrvAnimClip? found, bool forcePlay = false, float speed = 1, bool flipOnX = false, bool flipOnY = false)
    {
        (flipX, flipY) = (flipOnX, flipOnY);
        found = GetClip(key);
        if (found is null)
            return false;
        if (found == clip && !forcePlay)
            return true;
        Stop();
        this.speed = speed;
        clip = found;
        (_currentAnimationKey, _currentAnimationName) = (key, found.Name);
        Play();
        return true;
    }

    /// <summary>Shows itself, plays the clip once and hides again, unless something else is to happen at the end.</summary>
    public void PlayOneShotAnim(UIOrvAnimClip? shown, float speed = 1, Action? customOnFinished = null) => PlayAlone(shown, speed, customOnFinished ?? Disable);

    /// <summary>Shows itself and plays the clip, which runs in a circle if it is made so.</summary>
    public void PlayLoopAnim(UIOrvAnimClip? shown, float speed = 1) => PlayAlone(shown, speed, null);

    void PlayAlone(UIOrvAnimClip? shown, float speed, Action? finished)
    {
        if (shown is null)
            return;
        ClearClips();
        AddClip(shown.Name, shown);
        onFinished = finished;
        Enable();
        PlayAnimationName(shown.Name, true, speed);
        uiSprite?.MakePixelPerfect();
    }

    /// <summary>The clip that the template gives, or a row of them.</summary>
    public void PlayOnAwake()
    {
        if (clipSequence.Length == 0)
        {
            Play();
            return;
        }
        BeginSequenceClip(0);
        onFinished = PlayNextOfSequence;
    }

    void PlayNextOfSequence()
    {
        if (clipSequenceIndex < clipSequence.Length - 1)
            BeginSequenceClip(clipSequenceIndex + 1);
        else
            onFinished = null;
    }

    void BeginSequenceClip(int index)
    {
        Stop();
        clipSequenceIndex = index;
        clip = clipSequence[index];
        Play(true);
    }

    /// <summary>Plays it once the present clip has ended. It must stand in the table under its own name.</summary>
    public UIOrvAnimClip? PlayQueuedAnimationName(string name)
    {
        if (GetClip(name) is { } found)
        {
            _queuedAnimation.Enqueue(found);
            return found;
        }
        Log.Error($"unable to PlayQueued {name} clip. It was not found in {Name} UIOrvAnimator");
        return null;
    }

    public UIOrvAnimClip? UpdateQueuedAnimation() => _queuedAnimation.TryDequeue(out var next) && PlayAnimationName(next.Name, out var found) ? found : null;

    public void ClearQueued() => _queuedAnimation.Clear();

    /// <summary>The last frame stays.</summary>
    public void Stop()
    {
        if (!_isPlaying)
            return;
        _isPlaying = false;
        OnExitFrame();
        _frameIndex = Stopped;
    }

    /// <summary>Playing again begins at the start.</summary>
    public void Pause() => _isPlaying = false;
}
