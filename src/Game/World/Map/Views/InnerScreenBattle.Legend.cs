using Emberway.Utils;

namespace Emberway;

/// <summary>
/// A player with all stars can restart the map as a legend: monsters are stronger, runs cost more energy, the level cap rises, and the player gets a
/// reward.
/// </summary>
public sealed partial class InnerScreenBattle
{
    const int Gems = 60;
    const int SkillPoints = 10;
    const int Levels = 10;
    const int MonsterLevels = 60;
    const int Energy = 16;

    static readonly Color greenOnPaper = Color.FromBytes(22, 112, 48);

    OrvButton LegendaryButton_OrvButton = null!;
    UISprite LegendaryButton_UISprite = null!;
    Transform LegendaryNotif_T = null!;
    Transform LegendaryAnimIcon_T = null!;

    static PlayerData Profile => PlatformManager.saveData!.playerData;

    /// <summary>True when the level cap can't rise any further.</summary>
    static bool IsOver => DefManager.MaxLevel == DefManager.globalPlayerDataFile.maxLevel - 1;

    bool HasEveryStar => totalStarShards > 0 && PlayerManager.Stars >= totalStarShards;

    /// <param name="byItself">The offer wasn't requested by the player; it is left out if the player declined it before.</param>
    void OfferLegend(bool byItself)
    {
        LegendaryButton_UISprite.Object.SetActive(!IsOver);
        if (IsOver)
            return;
        LegendaryButton_UISprite.SetColorOnAll(HasEveryStar ? Colors.NORMAL_COLOR : Colors.DISABLED_COLOR);
        LegendaryNotif_T.SetActive(HasEveryStar);
        LegendaryAnimIcon_T.SetActive(HasEveryStar);
        if (!HasEveryStar || !byItself || !Profile.hasLegendary || CrumblePending)
            return;
        Game.LaunchFireworks(10);
        Ask(Decline);
    }

    static void Decline()
    {
        Profile.hasLegendary = false;
        PlayerManager.SavePlayerData(toCloud: false);
    }

    void TellOfLegend()
    {
        if (HasEveryStar)
            Ask(null);
        else
            UI.ShowConfirmation(
                new OkRequest
                {
                    isLegendaryPopUp = true,
                    title = Title(Profile.legendaryCount + 1),
                    body = Promise("prestige_desc_unavail"),
                }
            );
    }

    void Ask(Action? declined) =>
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                isLegendaryPopUp = true,
                title = Title(Profile.legendaryCount + 1),
                body = Promise("prestige_desc_avail"),
                confirmCallBack = () => switching = Routines.Start(BeginAgainCR(), Object),
                noCallBack = declined,
            }
        );

    static string Title(int round) => $"{Game.TEXT("prestige_title")} {round}";

    /// <summary>The first legend already raises the cost of every run to the highest one.</summary>
    static string Promise(string token) =>
        Game.TEXT(token)
            .Replace("{0}", Green(Levels))
            .Replace("{1}", Green(Gems))
            .Replace("{2}", Green(SkillPoints))
            .Replace("{3}", $"{MonsterLevels}")
            .Replace("{4}", $"{AreaDifficulty.HighestCost}");

    static string Green(int amount) => AttribAdditions.WrapInColor($"+{amount}", greenOnPaper);

    IEnumerator BeginAgainCR()
    {
        inTransition = true;
        selectedDifficulty = MapModeDifficulty.Normal;
        LegendaryMapReset();
        yield return TweenRoutines.Fade(Blackout_UIPanel, 0, 1, fadeOutTime, fadeOutCurve);
        SetUp();
        OfferLegend(false);
        yield return OpenCurtainCR();
        Game.ShowRewardBits(LegendaryButton_UISprite, Gems, CurrencyType.Gem);
        UI.ShowConfirmation(
            new OkRequest { title = Title(Profile.legendaryCount), body = Game.TEXT("prestige_desc_complete").Replace("{0}", $"{Profile.legendaryCount}") }
        );
    }

    /// <summary>Resets the map and gives the rewards in one save, so that no reward is lost.</summary>
    public static void LegendaryMapReset()
    {
        Profile.legendaryCount++;
        Profile.legendaryMonsterLevelAdd += MonsterLevels;
        Profile.legendaryEnergyCostAdd += Energy;
        Profile.hasLegendary = true;
        if (DefManager.MaxLevel < DefManager.globalPlayerDataFile.maxLevel - 1)
            Profile.legendaryMaxLevel += Levels;
        Profile.mapCompletion = new MapInfo();
        // The free relics of the day belonged to the old map.
        PlayerManager.ModifyFreeRelics(-PlayerManager.FreeRelics, false);
        PlayerManager.ModifyGems(Gems);
        Game.GivePlayerRewards(
            new RewardDef { rewardType = RewardType.SkillPoints, amount = SkillPoints },
            allowGoldOverCap: true,
            showNewThingPopup: true,
            addToSpecialEventCurrencyProgress: false
        );
        CmpTopInfo.RefreshAll();
    }
}
