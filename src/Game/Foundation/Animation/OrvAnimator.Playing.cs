namespace Emberway;

/// <summary>Selects the playing clip and advances it.</summary>
public sealed partial class OrvAnimator
{
    public void Play()
    {
        if (_isPlaying || clip is null)
            return;
        _time = 0;
        _isPlaying = true;
        _loopHoldTime = clip.loopEndDelay;
        SetFrame(0);
    }

    /// <summary>Returns false when there is no such clip; the current one then continues.</summary>
    public bool PlayAnimationName(string key, bool force = false, float speedMultiplier = 1, bool flipOnX = false, bool flipOnY = false) =>
        PlayAnimationName(key, out _, force, speedMultiplier, flipOnX, flipOnY);

    /// <summary>The playing clip restarts only when forced, but it takes the new flips and is no longer held.</summary>
    public bool PlayAnimationName(
        string key,
        out OrvAnimationClip? chosen,
        bool force = false,
        float speedMultiplier = 1,
        bool flipOnX = false,
        bool flipOnY = false,
        bool ignoreAlternate = false
    )
    {
        flipX = flipOnX;
        flipY = flipOnY;
        holdFrame = false;
        chosen = GetClip(key);
        if (chosen is null)
            return false;
        if (!ignoreAlternate)
            chosen = AlternateOf(chosen) ?? chosen;
        if (chosen == clip && !force)
            return true;
        Stop();
        speed = speedMultiplier;
        clip = chosen;
        _currentAnimationKey = key;
        _currentAnimationName = chosen.Name;
        Play();
        return true;
    }

    OrvAnimationClip? AlternateOf(OrvAnimationClip found)
    {
        if (found.alternateAnimationCheck?.Invoke() != true || found.alternateAnimation?.Invoke() is not { Length: > 0 } key)
            return null;
        return GetClip(key);
    }

    /// <summary>Plays a clip after the current one has ended. It must be in the table under its own name.</summary>
    public OrvAnimationClip? PlayQueuedAnimationName(string key)
    {
        if (GetClip(key) is { } found)
        {
            _queuedAnimation.Enqueue(found);
            return found;
        }
        Log.Error($"unable to PlayQueued {key} clip. It was not found in {Name} OrvAnimator");
        return null;
    }

    public void ClearQueued() => _queuedAnimation.Clear();

    void UpdateQueuedAnimation()
    {
        if (_queuedAnimation.TryDequeue(out var next))
            PlayAnimationName(next.Name);
    }

    public void Stop()
    {
        if (!_isPlaying)
            return;
        _isPlaying = false;
        holdFrame = false;
        OnExitFrame();
        _frameIndex = Stopped;
    }

    public void SyncTime(OrvAnimator other) => _time = other._time;

    public void AddAnimatorsToSyncWith(OrvAnimator[] animators) => syncedAnimators = [.. animators];

    /// <summary>A frame changes when more than its duration has passed; the remainder is dropped.</summary>
    public void Tick(float dt)
    {
        if (!HasFrames)
        {
            UpdateQueuedAnimation();
            return;
        }
        if (!_isPlaying || holdFrame)
            return;
        _time += speed * dt;
        var isLast = _frameIndex + 1 >= clip!.FrameLength;
        if (isLast)
            _loopHoldTime -= dt;
        if (_time <= clip.FrameNear(_frameIndex).time)
            return;
        _time = 0;
        if (isLast)
            EndClip(clip);
        else
            SetFrame(_frameIndex + 1);
    }

    void EndClip(OrvAnimationClip ended)
    {
        if (ended.loop)
        {
            Loop(ended.loopEndDelay);
        }
        else if (ended.holdLastFrame)
        {
            holdFrame = true;
        }
        else
        {
            Stop();
            UpdateQueuedAnimation();
        }
        onFinished?.Invoke();
        onFinishedPlayingClip?.Invoke(_currentAnimationName, _currentAnimationKey);
    }

    /// <summary>The first loop pauses for the whole delay, later ones for at least half of it.</summary>
    void Loop(float endDelay)
    {
        if (endDelay > 0)
        {
            if (_loopHoldTime > 0)
                return;
            _loopHoldTime = Rng.Range(0.5f * endDelay, endDelay);
        }
        SetFrame(0);
    }
}
