namespace Emberway;

/// <summary>Shows a frame and advances to the next one.</summary>
public sealed partial class UIOrvAnimator
{
    public void SetFrame(int frameIndex)
    {
        OnExitFrame();
        Reset(frameIndex);
        if (clip is { FrameLength: > 0 })
            onEnterFrame?.Invoke(clip, FrameNear(clip, _frameIndex), _frameIndex);
    }

    /// <summary>Shows a frame without any callback.</summary>
    public void Reset(int frameIndex)
    {
        if (clip is not { FrameLength: > 0 } || uiSprite is null)
            return;
        _frameIndex = frameIndex;
        var frame = FrameNear(clip, frameIndex);
        Transform.LocalPosition = new Vector3(frame.offset, 0);
        Transform.LocalScale = new Vector3(frame.flipX || flipX ? -1 : 1, frame.flipY || flipY ? -1 : 1, 1);
        uiSprite.Sprite = frame.spriteName;
        if (makePixelPerfect)
            uiSprite.MakePixelPerfect();
        Audio.PlaySound(frame.soundEffect);
    }

    static UIOrvAnimFrame FrameNear(UIOrvAnimClip clip, int index) => clip.frames[Math.Clamp(index, 0, clip.FrameLength - 1)];

    void OnExitFrame()
    {
        if (clip is not null && _frameIndex >= 0 && _frameIndex < clip.FrameLength)
            onExitFrame?.Invoke(clip, clip.frames[_frameIndex], _frameIndex);
    }

    /// <summary>Advances when more than the frame's time has passed; the time left over is dropped.</summary>
    public void Tick(float dt)
    {
        if (clip is not { FrameLength: > 0 })
        {
            UpdateQueuedAnimation();
            return;
        }
        if (!_isPlaying)
            return;
        _time += speed * dt;
        var next = _frameIndex + (reverse ? -1 : 1);
        var atEnd = reverse ? next < 0 : next >= clip.FrameLength;
        if (atEnd)
            _loopHoldTime -= dt;
        if (_time <= FrameNear(clip, _frameIndex).time)
            return;
        _time = 0;
        if (atEnd)
            EndPass(clip);
        else
            SetFrame(next);
    }

    void EndPass(UIOrvAnimClip ended)
    {
        if (ended.loop)
        {
            Loop(ended.loopEndDelay);
        }
        else
        {
            Stop();
            UpdateQueuedAnimation();
        }
        onFinished?.Invoke();
        onFinishedPlayingClip?.Invoke(_currentAnimationName, _currentAnimationKey);
    }

    /// <summary>Waits for the whole delay after the first pass, and for at least half of it after later ones.</summary>
    void Loop(float endDelay)
    {
        if (endDelay > 0 && _loopHoldTime > 0)
            return;
        SetFrame(startFrameIndex);
        if (endDelay > 0)
            _loopHoldTime = Rng.Range(0.5f * endDelay, endDelay);
    }
}
