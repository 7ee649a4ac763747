namespace Emberway;

/// <summary>Offers a side mode beside the road. The sign only asks players who have found the entrance.</summary>
public sealed class GameModeChoiceSign : RoadSign
{
    GameModeChoiceNC currentNodeCmp = null!;

    protected override float StoppingDistance => currentNodeCmp.hasDiscovered ? Game.Def.areaSignDefs.signStoppingDistance : 0;

    public void Init(GameModeChoiceNC component)
    {
        currentNodeCmp = component;
        var def = GameModeChoiceSignDefs.GetDef(component.signType);
        SetUp(def is not null, def?.positionOffset ?? default, def?.normalPalette, def?.palleteVariation ?? 0, def?.activeClip);
    }

    /// <summary>Hidden from players who haven't found the entrance.</summary>
    public void Show(bool visible)
    {
        if (IsGone)
            return;
        Renderer_SpriteRenderer.Color = Color.White.WithAlpha(visible ? 1 : 0);
        if (!visible)
            Shadow_SpriteRenderer.Sprite = null;
    }

    protected override void Ask() => ScreenHUD.instance.OrNone()?.ShowGameModeChoiceSignUI(currentNodeCmp);
}
