/*
 * Puts several kinds of small row widgets on one board, from the top down, each kind in a loop of
 * its own with fixed positions. Only the status icons are kept after Fill, because Tick has to
 * advance them after the base class. Adding a row to one kind means checking the start of the
 * next.
 */
namespace Emberway;

/// <summary>Small rows: effects with their remaining time, settings, statistics, names of the credits.</summary>
public sealed class RowsExhibit : WidgetExhibit
{
    readonly List<CmpStatusEffect> icons = [];

    protected override string Name => "rows";

    protected override void Fill()
    {
        StatusEffectType[] types = [StatusEffectType.Burn, StatusEffectType.Poison, StatusEffectType.Haste, StatusEffectType.HPRegen, StatusEffectType.APRegen];
        for (var i = 0; i < types.Length; i++)
        {
            var icon = CmpStatusEffect.Spawn(Board, "Effect");
            // The remaining times fall from 5 to 1, so the icons show different stages.
            icon.SetContent(new StatusEffect(types[i], null, 1) { currentDuration = 5 - i }, i);
            icons.Add(Put(icon, 25 + 30 * i, 12));
        }
        for (var i = 0; i < 2; i++)
        {
            var row = CmpActiveEffect.Spawn(Board);
            // Takes the third and fourth types, with 12 and 312 left, to show a short and a long
            // time.
            row.SetContent(new StatusEffect(types[i + 2], null, 1) { currentDuration = 12 + 300 * i }, null);
            Put(row, 85, 36 + 26 * i);
        }
        string[] settings = ["ui_setting_no_notifications", "ui_setting_tap_fx", "ui_setting_lefty_mode"];
        for (var i = 0; i < settings.Length; i++)
        {
            var row = CmpAdditionalSetting.Spawn(Board);
            row.SetContent(settings[i], null, i == 1);
            Put(row, 85, 92 + 24 * i);
        }
        // Made before the lines of statistics, which are laid over it.
        var paper = new SceneObject("Paper", Board).Add<UISprite>();
        (paper.Sprite, paper.Size, paper.Transform.LocalPosition) = ("panel_paper", new Vector2(142, 58), new Vector3(0, -30, 0));
        for (var i = 0; i < 4; i++)
        {
            var line = CmpLineStat.Spawn(Board);
            // The values are 12, 19, 26 and 33, and the flag alternates, starting with true.
            line.SetContent(((Attrib)Game.displayAttribs[i]).LocalizedNameEX(), $"{12 + 7 * i}", i % 2 == 0);
            Put(line, 85, 160 + 13 * i);
        }
        Put(CmpRecentMoments.Spawn(Board), 85, 226).MomentTitle_UILabel.Text = "A moment";
        // Sets the shared fade times before a credit is shown.
        CmpCredit.SetFadeTimes();
        var credits = Game.Def.creditsData.credits;
        for (var i = 0; i < 2; i++)
        {
            var credit = CmpCredit.Spawn(Board);
            // Starts at the second entry, so the credits need at least three.
            credit.SetContent(credits[i + 1]);
            // Both values of the flag are shown: false for the first credit, true for the second.
            credit.ShowCredit(i == 1);
            Put(credit, 85, 254 + 28 * i);
        }
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var icon in icons)
            icon.Tick(dt);
    }
}
