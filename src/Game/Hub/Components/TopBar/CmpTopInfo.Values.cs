using Emberway.Utils;

namespace Emberway;

/// <summary>The values on the bar. Runs update them on every step, so only changed texts are written.</summary>
public sealed partial class CmpTopInfo
{
    UILabel HeroLv_L_UILabel = null!;
    UISprite HeroXpBarFill_UISprite = null!;
    UILabel GoldVal_UILabel = null!;
    OrvLabel GoldVal_OrvLabel = null!;
    UILabel GemsVal_UILabel = null!;
    UILabel EnergyVal_UILabel = null!;
    UILabel EnergyTimeLabel_UILabel = null!;
    UISprite EnergyBarFill_UISprite = null!;
    Transform EnergyBarBG_T = null!;
    Transform EnergyBarFill_T = null!;
    Transform EnergyTimeLabel_T = null!;
    Transform NewsNotif_T = null!;

    static (int Gold, int Gems, int Energy) coming;

    int? level;
    int? gold;
    int? gems;
    (int Now, int Max)? energyShown;
    int? secondsShown;

    /// <summary>The value in the last step.</summary>
    float energy;

    /// <summary>
    /// For rewards that the player already has but that are still being shown elsewhere: the bar doesn't count them before <see cref="Arrive"/>.
    /// </summary>
    public static void Await(int goldToCome, int gemsToCome, int energyToCome = 0)
    {
        coming = (goldToCome, gemsToCome, energyToCome);
        RefreshAll();
    }

    /// <summary>Counts up to the full values.</summary>
    public static void Arrive(float time)
    {
        var (goldToCome, gemsToCome, energyToCome) = coming;
        Game.StartCR(TweenRoutines.FloatCounter(left => Await((int)(goldToCome * left), (int)(gemsToCome * left), (int)(energyToCome * left)), 1, 0, time));
    }

    void Refresh()
    {
        if (PlayerManager.CurrentClassInst is not { } hero)
            return;
        if (Changes(ref level, hero.level))
            HeroLv_L_UILabel.Text = $"{hero.level}";
        HeroXpBarFill_UISprite.FillAmount = HeroXpBarBonus_UISprite.FillAmount = hero.level == DefManager.MaxLevel ? 1 : hero.XpProgress;
        HeroXpBarFill_UISprite.Sprite = "playerprogress_bar_fill";
        if (Changes(ref gold, int.Max(0, PlayerManager.Gold - coming.Gold - PopupNewThing.unannounced.Gold)))
            Count(GoldVal_UILabel, gold!.Value);
        if (Changes(ref gems, int.Max(0, PlayerManager.Gems - coming.Gems - PopupNewThing.unannounced.Gems)))
            Count(GemsVal_UILabel, gems!.Value);
        var color = PlayerManager.IsGoldMaxed() ? UILabelColorType.RarityRare : UILabelColorType.White;
        if (GoldVal_OrvLabel.newStyle.color != color)
            GoldVal_OrvLabel.Color = color;
        RefreshXPBonus();
        ShowButtons();
        // A run calls this on every step, without notifications.
        if (UI.IsInScreenGame())
            MarkNews();
    }

    // The pause window of a run has no news.
    void MarkNews() => NewsNotif_T.SetActive(Game.focus == GameFocus.MainMenu && ScreenGame.ShowNewsNotif());

    static bool Changes(ref int? shown, int value)
    {
        if (shown == value)
            return false;
        shown = value;
        return true;
    }

    static void Count(UILabel label, int balance)
    {
        label.Text = balance.ToCommaString();
        TweenRoutines.Pop(label.Transform, PopTime);
    }

    public void Tick(float dt)
    {
        if (!bars.Contains(this))
            return;
        // During a talk on the road, the bar's two buttons don't react and are drawn dim.
        if (Game.focus == GameFocus.AdventureMode && CanShowStatusOrOptions() == buttonAlpha < 1)
            DimButtons(buttonAlpha == 1);
        TickBanners(dt);
        RefreshXPBonus();
        TickEnergy();
    }

    void TickEnergy()
    {
        var (now, max) = (int.Max(0, PlayerManager.Energy - coming.Energy), PlayerManager.MaxEnergy);
        if (energyShown != (now, max))
        {
            energyShown = (now, max);
            EnergyVal_UILabel.Text = $"{now}/{max}";
        }
        if (energy != now)
            TweenRoutines.Pop(EnergyVal_UILabel.Transform, PopTime);
        energy = now;
        var grows = now < max;
        if (grows)
            ShowNextEnergy();
        EnergyBarBG_T.SetActive(grows);
        EnergyBarFill_T.SetActive(grows);
        EnergyTimeLabel_T.SetActive(grows);
    }

    void ShowNextEnergy()
    {
        var left = PlayerManager.GetNextEnergyTime(out var progress);
        EnergyBarFill_UISprite.FillAmount = progress;
        if (Changes(ref secondsShown, (int)left.TotalSeconds))
            EnergyTimeLabel_UILabel.Text = left.ToCondensedHMSLeftString();
    }
}
