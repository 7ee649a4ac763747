/*
 * Shows one active effect as an icon, a name and a running time, in a row that is made from a
 * template and goes back to a pool. The owner calls Spawn, then SetContent, then Tick on its own
 * steps, and removes the row once it reports itself expired. A row without an effect counts as
 * expired and ignores taps.
 */
namespace Emberway;

/// <summary>An active effect on the hero with its remaining time. A tap asks the owner to explain it.</summary>
public sealed class CmpActiveEffect : OrvCmp
{
    public const string CMP_NAME = "CmpActiveEffect";

    const int LargestIcon = 16;

    OrvButton Bg_OrvButton = null!;
    UISprite Icon_UISprite = null!;
    UILabel Name_UILabel = null!;
    UILabel TimeLeftVal_UILabel = null!;
    IActiveEffect? _activeEffect;
    Action<IActiveEffect>? _showDescriptionCallback;

    public static CmpActiveEffect Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpActiveEffect>(CMP_NAME, parent)!;
        // Assigned rather than added, so a reused row keeps a single handler.
        row.Bg_OrvButton.clickCallback = row.BackgroundClicked;
        return row;
    }

    public void SetContent(IActiveEffect activeEffect, Action<IActiveEffect>? showDescriptionCallback)
    {
        (_activeEffect, _showDescriptionCallback) = (activeEffect, showDescriptionCallback);
        Icon_UISprite.Atlas = activeEffect.GetActiveEffectUIAtlas();
        Icon_UISprite.Sprite = activeEffect.GetActiveEffectIconName();
        // Comes after atlas and sprite, which give the natural size. The width alone decides on
        // shrinking: 24 by 12 becomes 16 by 16, while 12 by 20 stays.
        Icon_UISprite.MakePixelPerfect();
        if (Icon_UISprite.Width > LargestIcon)
            Icon_UISprite.SetSize(LargestIcon, LargestIcon);
        Name_UILabel.Text = activeEffect.GetActiveEffectName();
        // Fills in the time at once, without waiting for the owner's next tick.
        Tick(0);
    }

    public void Tick(float dt)
    {
        if (_activeEffect is not null)
            TimeLeftVal_UILabel.Text = _activeEffect.GetActiveEffectTimeLeft();
    }

    /// <summary>Returns true when the owner should remove the row.</summary>
    public bool IsActiveEffectExpired() => _activeEffect?.IsActiveEffectExpired() ?? true;

    void BackgroundClicked()
    {
        if (_activeEffect is not null)
            _showDescriptionCallback?.Invoke(_activeEffect);
    }

    public override void Destroy()
    {
        // Effect and callback are dropped before the row is pooled, so an idle row keeps neither
        // alive.
        base.Destroy();
        (_activeEffect, _showDescriptionCallback) = (null, null);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
