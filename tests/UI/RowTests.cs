using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Views;

public sealed class RowTests : WidgetTest
{
    static StatusEffect Haste(float seconds) => new(StatusEffectType.Haste, null, 1) { currentDuration = seconds };

    [Fact]
    public void A_status_effect_icon_blinks_before_it_expires()
    {
        var icon = CmpStatusEffect.Spawn(board, "Haste");
        var effect = Haste(5);
        icon.SetContent(effect, 2);
        Assert.Equal("2", icon.amount.Text);
        foreach (var (left, alpha) in new[] { (5f, 1f), (2, 1), (1, 1), (0.5f, 1), (0.25f, 0.92f), (1.691f, 0) })
        {
            effect.currentDuration = left;
            icon.Tick(0);
            Assert.Equal(alpha, icon.icon.Alpha, 0.02f);
        }
        icon.Destroy();
        icon = CmpStatusEffect.Spawn(board, "Haste");
        icon.SetContent(Haste(9), 1);
        Assert.Equal((1, ""), (icon.icon.Alpha, icon.amount.Text));
    }

    [Fact]
    public void A_row_of_an_active_effect_shows_its_time_and_opens_its_description()
    {
        var explained = new List<IActiveEffect>();
        var (row, effect) = (CmpActiveEffect.Spawn(board), Haste(75));
        Assert.True(row.IsActiveEffectExpired());
        Press(row, "Bg");
        row.SetContent(effect, explained.Add);
        Assert.Equal(("Haste", "1:15", 12), (Seen(row, "Name"), Seen(row, "TimeLeftVal"), Part<UISprite>(row, "Icon").Width));
        Press(row, "Bg");
        Assert.Equal([effect], explained);
        effect.currentDuration = 0;
        row.Tick(0);
        Assert.Equal(("0:00", true), (Seen(row, "TimeLeftVal"), row.IsActiveEffectExpired()));
        row.SetContent(new Wide(), null);
        Assert.Equal(new Vector2(16, 16), Part<UISprite>(row, "Icon").Size);
    }

    sealed class Wide : IActiveEffect
    {
        public SpriteSet? GetActiveEffectUIAtlas() => Game.Def.uiAtlas;

        public string GetActiveEffectIconName() => "Relics/relic_icon_0";

        public string GetActiveEffectName() => "";

        public string GetActiveEffectDesc() => "";

        public string GetActiveEffectTimeLeft() => "";

        public float GetActiveEffectSecondsLeft() => 0;

        public bool IsActiveEffectExpired() => false;
    }

    [Fact]
    public void A_settings_switch_shows_the_value_that_it_reports()
    {
        var told = new List<bool>();
        var row = CmpAdditionalSetting.Spawn(board);
        float On() => Part<UISprite>(row, "ToggleSettingButton_On").Alpha;
        row.SetContent("ui_setting_tap_fx", told.Add, false);
        game.Seconds(0.3f);
        Assert.Equal(("Show taps", 0), (Seen(row, "SettingName"), On()));
        Press(row, "ToggleSettingButton_BG");
        Press(row, "ToggleSettingButton_BG");
        game.Seconds(0.3f);
        Assert.Equal([true], told);
        Assert.Equal(1, On());
        Press(row, "ToggleSettingButton_BG");
        row.Destroy();
        row = CmpAdditionalSetting.Spawn(board);
        row.SetContent("ui_setting_lefty_mode", null, true);
        game.Seconds(0.3f);
        Assert.Equal((1, 2), (On(), told.Count));
    }

    [Fact]
    public void A_credit_fades_in_stays_and_fades_out()
    {
        var data = Game.Def.creditsData;
        (data.fadeInTime, data.fadeOutTime) = (0.5f, 1);
        CmpCredit.SetFadeTimes();
        var credit = CmpCredit.Spawn(board);
        credit.SetContent(
            new CreditDef
            {
                displayTime = 2,
                position = "credits_soup",
                name = "The cook",
            }
        );
        Assert.Null(Seen(credit, "NameLabel"));
        credit.ShowCredit(true);
        var seen = new List<(float, bool)>();
        for (var time = 0.5f; time <= 3.5f; time += 0.5f)
        {
            game.Seconds(0.5f);
            seen.Add((MathF.Round(Part<UILabel>(credit, "NameLabel").Alpha, 1), credit.Tick(0.5f)));
        }
        Assert.Equal([(1, true), (1, true), (1, true), (1, true), (1, true), (0.5f, true), (0, false)], seen);
        Assert.Equal(("Soup", UIAlign.Right), (Part<UILabel>(credit, "PositionLabel").Text, Part<UILabel>(credit, "NameLabel").Align));

        credit.SetContent(
            new CreditDef
            {
                isGraphic = true,
                name = "General/star_lg",
                position = "credits_soup",
            }
        );
        credit.ShowCredit(false);
        var (logo, title) = (Part<UISprite>(credit, "Logo"), Part<Transform>(credit, "PositionLabel"));
        Assert.Equal((-35f, logo.Height / 2f + 12, null), (logo.Transform.LocalPosition.X, title.LocalPosition.Y, Seen(credit, "NameLabel")));
    }

    [Fact]
    public void A_reused_floating_text_keeps_nothing_of_its_last_use()
    {
        var clip = Game.LoadRes<UIOrvAnimClip>("UI/UIAnimClips/mini_coin");
        var words = CmpMiniShoutout.Spawn(board);
        words.SetContent(null, default, "1/3", clip);
        game.Until(() => words.dead, 2);
        words.Destroy();
        var next = CmpMiniShoutout.Spawn(board);
        Assert.Same(words, next);
        next.transform.Position = new Vector3(5, 5, 0);
        next.SetContent(null, default, "2/3", null);
        game.Seconds(0.25f);
        Assert.Equal(
            (0, "2/3", ""),
            (Part<Transform>(next, "Main").LocalPosition.Y, Part<UILabel>(next, "Main/Label").Text, Part<UISprite>(next, "Main/IconContainer/Icon").Sprite)
        );
        Assert.InRange(next.transform.Position.Y, 0, UI.MaxY());
    }
}
