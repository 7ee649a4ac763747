/*
 * Sets up a signpost from its node's sign type and leaves stopping the hero to RoadSign, which
 * calls Ask in the end; that opens the area choice for the node.
 */
namespace Emberway;

/// <summary>A signpost at a fork, which asks the player where to go.</summary>
public sealed class AreaSign : RoadSign
{
    SplitAreaChoiceNC currentNodeCmp = null!;

    protected override float StoppingDistance => Game.Def.areaSignDefs.signStoppingDistance;

    public void Init(SplitAreaChoiceNC component)
    {
        currentNodeCmp = component;
        var def = AreaSignDefs.GetDef(component.areaSignType);
        // With no definition, known is false and RoadSign marks the sign as gone.
        SetUp(def is not null, def?.positionOffset ?? default, def?.normalPalette, def?.palleteVariation ?? 0, def?.activeClip);
    }

    protected override void Ask() => ShowAreaSelectUI();

    public void ShowAreaSelectUI() => ScreenHUD.instance.OrNone()?.ShowAreaSignUI(currentNodeCmp);
}
