using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Shop;

public sealed class PriceColourTests : PopupTest
{
    /// <summary>The label of each price, and how to open its view.</summary>
    static readonly Dictionary<string, (string Label, Action Open)> places = new()
    {
        ["unlocking chest"] = ("SpeedUpUnlockingButtonLabel", () => UI.ShowChestDetailsPopup(Chest(unlocking: true), true)),
        ["locked chest"] = ("OpenImmediatelyButtonLabel", () =>
        {
            Chest(unlocking: true);
            UI.ShowChestDetailsPopup(Chest(unlocking: false), true);
        }),
        ["random relic"] = ("RandomRelicCostLabel", UI.ShowRelicsPopup),
        ["missing gold"] = ("ConfirmLBL", () => UI.ShowNotEnoughGoldPopup("Test", 15_000)),
        ["boost"] = ("BoostBuyLabel", () =>
        {
            PlayerManager.ModifyDailyFreeBoosts(-1, false);
            var zone = Game.Def.AdventureMap.mapZoneDefs[0];
            UI.ShowLevelSelectPopup(zone.areas[0], zone.areas[0].def, zone, MapModeDifficulty.Normal);
        }),
        ["minigame"] = ("Refresh_LBL", () =>
        {
            PlayerManager.DiscoverMinigame(1, null);
            var data = PlayerManager.minigameData;
            (data.freePlayCharges, data.freePlayTimestampUnix) = (0, ServerManager.CurrentUnixTime + 1000);
            UI.ShowMiniEntrance(new UIMiniEntranceRequest { minigameDef = DefManager.GetMiniGameDef(1), minigameInst = data.GetInst(1) });
        }),
        ["dungeon"] = ("Refresh_LBL", () =>
        {
            PlayerManager.DiscoverDungeon(DungeonId.GoblinFortress, null);
            PlayerManager.dungeonData.freePlayTimestampUnix = ServerManager.CurrentUnixTime + 1000;
            UI.ShowMiniEntrance(
                new UIMiniEntranceRequest
                {
                    infoType = CmpGameInfo.Type.Dungeon,
                    dungeonDef = DefManager.GetDungeonDef(DungeonId.GoblinFortress),
                    dungeonInst = PlayerManager.dungeonData.GetInst((int)DungeonId.GoblinFortress),
                }
            );
        }),
    };

    static ChestInst Chest(bool unlocking)
    {
        var chest = new ChestInst
        {
            defId = 3,
            level = 1,
            openedAfterUnixTime = unlocking ? ServerManager.CurrentUnixTime + 3000 : -1,
        };
        PlayerManager.AddChestInstance(chest);
        return chest;
    }

    [Theory]
    [InlineData("unlocking chest")]
    [InlineData("locked chest")]
    [InlineData("random relic")]
    [InlineData("missing gold")]
    [InlineData("boost")]
    [InlineData("minigame")]
    [InlineData("dungeon")]
    public void A_price_in_gems_is_red_for_who_hasnt_enough(string place)
    {
        var (name, open) = places[place];
        OrvLabel? Price() => Scene.Roots.SelectMany(root => root.GetAllInChildren<OrvLabel>(false)).FirstOrDefault(label => label.Name == name);
        open();
        game.Until(() => Price() is not null);
        Assert.Equal(UILabelColorType.Red, Price()!.newStyle.color);
    }
}
