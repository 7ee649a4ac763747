namespace Emberway;

/// <summary>A bonus chest is taken: its gold at once, and what else lies in it by the player's choice. The run waits meanwhile.</summary>
public sealed partial class CmpCollectable
{
    const int CoinsToShow = 10;

    void CollectMysteryChest(MysteryChestInst chest)
    {
        if (chest.guaranteedGold > 0)
            TakeGold(chest);
        var pause = Game.Pause(CMP_NAME);
        UI.ShowMysteryChestPopup(chest, () =>
        {
            pause.Dispose();
            if (chest.chestType == MysteryChestType.Mystery && Game.player.Exists())
                Game.player.SetMysteryChestTimer();
        });
    }

    /// <summary>The gateway has paid it when it answers.</summary>
    void TakeGold(MysteryChestInst chest) =>
        ServerManager.SendRequest(new OpenMysteryChestRequest { function = "BattleService.OpenMysteryChest", id = chest.id }, json =>
        {
            if (!ServerManager.GetResponseOfType(json, out OpenMysteryChestResponse reply) || !reply.success)
                return;
            PlayerManager.SetGoldFromServer((int)reply.newGoldBalance, true);
            for (var i = 0; i < CoinsToShow; i++)
                Game.DelayedFunction(() => Fly(CurrencyType.Gold, SoundFXType.BattleCoinCollect), i * Game.Def.uiSettings.currencyCollectSpawnDelay);
        });

    void Fly(CurrencyType currency, SoundFXType sound)
    {
        CmpUIAnim.MakeCurrencyCollectBurst(currency, IconPlace.Vec2());
        Audio.PlaySound(sound);
    }
}
