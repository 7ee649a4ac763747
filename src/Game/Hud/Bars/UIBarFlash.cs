using Emberway.Utils;

namespace Emberway;

/// <summary>What a bar has lost stays behind it in pale for a moment and then slides away; gains and losses flash on the bar and its icon.</summary>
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

    /// <summary>What flashes over a bar or an icon, and how.</summary>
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
        _barSprite.FillAmount = float.Lerp(_currentRatio, ratio, float.Clamp(_curve.Evaluate(1 - _animationTime / BAR_DECAY_TIME), 0, 1));
}
