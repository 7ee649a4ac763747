namespace Emberway;

public static partial class PlayerManager
{
    static int _gold;
    static int _gems;

    /// <summary>Whoever shows a balance redraws it.</summary>
    public static event Action? OnCurrencyChange;

    public static int Gold => _gold;

    public static int Gems => _gems;

    /// <summary>A better purse holds more.</summary>
    public static long GetMaxGoldAmount() =>
        Math.Max(
            DefManager.globalPlayerDataFile.maxGold,
            keyItems.BestItemInCategory(KeyItemCategory.Wallet) is { } purse ? DefManager.GetWalletDef(purse.keyItemId)?.goldLimit ?? 0 : 0
        );

    public static bool IsGoldMaxed() => _gold >= GetMaxGoldAmount();

    public static bool AddingAmountWillExceedWallet(long amount) => _gold + amount > GetMaxGoldAmount();

    public static void ModifyGold(int amount, bool allowGoldOverCap)
    {
        var max = GetMaxGoldAmount();
        if (amount > 0 && !allowGoldOverCap && (long)_gold + amount > max)
            amount = (int)Math.Max(0, max - _gold);
        _gold = Add(_gold, amount);
        if (Game.currentStats is { } run)
            run.goldEarned = Add(run.goldEarned, amount);
        RefreshCurrencyUI();
    }

    public static void ModifyGems(int amount)
    {
        _gems = Add(_gems, amount);
        if (Game.currentStats is { } run)
            run.gemsEarned = Add(run.gemsEarned, amount);
        if (amount > 0)
            OrvMetrics.tapsAndSinks.totalGemsCollected.Add(amount);
        RefreshCurrencyUI();
    }

    public static void ModifyCurrency(int amount, CurrencyType type)
    {
        if (type == CurrencyType.Gem)
            ModifyGems(amount);
        else if (type == CurrencyType.Gold)
            ModifyGold(amount, false);
    }

    public static void SetGoldFromServer(int gold, bool playSound) => SetGoldAndGemsFromServer(gold, _gems, playSound);

    public static void SetGemsFromServer(int gems, bool playSound) => SetGoldAndGemsFromServer(_gold, gems, playSound);

    /// <summary>Sounds like what was spent; gems drown out gold.</summary>
    public static void SetGoldAndGemsFromServer(int gold, int gems, bool playSound)
    {
        if (playSound && gems < _gems)
            Audio.PlaySound(SoundFXType.UiSpendGems);
        else if (playSound && gold < _gold)
            Audio.PlaySound(SoundFXType.UiSpendGold);
        _gold = gold;
        _gems = gems;
        RefreshCurrencyUI();
    }

    public static bool CanAfford(CurrencyType currency, long cost) =>
        currency switch
        {
            CurrencyType.Gold => Gold >= cost,
            CurrencyType.Gem => Gems >= cost,
            _ => true,
        };

    /// <summary>Takes the price of something, if the player has that much. Whoever asks gives the thing and saves.</summary>
    public static bool TryPay(CurrencyType currency, long cost)
    {
        if (cost < 0 || cost > (currency == CurrencyType.Gem ? Gems : Gold))
            return false;
        ModifyCurrency(-(int)cost, currency);
        return true;
    }

    public static void RefreshCurrencyUI()
    {
        SaveSoon();
        OnCurrencyChange?.Invoke();
    }

    static int Add(int balance, int amount) => (int)Math.Clamp((long)balance + amount, int.MinValue, int.MaxValue);

    // What the hub sells for the price in the definitions. Each purchase is checked, paid, handed over and saved in one go; whoever shows it
    // comes after that.

    /// <summary>None when the piece is owned already, above the class's level or too dear.</summary>
    public static GearInstance? BuyGear(GearDef def)
    {
        if (!def.enabled || GetGearById(def.id) is not null || PlayerLevel < def.requiredLevel || !TryPay(CurrencyType.Gold, def.goldCost))
            return null;
        var bought = DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel);
        bought.createdAtUnixTime = ServerManager.CurrentUnixTime;
        AddGearInstance(bought);
        var sinks = OrvMetrics.tapsAndSinks;
        var sink = def.type switch
        {
            GearType.Weapon => sinks.goldSinkWeapon,
            GearType.Armor => sinks.goldSinkArmor,
            GearType.Helmet => sinks.goldSinkHeadgear,
            _ => sinks.goldSinkAccessory,
        };
        sink.Add(def.goldCost);
        SavePlayerData(false);
        return bought;
    }

    /// <summary>Raises an ability of the current class by a level. False when it is at its top or too dear.</summary>
    public static bool UpgradeAbility(AbilityInst ability)
    {
        var price = ability.UpgradeCost;
        if (ability.MaxLevel || !TryPay(CurrencyType.Gold, price))
            return false;
        (ability.level, ability.xp) = (ability.level + 1, 0);
        OrvMetrics.tapsAndSinks.goldSinkAbilityUpgrade.Add(price);
        playerAchievements.ModProgress(Achieve.NowYoureLearning, 1);
        SavePlayerData(false);
        return true;
    }

    public static int RandomRelicsCost => DefManager.iapShopData.randomRelicCount * DefManager.iapShopData.randomRelicGemCost;

    /// <summary>Whether some relic in the draw can still give the class anything.</summary>
    public static bool CanBuyRandomRelics => RelicDraw().Count > 0;

    /// <summary>The relics in the order in which their chests open, each with whether it was new. Empty when nothing was bought.</summary>
    public static List<(Relic Relic, bool WasNew)> BuyRandomRelics()
    {
        var found = new List<(Relic, bool)>();
        if (CurrentClassInst is not { } current || !CanBuyRandomRelics || !TryPay(CurrencyType.Gem, RandomRelicsCost))
            return found;
        OrvMetrics.tapsAndSinks.gemSinkRelicChest.Add(RandomRelicsCost);
        for (var left = DefManager.iapShopData.randomRelicCount; left > 0 && RelicDraw() is { Count: > 0 } draw; left--)
        {
            var relic = DefManager.GetRelicDef(draw[Utils.Array.Weights([.. draw.Select(entry => entry.itemWeight)])].specificId)!;
            var isNew = current.IsNewRelic(relic.id);
            current.AddRelicInst(
                new RelicInst
                {
                    defId = relic.id,
                    level = 1,
                    isNew = isNew,
                },
                false
            );
            found.Add((relic, isNew));
        }
        SavePlayerData(false);
        return found;
    }

    /// <summary>Relics that can't grow any more have left the draw.</summary>
    static List<Item> RelicDraw() =>
        Game.lootTableData.GetTableOfName("PurchaseRandomRelic")
            ?.items.FindAll(entry =>
                entry is { specificType: LootItemSpecificType.Relic, itemWeight: > 0 }
                && DefManager.GetRelicDef(entry.specificId) is { } relic
                && !(CurrentClassInst?.GetRelicInstance(relic.id)?.level >= relic.maxLevel)
            )
        ?? [];

    /// <summary>A stamp further ahead than this comes from a clock that was wrong.</summary>
    const int ToleratedSecondsAhead = 100;

    public static event Action? OnEnergyChange;

    public static int MaxEnergy => DefManager.mapModeFile.maxPlayerEnergy + Data.additionalMaxEnergy;

    public static float EnergyRatio => (float)Energy / MaxEnergy;

    static int RegenTime => Math.Max(1, DefManager.mapModeFile.energyRegenTime);

    static int SecondsSinceStamp => (int)Math.Clamp((long)ServerManager.CurrentUnixTime - Data.energyUnixStamp, int.MinValue, int.MaxValue);

    /// <summary>Reading it applies what has grown back since the last time.</summary>
    public static int Energy
    {
        get
        {
            var data = Data;
            var elapsed = SecondsSinceStamp;
            if (data.energyUnixStamp < 0 || elapsed < -ToleratedSecondsAhead)
                data.energyUnixStamp = ServerManager.CurrentUnixTime;
            var grown = Math.Max(0, elapsed / RegenTime);
            if (grown >= 1 && data.energy < MaxEnergy)
            {
                KeepProgressToNextPoint();
                data.energy = (int)Math.Clamp((long)data.energy + grown, 0, MaxEnergy);
                SavePlayerData(false);
                OnEnergyChange?.Invoke();
            }
            return Math.Min(data.energy, MaxEnergy) + data.overCapEnergy;
        }
    }

    public static TimeSpan GetNextEnergyTime(out float progress)
    {
        var into = SecondsSinceStamp % RegenTime;
        progress = Math.Clamp((float)into / RegenTime, 0, 1);
        return TimeSpan.FromSeconds(RegenTime - into);
    }

    public static int SecondsUntilFullEnergy => (int)GetNextEnergyTime(out _).TotalSeconds + RegenTime * Math.Max(0, MaxEnergy - Energy - 1);

    /// <summary>Energy over the maximum is spent first, and doesn't stop the rest from growing back.</summary>
    public static void ModifyEnergy(int amount, bool canGoOverCap)
    {
        var data = Data;
        var before = Energy;
        if (amount < 0 && data.overCapEnergy >= 1)
        {
            data.overCapEnergy += amount;
            if (data.overCapEnergy >= 0)
            {
                SavePlayerData(false);
                return;
            }
            amount = data.overCapEnergy;
            data.overCapEnergy = 0;
        }
        var now = Energy;
        var stored = (long)now - data.overCapEnergy + amount;
        if (amount >= 1 && canGoOverCap && (long)now + amount >= MaxEnergy)
        {
            data.overCapEnergy = (int)Math.Min((long)now + amount - MaxEnergy, int.MaxValue - MaxEnergy);
            stored = MaxEnergy;
        }
        data.energy = (int)Math.Clamp(stored, 0, MaxEnergy);
        if (now < MaxEnergy)
            KeepProgressToNextPoint();
        else
            data.energyUnixStamp = ServerManager.CurrentUnixTime;
        if (Energy != before)
            OnEnergyChange?.Invoke();
        SavePlayerData(false);
    }

    /// <summary>For good. The larger store is filled, unless the player holds more than it anyway.</summary>
    public static void RaiseMaxEnergy(int amount)
    {
        Data.additionalMaxEnergy += amount;
        if (Data.overCapEnergy < 1)
            ModifyEnergy(MaxEnergy, false);
    }

    static void KeepProgressToNextPoint() => Data.energyUnixStamp = ServerManager.CurrentUnixTime + (int)GetNextEnergyTime(out _).TotalSeconds - RegenTime;
}
