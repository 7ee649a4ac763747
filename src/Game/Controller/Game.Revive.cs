namespace Emberway;

/// <summary>The ways to revive a dead hero, and their prices.</summary>
public sealed partial class Game
{
    const float GaurdianAngelRest = 180;
    const float NotYetRest = 120;
    const int GaurdianAngelHealth = 100;

    /// <summary>Uses the first free revive that the hero has.</summary>
    static bool TryRevivingByItself(ScreenHUD hud)
    {
        if (player.HasStatusEffect(StatusEffectType.Life))
        {
            hud.reviveHealthAmount = Player.GetStatusEffectValueOnActor(player, StatusEffectType.Life, Attrib.Health) / 100 * player.GetMaxHP();
            hud.revived = angelicRevive = true;
            player.RemoveStatusEffectType(StatusEffectType.Life);
            return true;
        }
        if (player.GetAttributeValue(Attrib.FreeRevives) > player.freeRevivesUsed)
        {
            player.freeRevivesUsed++;
            RevivePlayer(player, ReviveType.FreeRevive, 0, false);
            return true;
        }
        angelicRevive = TryRevivingFromAbove();
        return angelicRevive;
    }

    static bool TryRevivingFromAbove()
    {
        if (player.HasStatusEffect(StatusEffectType.GuardianAngel) && player.gaurdianAngelTimer <= 0)
        {
            player.gaurdianAngelTimer = GaurdianAngelRest;
            RevivePlayer(player, ReviveType.GaurdianAngel, GaurdianAngelHealth, false);
        }
        else if (player.GetAttributeValue(Attrib.AutoLife) > 0 && !currentStats!.usedAutoLife)
        {
            currentStats.usedAutoLife = true;
            RevivePlayer(player, ReviveType.AutoLife, 0, false);
        }
        else if (player.GetAttributeValue(Attrib.NotYet) > 0 && player.notYetTimer <= 0)
        {
            player.notYetTimer = NotYetRest;
            RevivePlayer(player, ReviveType.NotYet, 0, false);
        }
        else
        {
            return false;
        }
        return true;
    }

    /// <summary>Marks the hero as revived; the health follows when the hero gets up.</summary>
    /// <param name="alternateHpAmount">0 gives the usual health.</param>
    public static void RevivePlayer(Player player, ReviveType reviveType, int alternateHpAmount, bool skipPaletteAnim)
    {
        var hud = ScreenHUD.instance!;
        hud.reviveHealthAmount =
            reviveType == ReviveType.PaidGem ? player.GetMaxHP() * DefManager.globalPlayerDataFile.payGemRevivePercent / 100
            : alternateHpAmount != 0 ? alternateHpAmount
            : ReviveHPAmount(player);
        if (!skipPaletteAnim)
            player.PlayFullPaletteAnim(Def.animPaletteDefs.greenAnim);
        hud.revived = true;
        currentStats!.AddToReviveCount(reviveType);
        player.specialAttack.ResetSpecial();
    }

    /// <summary>The animation of the last-ditch revive: the ember rises out of the hero, bursts overhead and goes out.</summary>
    public static IEnumerator LastDitchCR(Player player)
    {
        const float flight = 1.5f;
        yield return null;
        var root = ScreenHUD.instance!.Transform;
        var ember = CmpEmber.Spawn(root);
        ember.transform.Position = UI.WorldToUI(new Vector3(player.Position, 0));
        var end = root.InverseTransformPoint(UI.WorldToUI(new Vector3(player.HeadPos, 0)));
        yield return Wait.Seconds(0.5f);
        ember.PlayAnimation(UIAnimationType.EmberOfLightFly);
        StartRunCR(ScreenBattleOver.SpawnGlintParticlesCR(flight, 0.05f, root, ember.transform));
        yield return Utils.TweenRoutines.Move(ember.transform, ember.transform.LocalPosition, end, flight, Def.curves.transIn);
        yield return ember.PlayToEndCR(UIAnimationType.EmberOfLightExpload);
        ember.PlayAnimation(UIAnimationType.EmberOfLightContinueLoop);
        yield return ember.FadeOutCR();
        ember.Destroy();
    }

    public static float ReviveHPAmount(Player player) => player.GetMaxHP() * Def.reviveHealthPercent / 100;

    /// <summary>The price in gems, which rises with each revive in the same run.</summary>
    public static int GetCurrentGemReviveCost() =>
        (int)MathF.Ceiling(DefManager.iapShopData.gemToEnergyRatio * RunEnergyCost * 0.5f)
        + DefManager.globalPlayerDataFile.reviveGemGrowth * currentStats!.GetReviveCount(ReviveType.PaidGem);

    static int RunEnergyCost =>
        currentStartGameParams switch
        {
            { type: StartGameType.Raid, zone: MapRaidDef raid } => raid.EnergyCost,
            { difficulty: { } difficulty } run => difficulty.GetEnergyCost(run.zone?.GetId() ?? 0),
            _ => 0,
        };

    public static bool AdReviveReady() => PlayerManager.AdRevives > 0;

    /// <summary>The time until the daily adverts for revives are available again.</summary>
    public static string AdTimeRemainingFormatted() => ServerManager.GetTimeLeftString(PlatformManager.saveData!.playerData.dailyResetUnixStamp);
}
