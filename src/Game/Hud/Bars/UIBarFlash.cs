using Emberway.Utils;

namespace Emberway;

/// <summary>What a bar has lost stays behind it in pale for a moment and then slides away.</summary>
public sealed class UIBarFlash(UISprite barSprite, Curve curve, UILabel label)
{
    const float BAR_DECAY_TIME = 0.5f;

    float _animationTime;
    float _currentRatio;

    public void PlayGainAnimation() => PopText();

    public void PlayDrainAnimation() => PopText();

    public void PopText() => TweenRoutines.Pop(label.Transform);

    /// <param name="ratio">Of the bar before the loss.</param>
    public void StartDrainAnimation(float ratio)
    {
        (_animationTime, _currentRatio) = (BAR_DECAY_TIME, ratio);
        PlayDrainAnimation();
    }

    /// <param name="ratio">Of the bar now.</param>
    public void Tick(float dt, float ratio)
    {
        if (_animationTime > 0)
        {
            _animationTime = MathF.Max(_animationTime - dt, 0);
            UpdateBackHpBar(ratio);
        }
        else if (_currentRatio != ratio)
        {
            _currentRatio = ratio;
            UpdateBackHpBar(ratio);
        }
    }

    void UpdateBackHpBar(float ratio) =>
        barSprite.FillAmount = float.Lerp(_currentRatio, ratio, float.Clamp(curve.Evaluate(1 - _animationTime / BAR_DECAY_TIME), 0, 1));
}
