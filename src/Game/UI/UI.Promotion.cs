namespace Emberway;

/// <summary>An invitation to another game, for players who are here to stay.</summary>
public static partial class UI
{
    static GamePromoDef? GamePromo => PlatformManager.saveData?.playerData.liveOpsInst?.globalSettings?.gamePromoDef;

    /// <summary>While its time lasts, and the player has neither followed nor declined it.</summary>
    public static bool CanShowGamePromo() =>
        GamePromo is { FollowURL: not "" } promo && Game.canShowGamePromo && promo.TimeSpan.IsActive
        && Clock.RealTime > promo.MinimumTimeMins * 60 && PlayerManager.PlayerLevel >= promo.MinimumLevel
        && PlatformManager.saveData!.playerData is var player && !player.GamePromoFollowedURLS.Contains(promo.FollowURL) && !player.GamePromoNoThanksURLS.Contains(promo.FollowURL);

    public static bool TryShowingGamePromo()
    {
        if (!CanShowGamePromo())
            return false;
        PopupRequests.Enqueue(new PopupGamePromoRequest { gamePromo = GamePromo });
        return true;
    }

    /// <summary>Ends when the invitation has been answered, or at once when there is none.</summary>
    public static IEnumerator TryShowingGamePromoCR()
    {
        if (TryShowingGamePromo())
            yield return Wait.While(() => PopupRequests.Any(request => request is PopupGamePromoRequest) || IsPopupActive(UISubType.PopupGamePromo));
    }
}
