using Emberway.Utils;

namespace Emberway;

public sealed partial class UIDetailsRefs
{
    OrvSprite? upgradeFlash;

    /// <summary>The number pops, and the bar flashes and throws paper along what is filled of it.</summary>
    public void UpgradedJuice()
    {
        if (upgradeFill is null)
            return;
        if (upgradeFlash is null)
            (upgradeFlash = new OrvSprite()).Init(upgradeFill);
        if (upgradeVal is not null)
            TweenRoutines.Pop(upgradeVal.Transform, 0.2f, 0.2f);
        upgradeFlash.Highlight(Game.Def.onShowHighlight);
        var (bar, filled) = (upgradeFill.GetWorldBounds(), upgradeFill.FillAmount);
        var edge = Bounds.FromMinMax(new(bar.Min.X, bar.Max.Y, 0), new(bar.Min.X + bar.Size.X * filled, bar.Max.Y, 0));
        UI.ShowFireworkLine(edge, (int)MathF.Ceiling(filled * 10) + 1, 0.1f, true, null);
    }
}
