namespace Emberway;

/// <summary>Selects the clip that plays.</summary>
public sealed partial class UIOrvAnimator
{
    public void Play(bool forced = false)
    {
        if (_isPlaying && !forced || clip is not { atlas: not "" } || Game.LoadRes<SpriteSet>(clip.atlas) is not { } atlas)
            return;
        uiSprite ??= Object.Get<UISprite>();
        if (uiSprite is not null && uiSprite.Atlas != atlas)
        {
            // The old sprite's name may not exist in the new atlas.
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

    /// <summary>
    /// Returns false when there is no such clip. A clip that is already playing isn't restarted unless forced, but its flips are applied.
    /// </summary>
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

    /// <summary>Shows the object, plays the clip once and hides the object again, unless another end callback is given.</summary>
    public void PlayOneShotAnim(UIOrvAnimClip? shown, float speed = 1, Action? customOnFinished = null) => PlayAlone(shown, speed, customOnFinished ?? Disable);

    /// <summary>Shows the object and plays the clip, which repeats if it is a looping clip.</summary>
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

    /// <summary>Plays the template's clip, or its sequence of clips.</summary>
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

    /// <summary>Plays the clip once after the current one has ended. The clip must be in the table under its own name.</summary>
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

    /// <summary>The last frame stays visible.</summary>
    public void Stop()
    {
        if (!_isPlaying)
            return;
        _isPlaying = false;
        OnExitFrame();
        _frameIndex = Stopped;
    }

    /// <summary>Playing again restarts at the beginning.</summary>
    public void Pause() => _isPlaying = false;
}
