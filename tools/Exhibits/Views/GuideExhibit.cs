namespace Emberway;

/// <summary>
/// The guide hand in the hub: <c>Look guide GearUpgrading -at 6 -shots 5 -every 2 out.png</c>. Each of its steps is followed after a second.
/// </summary>
public sealed class GuideExhibit : LiveExhibit
{
    const float Start = 2;
    const float Pause = 1.2f;

    TipType tip;
    bool begun;
    float time;

    public override string Kind => "guide";

    public override IEnumerable<string> Names => Enum.GetNames<TipType>().Where(name => !name.StartsWith("DONT", StringComparison.Ordinal) && name != "Count");

    public override float Moment => 4;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        tip = Enum.Parse<TipType>(name);
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!Game.loadComplete || (time += dt) < Start)
            return;
        if (!begun)
            TipManager.Check(tip, true, About(tip));
        begun = true;
        if (time < Start + Pause)
            return;
        time = Start;
        if (UI.guideHand!.IsActive)
            Touch();
        else if (PopupDialog.showingDialogEnd)
            PopupDialog.Answer(-1);
    }

    static void Touch()
    {
        var place = UI.camera.WorldToScreen(Scene.Find("ClickArea")!.Transform.Position);
        Input.Feed(new InputEvent(InputKind.PointerPressed, place));
        Input.Feed(new InputEvent(InputKind.PointerReleased, place));
    }

    static object? About(TipType tip)
    {
        var hero = PlayerManager.CurrentClassInst!;
        PlayerManager.ModifyGold(5000, false);
        if (tip == TipType.ToolUpgrading)
            hero.level = 10;
        if (PlayerManager.GetAllTools().Count == 0)
            PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), true);
        return tip switch
        {
            TipType.ClassesInfo => hero,
            TipType.GearDetails or TipType.GearUpgrading or TipType.GearUpgradingLight => hero.GetWeapon(),
            TipType.ToolUpgrading => PlayerManager.GetAllTools().FirstOrDefault(),
            TipType.AbilityUpgrading => new AbilityInst(),
            TipType.AchievementReady => new PlayerAchievementInst(),
            _ => null,
        };
    }
}
