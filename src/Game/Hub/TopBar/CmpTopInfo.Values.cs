using Emberway.Utils;

namespace Emberway;

/// <summary>The values on the bar. Runs update them on every step, so only changed texts are written.</summary>
public sealed partial class CmpTopInfo
{
    const float CountTime = 1;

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

    /// <summary>Rewards that the player has but that haven't been shown yet.</summary>
    static readonly Dictionary<object, (int Gold, int Gems, int Energy)> coming = [];

    int? level;
    int? gold;
    int? gems;
    (int Now, int Max)? energyShown;
    int? secondsShown;

    /// <summary>The values in the last step.</summary>
    (int? Gold, int? Gems, int? Energy) last;

    /// <summary>
    /// Call this for a reward that is granted now but shown later, in a chest, say: the bar counts it only after <see cref="Arrive"/>.
    /// </summary>
    /// <param name="reward">Any object that stands for the reward in both calls.</param>
    public static void Await(object reward, int gold, int gems, int energy = 0)
    {
        coming[reward] = (gold, gems, energy);
        RefreshAll();
    }

    public static void Await(RewardDef reward) => Await(reward, Of(RewardType.Gold, reward), Of(RewardType.Gems, reward), Of(RewardType.Energy, reward));

    static int Of(RewardType type, RewardDef reward) => reward.rewardType == type ? reward.amount : 0;

    /// <summary>The reward has been shown: counts up to the full values. Further calls do nothing.</summary>
    public static void Arrive(object reward)
    {
        if (!coming.Remove(reward, out var all))
            return;
        var rest = new object();
        Game.StartCR(
            TweenRoutines.FloatCounter(
                left => Await(rest, (int)(all.Gold * left), (int)(all.Gems * left), (int)(all.Energy * left)),
                1,
                0,
                CountTime,
                finishedAction: () => coming.Remove(rest)
            )
        );
    }

    void Refresh()
    {
        if (PlayerManager.CurrentClassInst is not { } hero)
            return;
        if (Changes(ref level, hero.level))
            HeroLv_L_UILabel.Text = $"{hero.level}";
        HeroXpBarFill_UISprite.FillAmount = HeroXpBarBonus_UISprite.FillAmount = hero.level == DefManager.MaxLevel ? 1 : hero.XpProgress;
        HeroXpBarFill_UISprite.Sprite = "playerprogress_bar_fill";
        if (Changes(ref gold, int.Max(0, PlayerManager.Gold - coming.Values.Sum(part => part.Gold))))
            GoldVal_UILabel.Text = gold!.Value.ToCommaString();
        if (Changes(ref gems, int.Max(0, PlayerManager.Gems - coming.Values.Sum(part => part.Gems))))
            GemsVal_UILabel.Text = gems!.Value.ToCommaString();
        var color = PlayerManager.IsGoldMaxed() ? UILabelColorType.RarityRare : UILabelColorType.White;
        if (GoldVal_OrvLabel.newStyle.color != color)
            GoldVal_OrvLabel.Color = color;
        RefreshXPBonus();
        ShowButtons();
        // A run calls this on every step, without notifications.
        if (UI.IsInScreenGame())
            MarkNews();
    }

    /// <summary>Writes the numbers as the new language does.</summary>
    public static void LocalizationChanged()
    {
        foreach (var bar in bars)
            (bar.gold, bar.gems) = (null, null);
        RefreshAll();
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
        PopChanged();
    }

    void TickEnergy()
    {
        var (now, max) = (int.Max(0, PlayerManager.Energy - coming.Values.Sum(part => part.Energy)), PlayerManager.MaxEnergy);
        if (energyShown != (now, max))
        {
            energyShown = (now, max);
            EnergyVal_UILabel.Text = $"{now}/{max}";
        }
        var grows = now < max;
        if (grows)
            ShowNextEnergy();
        EnergyBarBG_T.SetActive(grows);
        EnergyBarFill_T.SetActive(grows);
        EnergyTimeLabel_T.SetActive(grows);
    }

    /// <summary>Compares whole steps: a reward is granted and held back in the same step, which the player doesn't see.</summary>
    void PopChanged()
    {
        var now = (Gold: gold, Gems: gems, Energy: energyShown?.Now);
        if (now.Gold != last.Gold)
            TweenRoutines.Pop(GoldVal_UILabel.Transform, PopTime);
        if (now.Gems != last.Gems)
            TweenRoutines.Pop(GemsVal_UILabel.Transform, PopTime);
        if (now.Energy != last.Energy)
            TweenRoutines.Pop(EnergyVal_UILabel.Transform, PopTime);
        last = now;
    }

    void ShowNextEnergy()
    {
        var left = PlayerManager.GetNextEnergyTime(out var progress);
        EnergyBarFill_UISprite.FillAmount = progress;
        if (Changes(ref secondsShown, (int)left.TotalSeconds))
            EnergyTimeLabel_UILabel.Text = left.ToCondensedHMSLeftString();
    }
}
