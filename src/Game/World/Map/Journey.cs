namespace Emberway;

/// <summary>Takes the hero to another place of the map while the screen is dark.</summary>
public static class Journey
{
    /// <summary>Sets out only while the hero lives and the run goes on. Nothing can kill the hero on the way. Returns false when nobody sets out.</summary>
    /// <param name="move">Moves the hero; called while the screen is dark.</param>
    /// <param name="arrived">Called when the screen is open again.</param>
    public static bool Begin(Action move, Action? arrived = null, bool showEmber = false)
    {
        if (!Game.RunGoesOn || ScreenHUD.instance.OrNone() is not { } hud)
            return false;
        hud.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        Game.playerCanUseInput = false;
        Game.StartCR(TravelCR(hud, move, arrived, showEmber));
        return true;
    }

    static IEnumerator TravelCR(ScreenHUD hud, Action move, Action? arrived, bool showEmber)
    {
        var protector = new object();
        Game.player.Protect(protector);
        yield return hud.CircleWipeFullCR(
            () =>
            {
                move();
                Game.player.EndProtection(protector);
                if (!Game.player.OnSpecialNode)
                    hud.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelBegin);
            },
            showEmber
        );
        arrived?.Invoke();
    }
}
