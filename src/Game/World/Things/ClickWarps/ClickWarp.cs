namespace Emberway;

/// <summary>A door, a boat or a stairway at an outpost: a tap takes the waiting hero to the place behind it.</summary>
public sealed class ClickWarp : TappableThing
{
    public ClickWarpDef? curDef;

    /// <summary>Only the first tap counts.</summary>
    bool clicked;

    public void Init(ClickWarpNC component)
    {
        curDef = component.clickWarpDef;
        (dead, clicked) = (curDef is null, false);
        if (curDef is not null)
            SetUp(component, curDef.idleClip, curDef.onClickClip, curDef.afterClickClip, curDef.paletteSprite, curDef.paletteVariation, curDef.sortingLayer);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!clicked && Game.player.OrNone() is { IsResting: true } && Game.state == GameState.Playing && IsTapped())
            HandleClick();
        SortByHeight(curDef!.sortingLayerOffset);
    }

    void HandleClick()
    {
        clicked = true;
        AnswerTap();
        switch (curDef!.warpType)
        {
            case ClickWarpType.Fishing:
                SideModes.EnterNook(curDef.defId);
                break;
            case ClickWarpType.Dungeon:
                SideModes.EnterDungeon((DungeonId)curDef.defId);
                break;
            case ClickWarpType.Minigame:
                SideModes.EnterMinigame(curDef.defId);
                break;
        }
    }
}
