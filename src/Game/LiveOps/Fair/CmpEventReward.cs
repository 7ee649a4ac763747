/*
 * Shows a reward as a step on a raid's progress bar, or as a plain icon. The SetContent for a
 * RaidReward reads its state from the current raid completion; the one for a RewardDef leaves def
 * null, which turns off everything to do with collecting. Strip then sets progStart and progEnd,
 * and calls EvaluateCanCollect directly or, while the bar moves, through TryEvaluationAtProgress.
 * Only this makes a reached reward tappable. Collect moves the id from the pending list to the
 * rewarded ones, pays, and draws the reward again.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A reward on a raid's progress bar, or only its icon. A tap collects it once it has been reached.</summary>
public sealed class CmpEventReward : OrvCmp
{
    const string CMP_NAME = "CmpEventReward";
    const float AbilityScale = 0.8f;

    UISprite RewardIcon_UISprite = null!;
    OrvButton RewardIcon_OrvButton = null!;
    UILabel RewardAmount_UILabel = null!;
    UILabel RequirementLabel_UILabel = null!;
    Transform CollectedContainer_T = null!;
    UISprite Button_UISprite = null!;

    /// <summary>
    /// Selects the pending list to use. It has a meaning only while def is set, since the plain
    /// icon doesn't reset it.
    /// </summary>
    RaidReward.DistType type;

    /// <summary>Null when only the icon is shown.</summary>
    public RaidReward? def;
    public bool rewarded;

    /// <summary>The reward has been reached but not collected.</summary>
    public bool collectable;

    /// <summary>The reward can be tapped, since the bar's animation has reached it.</summary>
    public bool canCollect;

    /// <summary>The part of the bar that leads to this reward.</summary>
    public float progStart;
    public float progEnd;

    public static CmpEventReward Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpEventReward>(CMP_NAME, parent)!;

    /// <summary>
    /// Returns the completion's own list, as Collect removes from it. It is null without a
    /// completion, which the callers treat as not pending.
    /// </summary>
    static List<int>? Pending(RaidReward.DistType type) =>
        type == RaidReward.DistType.Best ? MapRaids.CurrentCompletion?.pendingBestRewards : MapRaids.CurrentCompletion?.pendingTotalRewards;

    public void SetContent(RaidReward reward, RaidReward.DistType ladder, bool showText)
    {
        (def, type) = (reward, ladder);
        // Read once here, for Strip to count this part of the bar as full. EvaluateCanCollect
        // looks at the list again.
        collectable = Pending(ladder)?.Contains(reward.id) == true;
        rewarded = MapRaids.CurrentCompletion?.rewardedIds.Contains(reward.id) == true;
        RewardIcon_UISprite.Atlas = RewardDef.SmallAtlas;
        RewardIcon_UISprite.Sprite = reward.Icon;
        RewardIcon_UISprite.MakePixelPerfect();
        // Show also clears canCollect and hides the button, so even a pending reward can't be
        // collected until it is evaluated.
        Show(showText && rewarded, showText ? DistanceTo(reward) : "", showText && !rewarded ? reward.rewardAmount : 0);
        RewardIcon_OrvButton.clickCallback = ShowInfo;
    }

    static string DistanceTo(RaidReward reward) => reward.distance.ToCommaString() + Game.TEXT("ui_common_metre");

    public void SetContent(RewardDef reward)
    {
        (def, rewarded, collectable) = (null, false, false);
        reward.SetIcon(RewardIcon_UISprite);
        Show(false, "", 0);
        // Must follow Show, which sets the scale back to one.
        if (reward.rewardType == RewardType.Ability)
            RewardIcon_UISprite.Transform.LocalScale = new Vector3(AbilityScale, AbilityScale, 1);
        reward.SetInfoCallback(RewardIcon_OrvButton);
    }

    void Show(bool collected, string requirement, int amount)
    {
        canCollect = false;
        Button_UISprite.Object.SetActive(false);
        RewardIcon_UISprite.Transform.LocalScale = Vector3.One;
        CollectedContainer_T.SetActive(collected);
        RequirementLabel_UILabel.Text = requirement;
        // A single item needs no number: 1 leaves the label empty, 250 is shown.
        RewardAmount_UILabel.Text = amount > 1 ? amount.ToCommaString() : "";
    }

    /// <summary>Makes the reward available when the bar's animation has reached it.</summary>
    public void TryEvaluationAtProgress(float progress)
    {
        // With four rewards and two reached, the second ends at 0.5. If the third is half done, it
        // and the fourth both end at 0.625, so the bar can pass an unreached reward; the pending
        // list still keeps that one locked.
        if (progress >= progEnd)
            EvaluateCanCollect(true);
    }

    public void EvaluateCanCollect(bool showJuice)
    {
        // Called for each frame of the animation. Once canCollect is true the call does nothing,
        // so the effects play only once.
        if (!canCollect && def is not null)
            SetCollectable(Pending(type)?.Contains(def.id) == true, showJuice);
    }

    public void SetCollectable(bool canCollect, bool showJuice)
    {
        this.canCollect = canCollect;
        Button_UISprite.Object.SetActive(canCollect);
        RewardIcon_OrvButton.clickCallback = canCollect ? Collect : ShowInfo;
        if (!canCollect || !showJuice)
            return;
        Game.StartCR(TweenRoutines.Bulge(Button_UISprite.Transform, new Vector3(1.3f, 1.3f, 1), 0.3f));
        Button_UISprite.Sparkle(2, 5, 0.05f);
        UI.ShowFireworkLine(RewardIcon_UISprite, 6, 0, true);
        Audio.PlaySound(SoundFXType.UIRewardUnlock);
    }

    /// <summary>A tap on a relic shows its description.</summary>
    void ShowInfo()
    {
        // For other kinds of reward, a tap that can't collect does nothing.
        if (def?.unlockType == StarMilestone.Unlock.Relic && DefManager.GetRelicDef(def.rewardDefId) is { } relic)
            UI.labelOverlay?.ShowInfoThing(relic.Name, relic.Desc, RewardIcon_UISprite.Transform.Position.Vec2());
    }

    /// <summary>The reward is given and removed from the list of pending ones in the same save.</summary>
    void Collect()
    {
        // Remove is both the test and the change, and comes last so that the list is touched only
        // when the rest holds. A second tap no longer finds the id and stops here.
        if (def is not { } reward || MapRaids.CurrentCompletion is not { } progress || Pending(type)?.Remove(reward.id) != true)
            return;
        // SetContent below reads this list to show the collected mark, so the id has to be added
        // first.
        progress.rewardedIds.Add(reward.id);
        Audio.PlaySound(SoundFXType.UIPositiveSound);
        reward.RewardPlayer(RewardIcon_UISprite, true);
        // Also puts ShowInfo back as the tap's action. progStart and progEnd keep their values.
        SetContent(reward, type, true);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        // An empty label means that the reward is shown without text, and it must stay so in the
        // new language.
        if (def is not null && RequirementLabel_UILabel.Text != "")
            RequirementLabel_UILabel.Text = DistanceTo(def);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
