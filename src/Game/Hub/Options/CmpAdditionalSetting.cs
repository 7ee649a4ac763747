using Emberway.Utils;

namespace Emberway;

/// <summary>A setting with a switch.</summary>
public sealed class CmpAdditionalSetting : OrvCmp
{
    public const string CMP_NAME = "CmpAdditionalSetting";

    const float FadeTime = 0.1f;
    const float PopTime = 0.2f;
    const float Growth = 0.025f;

    UILabel SettingName_UILabel = null!;
    OrvButton ToggleSettingButton_BG_OrvButton = null!;
    UISprite ToggleSettingButton_On_UISprite = null!;
    string _textToken = "";
    bool _enabled;
    bool canPress = true;
    Routine? cr;
    Action<bool>? _onChange;

    public static CmpAdditionalSetting Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpAdditionalSetting>(CMP_NAME, parent)!;
        // The switch plays its own sound.
        row.ToggleSettingButton_BG_OrvButton.clickCallback = row.ToggleSetting;
        return row;
    }

    public void SetContent(string textToken, Action<bool>? callback, bool enabled)
    {
        (_textToken, _onChange, _enabled) = (textToken, callback, enabled);
        RefreshText();
        RefreshContent();
    }

    public void RefreshText() => SettingName_UILabel.Text = Game.TEXT(_textToken);

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        RefreshText();
    }

    /// <summary>A tap during the animation would leave the switch in the wrong position.</summary>
    public void ToggleSetting()
    {
        if (!canPress)
            return;
        _enabled = !_enabled;
        _onChange?.Invoke(_enabled);
        RefreshContent();
    }

    public void RefreshContent()
    {
        if (!canPress)
            return;
        Game.StopCR(ref cr);
        cr = Game.StartCR(ToggleSettingVisual(_enabled));
    }

    IEnumerator ToggleSettingVisual(bool enabled)
    {
        canPress = false;
        TweenRoutines.Pop(transform, PopTime, Growth);
        if (enabled)
            Audio.PlaySound(SoundFXType.UiClickPositive);
        yield return TweenRoutines.Fade(ToggleSettingButton_On_UISprite, enabled ? 0 : 1, enabled ? 1 : 0, FadeTime);
        canPress = true;
    }

    public override void Destroy()
    {
        base.Destroy();
        Game.StopCR(ref cr);
        (canPress, _onChange) = (true, null);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
