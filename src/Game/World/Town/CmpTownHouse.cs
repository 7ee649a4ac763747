namespace Emberway;

/// <summary>A house in the town, with a light and a fire while its resident is at home.</summary>
public sealed class CmpTownHouse : OrvCmp
{
    const string CMP_NAME = "CmpTownHouse";

    UISprite House_UISprite = null!;
    UIOrvAnimator House_UIOrvAnimator = null!;
    OrvButton Door_OrvButton = null!;
    OrvLabel Name_OrvLabel = null!;
    UISprite Plate_UISprite = null!;
    OrvButton Plate_OrvButton = null!;
    Transform NewIcon_T = null!;

    VellTownNodeDef node = null!;

    public static CmpTownHouse Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpTownHouse>(CMP_NAME, parent)!;

    public void SetContent(VellTownNodeDef house, Action<VellTownNodeDef> visit)
    {
        node = house;
        transform.LocalPosition = new Vector3(house.position - UI.cachedSize / 2, 0);
        // Houses that are lower on the screen are drawn in front.
        House_UISprite.Depth = (int)(UI.cachedSize.Y - house.position.Y) / 4;
        Door_OrvButton.Subscribe(() => visit(house));
        // It hangs before the house in the next row.
        Plate_OrvButton.Subscribe(() => visit(house));
        Refresh();
    }

    public void Refresh()
    {
        var home = PlayerManager.npcStateData.NPCIsInState(node.resident, NPCStateType.InTown);
        if (home)
            House_UIOrvAnimator.PlayLoopAnim(node.idleClip);
        else
        {
            House_UIOrvAnimator.Stop();
            House_UISprite.Sprite = $"house_{node.id}_away";
        }
        Name_OrvLabel.label.Text = Game.Def.charDefs.GetChar(node.resident)?.Name ?? "";
        Name_OrvLabel.Color = home ? UILabelColorType.White : UILabelColorType.Gray;
        Plate_UISprite.SetSize((int)Name_OrvLabel.label.PrintedSize.X + 8, Plate_UISprite.Height);
        NewIcon_T.SetActive(PlayerManager.npcStateData.IsNPCNew(node.resident));
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
