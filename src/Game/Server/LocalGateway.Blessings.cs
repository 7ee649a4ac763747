/*
 * Activates a blessing for a free use, for its own price or for the price of a shop offer. The
 * outer Bless checks the request and settles the payment, and the inner one sets the times, saves
 * and refreshes. The response reads balances and active blessings afterwards, so it is up to date
 * after a refusal too.
 */
namespace Emberway;

/// <summary>Blessings, from the alchemist and from the shop.</summary>
public sealed partial class LocalGateway
{
    static BlessingActivateResponse Bless(BlessingActivateRequest request)
    {
        // The order matters: payment comes after the checks, and the inner Bless always returns
        // true, so nothing is paid for a refused activation.
        var success =
            DefManager.GetBlessingByDefId(request.blessingId) is { IsLocked: false } def
            && (request.freeUse ? BlessingInst.HasFreeUse(BlessingManager.Get(def.id), def) : PayFor(def, request.fromShop))
            && Bless(def, request.freeUse);
        return new()
        {
            success = success,
            gemBalance = PlayerManager.Gems,
            goldBalance = PlayerManager.Gold,
            blessingId = request.blessingId,
            activeBlessings = [.. BlessingManager.Active],
        };
    }

    static bool PayFor(BlessingDef def, bool fromShop) =>
        !fromShop
            ? PlayerManager.TryPay(def.currencyType, def.cost)
            : DefManager.GetIAPShopBlessings().Find(offer => offer.blessingDefId == def.id) is { } offer
                && PlayerManager.TryPay(CurrencyType.Gem, offer.GetIAPShopCost());

    /// <summary>Activates a blessing. If it is active already, its time is extended.</summary>
    static bool Bless(BlessingDef def, bool freeUse)
    {
        if (BlessingManager.Get(def.id) is not { } blessing)
            Memory.blessings.Add(blessing = new BlessingInst { blessingDefId = def.id });
        var now = ServerManager.CurrentUnixTime;
        // Time left is kept: at 1000, with an expiry of 1600 and 10 minutes more, the result is
        // 2200. An expired blessing counts from now.
        blessing.expirationUnixTimestamp = Later(Math.Max(now, blessing.expirationUnixTimestamp), def.durationMinutes * 60L);
        if (freeUse)
            blessing.freeUseExpireUnixTimestamp = Later(now, def.freeUseIntervalHours * 3600L);
        PlayerManager.SavePlayerData(toCloud: false);
        BlessingManager.Refresh();
        return true;
    }

    /// <summary>
    /// The sum is a long, so it can't wrap before it is capped.
    /// </summary>
    static int Later(int time, long seconds) => (int)Math.Min(time + seconds, int.MaxValue);
}
