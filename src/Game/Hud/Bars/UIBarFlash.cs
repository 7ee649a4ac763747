using Emberway.Utils;

namespace Emberway;

/// <summary>
/// The effects of a changing bar: the lost part stays visible in a pale colour for a moment and then shrinks, and gains and losses flash on the bar
/// and its icon.
/// </summary>
public sealed class UIBarFlash
{
    const float BAR_DECAY_TIME = 0.5f;

    readonly UISprite _barSprite;
    readonly Curve _curve;
    readonly UILabel _label;
    readonly Layer _bar;
    readonly Layer _icon;

    float _animationTime;
    float _currentRatio;

    public UIBarFlash(UISprite barSprite, Curve curve, UILabel label, Layer bar, Layer icon)
    {
        (_barSprite, _curve, _label, _bar, _icon) = (barSprite, curve, label, bar, icon);
        bar.Prepare();
        icon.Prepare();
    }

    /// <summary>The animations that flash over a bar or its icon.</summary>
    public readonly record struct Layer(OrvUIAnim Player, UIAnimationType Gain, UIAnimationType Drain)
    {
        public void Prepare()
        {
            var player = Player;
            player.Object.SetActive(false);
            player.onAnimationFinished = () => player.Object.SetActive(false);
        }
    }

    public void PlayGainAnimation()
    {
        _bar.Player.PlayAnimation(_bar.Gain);
        _icon.Player.PlayAnimation(_icon.Gain);
        PopText();
    }

    public void PlayDrainAnimation()
    {
        _bar.Player.PlayAnimation(_bar.Drain);
        _icon.Player.PlayAnimation(_icon.Drain);
        PopText();
    }

    public void PopText() => TweenRoutines.Pop(_label.Transform);

    /// <param name="ratio">The filled part of the bar before the loss.</param>
    public void StartDrainAnimation(float ratio)
    {
        (_animationTime, _currentRatio) = (BAR_DECAY_TIME, ratio);
        PlayDrainAnimation();
    }

    /// <param name="ratio">The filled part of the bar now.</param>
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
        _barSprite.FillAmount = float.Lerp(_currentRatio, ratio, float.Clamp(_curve.Evaluate(1 - _animationTime / BAR_DECAY_TIME), 0, 1));
}
