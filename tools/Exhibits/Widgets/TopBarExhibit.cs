namespace Emberway;

/// <summary>The hub's top bar in its different states, each as at the top of a screen.</summary>
public sealed class TopBarExhibit : WidgetExhibit
{
    protected override string Name => "topbar";

    /// <summary>By then the slides are open and the bonus is glittering.</summary>
    public override float Moment => 3;

    protected override void Fill()
    {
        Wearer.level = 12;
        Wearer.currentXp = (DefManager.GetLevelDef(12)?.xp ?? 0) * 0.62f;
        PlayerManager.ModifyGold(12480 - PlayerManager.Gold, true);
        PlayerManager.ModifyGems(85 - PlayerManager.Gems);
        PlayerManager.ModifyEnergy(-13, false);
        Bar(0);

        PlayerManager.ModifyEnergy(40, true);
        PlayerManager.ModifyGems(1240);
        PlayerManager.ModifyGold((int)PlayerManager.GetMaxGoldAmount(), true);
        Wearer.level = DefManager.MaxLevel;
        (PlatformManager.saveData!.playerData.liveOpsInst ??= new LiveOps()).newsPosts.Add(
            new LiveOps.NewsPost
            {
                id = 9,
                enabled = true,
                timeSpan = new ServerTimeSpan { startTime = "1/1/2020", endTime = "1/1/2090" },
            }
        );
        Bar(40);

        PlayerManager.ModifyEnergy(-200, false);
        Wearer.level = 3;
        PlayerManager.ModifyGold(340 - PlayerManager.Gold, true);
        CmpTopInfo.SetXPBlessing(new StatusEffect(StatusEffectType.Haste, null, 1) { currentDuration = 60 });
        var blessed = Bar(80, 66);
        blessed.QuestStepOrTaskComplete();
        blessed.ShowNetworkSpinner(true);
        CmpTopInfo.SetXPBlessing(null);

        Bar(150, 55).ShowIAPShortcutBanner();
        CmpTopInfo.SetMaintenanceModeStartTime(ServerManager.CurrentUnixTime + 754);
        var closing = Bar(207, 48);
        CmpTopInfo.SetNewVersionStartTime(ServerManager.CurrentUnixTime + 7540);
        Bar(256, 48);
        // Only one bar shows the banners; this one keeps its own.
        closing.Object.Find("TC/MaintenanceModeContainer")!.Transform.LocalPosition = new Vector3(0, -20, 0);
    }

    CmpTopInfo Bar(float y, int height = 38)
    {
        var screen = new SceneObject("Screen", Board);
        screen.Add<UIWidget>().SetSize(170, 300);
        screen.Add<UIPanel>().Clip = new Vector4(0, 150 - height / 2f, 170, height);
        screen.Transform.LocalPosition = new Vector3(0, -y, 0);
        var bar = CmpTopInfo.Spawn(screen.Transform)!;
        bar.Tick(0);
        // This bar no longer updates when the player changes; that is left to another one.
        CmpTopInfo.RefreshEvent = null;
        return bar;
    }
}
