namespace Emberway;

/// <summary>An area on the older map.</summary>
public sealed class CmpMapModeNode : OrvCmp
{
    public const string CMP_NAME = "CmpMapModeNode";

    OrvButton Frame_OrvButton = null!;
    UISprite Icon_UISprite = null!;
    UILabel NodeId_UILabel = null!;
    Action<CmpMapModeNode>? onClick;

    public MapZoneArea area = null!;
    public MapZoneDef zone = null!;

    public static CmpMapModeNode Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMapModeNode>(CMP_NAME, parent)!;

    public void SetContent(MapZoneDef shownZone, MapZoneArea shownArea, Action<CmpMapModeNode>? clicked)
    {
        (zone, area, onClick) = (shownZone, shownArea, clicked);
        Icon_UISprite.Sprite = area.Icon;
        NodeId_UILabel.Text = area.def?.Name ?? "NULL-DEF";
        Frame_OrvButton.clickCallback = ClickedNode;
    }

    public void ClickedNode() => onClick?.Invoke(this);

    public override void Destroy()
    {
        base.Destroy();
        onClick = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
