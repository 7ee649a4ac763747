namespace Emberway;

/// <summary>Stands behind a stall beside the road. A tap opens the shop.</summary>
public sealed class Merchant : TappableThing
{
    MerchantDef? curDef;
    bool makingServerRequest;

    public void Init(MerchantNC component)
    {
        makingServerRequest = false;
        curDef = MerchantDefs.GetDef(component.merchantType);
        SetUp(component, curDef?.idleClip, null, null, curDef?.normalPalette, curDef?.palleteVariation ?? 0, WorldSortingLayers.Default);
        dead = curDef is null;
        if (curDef is null)
            return;
        Position += curDef.positionOffset;
        SortByHeight(curDef.sortOrderOffset);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (IsTapped())
            ShowMerchantScreen();
    }

    public void ShowMerchantScreen()
    {
        if (makingServerRequest || UI.IsScreenActive(UISubType.ScreenShop) || Game.player.leavingOutpost)
            return;
        makingServerRequest = true;
        UI.ShowMerchant((int)curDef!.type, true, () => makingServerRequest = false);
    }
}
