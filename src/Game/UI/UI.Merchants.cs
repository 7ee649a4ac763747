namespace Emberway;

public static partial class UI
{
    /// <summary>Asks the server for the merchant's stock and opens his shop with it.</summary>
    /// <param name="transition">The picture is covered meanwhile, from the finger on.</param>
    /// <param name="callback">Called in any case: the merchant can be touched again.</param>
    public static void ShowMerchant(int defId, bool transition, Action? callback = null) =>
        ServerManager.SendRequest(new OpenMerchantRequest { function = "MerchantService.OpenMerchantRequest", merchantId = defId, playerLevel = PlayerManager.PlayerLevel }, reply =>
        {
            if (ServerManager.GetResponseOfType<SyncMerchantResponse>(reply, out var stock) && stock.success)
                OpenMerchant(stock, transition);
            callback?.Invoke();
        }, _ => callback?.Invoke());

    static void OpenMerchant(SyncMerchantResponse stock, bool transition)
    {
        ScreenShop.content = new MerchantContent { merchantDef = DefManager.GetMerchDef(stock.merchantData.merchantId), merchantResponse = stock, syncTime = (float)Clock.RealTime };
        if (transition)
            CmpTransition.Spawn(0, new Vector3(MousePosWorld, 0), () => ShowScreen(UISubType.ScreenShop), () => IsScreenActive(UISubType.ScreenShop));
        else
            ShowScreen(UISubType.ScreenShop);
    }
}
