namespace Emberway.Tests.Items;

/// <summary>The prices of owned things, and what merchants pay for them.</summary>
public sealed class PriceTests : Profile.ProfileTest
{
    public PriceTests()
    {
        DefManager._gearDefs[5].goldCost = 100;
        DefManager._gearValues = new GlobalGearValues();
        DefManager.itemDefDataFile = new ItemDefDataFile { gemCostToGoldCostRatio = 40.5f };
        Start();
    }

    static void EnterShop() => ScreenShop.content = new MerchantContent { merchantDef = new MerchantShopDef() };

    [Theory]
    [InlineData(1, Rarity.Legendary, 100, 100, 2, 20)]
    [InlineData(5, Rarity.Basic, 0, 160, 4, 32)]
    [InlineData(5, Rarity.Rare, 50, 289, 6, 57)]
    public void Gear_prices_grow_with_level_rarity_and_roll(int level, Rarity rarity, int roll, int buy, int gems, int sell)
    {
        var gear = new GearInstance
        {
            gearDefId = 5,
            level = level,
            rarity = rarity,
            randomRoll = roll,
        };

        Assert.Equal((buy, gems, sell, -1), (gear.GetMerchantBuyCost(), gear.GetMerchantGemBuyCost(), gear.GetGoldSellCost(), gear.GetMerchantSellCost()));
        EnterShop();
        Assert.Equal(sell, gear.GetMerchantSellCost());
    }

    [Theory]
    [InlineData(CurrencyType.Gold, 50, 10)]
    [InlineData(CurrencyType.Gold, 0, 1)]
    [InlineData(CurrencyType.Gem, 3, 24)]
    public void Merchants_buy_items_for_gold_whatever_their_currency(CurrencyType currency, int cost, int sell)
    {
        DefManager._itemDefs[1].currencyType = currency;
        DefManager._itemDefs[1].cost = cost;

        Assert.Equal(sell, new ItemInst { itemDefId = 1 }.GetMerchantSellCost());
    }

    [Theory]
    [InlineData(1, 3600, 36)]
    [InlineData(5, 6000, 60)]
    [InlineData(10, 7200, 72)]
    public void The_unlock_time_and_gem_price_of_a_chest_follow_its_level(int level, int seconds, int gems)
    {
        DefManager._chestDataFile = new ChestsDataFile
        {
            gemCostPerSecond = 0.01f,
            chestDefs =
            [
                new()
                {
                    baseTimeSeconds = 3600,
                    growthTimeSeconds = 600,
                    maxTime = 7200,
                },
            ],
        };
        DefManager._chestDataFile.Initialize();
        var chest = new ChestInst { level = level };
        Assert.Equal(
            (ChestState.Locked, seconds, gems, ""),
            (chest.CurrentState, chest.UnlockTimeSeconds, chest.OpenImmediatelyGemCost, chest.GetCountdownTimeLeft())
        );

        chest.openedAfterUnixTime = ServerManager.CurrentUnixTime + 200;
        Assert.Equal((ChestState.Unlocking, 2), (chest.CurrentState, chest.SpeedUpUnlockingGemCost));
        now = now.AddSeconds(200);
        Assert.Equal(ChestState.Unlocking, chest.CurrentState);
        now = now.AddSeconds(1);
        Assert.Equal((ChestState.Unlocked, 1, gems), (chest.CurrentState, chest.SpeedUpUnlockingGemCost, chest.OpenImmediatelyGemCost));
    }

    [Fact]
    public void Upgrade_prices_grow_unless_a_level_has_its_own_price()
    {
        var upgrade = new UpgradeDef
        {
            currency = CurrencyType.Gold,
            baseCost = 100,
            growthCost = 50,
            specificUpgradeLvls =
            [
                new() { level = 2, overrideCost = 9 },
                new()
                {
                    level = 3,
                    overrideTheCost = true,
                    overrideCurrency = CurrencyType.Gem,
                    overrideCost = 5,
                },
            ],
        };
        upgrade.Init();

        (CurrencyType, int)[] prices = [.. Enumerable.Range(1, 4).Select(Price)];

        Assert.Equal([(CurrencyType.Gold, 100), (CurrencyType.Gold, 150), (CurrencyType.Gem, 5), (CurrencyType.Gold, 250)], prices);
        PlayerManager.ModifyGems(5 - PlayerManager.Gems);
        PlayerManager.ModifyGold(100 - PlayerManager.Gold, false);
        Assert.Equal([true, false, true, false], Enumerable.Range(1, 4).Select(upgrade.HasEnoughCurrency));

        (CurrencyType, int) Price(int level)
        {
            upgrade.GetCurrencyAndCost(level, out var currency, out var cost);
            return (currency, cost);
        }
    }

    [Theory]
    [InlineData(5, 1.5f, 1, "5 [00ff00](+1.5)[-]")]
    [InlineData(5, 2, 2, "7 [00ff00](+2)[-]")]
    [InlineData(5, 0.05f, 1, "5")]
    [InlineData(5, -1, 3, "3")]
    public void An_upgrade_shows_what_the_next_level_adds(float atFirst, float growth, int level, string text) =>
        Assert.Equal(text, new UpgradeDesc { baseVal = atFirst, growthVal = growth }.GetNewAmountString(level, out _));
}
