namespace Emberway;

/// <summary>Shows what can be played beside the road. It only asks those who have found the way in.</summary>
public sealed class GameModeChoiceSign : RoadSign
{
    GameModeChoiceNC currentNodeCmp = null!;

    protected override float StoppingDistance => currentNodeCmp.hasDiscovered ? Game.Def.areaSignDefs.signStoppingDistance : 0;

    public void Init(GameModeChoiceNC component)
    {
        currentNodeCmp = component;
        var known = GameModeChoiceSignDefs.defs.TryGetValue(component.signType, out var def);
        SetUp(known, def?.positionOffset ?? default, def?.normalPalette, def?.palleteVariation ?? 0, def?.activeClip);
    }

    /// <summary>Who hasn't found the way in sees nothing of it.</summary>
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
