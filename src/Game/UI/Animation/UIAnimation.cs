namespace Emberway;

/// <summary>A playing animation: the numbered frames of an entry of <see cref="UIAnimations"/>, all with the same duration.</summary>
public sealed class UIAnimation
{
    readonly OrvUIAnim animComponent;
    UIAnimationDef _def;
    float _curProgress;
    int _currentIndex;
    int _previousFrame;
    float _startDelay;
    bool _paused;
    float _switchRate;

    /// <summary>Called on every step after the end, until another animation is played or the object is deactivated.</summary>
    public Action? onFinishCallback;

    public State state;

    public UIAnimation(UIAnimationDef def, OrvUIAnim animComponent)
    {
        (_def, this.animComponent) = (def, animComponent);
        Reset();
    }

    public bool IsSeen => state != State.Dead && animComponent.Exists() && animComponent.Object.ActiveInTree;

    public int FrameCount => _def.frameCount;

    public string CurrentFrame => _def.FrameName(_currentIndex);

    public bool NewFrame
    {
        get
        {
            var isNew = _currentIndex != _previousFrame;
            _previousFrame = _currentIndex;
            return isNew;
        }
    }

    public void Reset()
    {
        state = State.Active;
        _switchRate = _def.switchRate;
        _startDelay = _def.randomizeStartDelay ? Rng.Range(0.5f * _def.startDelay, _def.startDelay) : _def.startDelay;
        _curProgress = 0;
        _previousFrame = _currentIndex = _def.startIndex;
        animComponent.Wear(_def, CurrentFrame);
    }

    /// <summary>Switches to another animation; does nothing when there is no such entry.</summary>
    public void SetAnimation(UIAnimationType newAnimation)
    {
        if (!Game.Def.uiAnimations.animationDefs.TryGetValue(newAnimation, out var def))
            return;
        _def = def;
        Reset();
    }

    public void Tick(float deltaTime)
    {
        if (_paused)
            return;
        if (_startDelay > 0)
        {
            _startDelay -= deltaTime;
            return;
        }
        _curProgress += deltaTime;
        // The time left over counts towards the next frame; at most one frame is advanced each step.
        if (_curProgress >= _switchRate - 1e-5f)
        {
            _currentIndex++;
            _curProgress -= _switchRate;
        }
        if (_currentIndex < _def.frameCount)
            return;
        Finish();
        onFinishCallback?.Invoke();
    }

    void Finish()
    {
        switch (_def.finishType)
        {
            case UIAnimationDef.FinishType.Loop:
                Reset();
                break;
            case UIAnimationDef.FinishType.Hide:
                animComponent.SetSprite("");
                break;
            case UIAnimationDef.FinishType.Disable:
                animComponent.Object.SetActive(false);
                break;
            case UIAnimationDef.FinishType.QueuedAnimation when animComponent.HasQueuedAnimation:
                SetAnimation(animComponent.GetQueuedAnimationType());
                break;
        }
    }

    /// <summary>Shows the current frame if it has changed. After the end, the sprite stays as it is.</summary>
    public void Show()
    {
        if (_currentIndex < _def.frameCount && NewFrame)
            animComponent.SetSprite(CurrentFrame);
    }

    public void Pause(bool paused) => _paused = paused;

    public void SetFrame(int frame) => _currentIndex = Math.Max(0, Math.Min(frame, _def.frameCount - 1));

    public void SetSwitchRate(float sr) => _switchRate = sr;

    public enum State
    {
        Active = 0,
        Dead = 1,
    }
}
