/*
 * Draws one achievement as a row that shows its progress, offers a reward or says that it is
 * maxed. Populate spawns rows and numbers them; achieveDef has to be set before Refresh, which
 * first puts the row back to a neutral look and then builds it up from the player's progress.
 * OfferReward sets canClaim, which tells the row's user that a reward is waiting.
 * PlayCollectEffect is the answer to a collected reward and leaves the texts as they are, so new
 * values need another Refresh.
 */
using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>An achievement in the handbook: the progress of its next level, or the reward of a reached level.</summary>
public sealed class CmpAchieve : OrvCmp
{
    public const string CMP_NAME = "CmpAchiev";

    const float MAX_YOFFSET_START = -11;
    const float MAX_YOFFSET_END = 17;
    const float MAX_MOVE_DURATION = 1.2f;
    /// <summary>
    /// The stamp moves for 1.2 seconds and fades in the last 0.2 of them, after this delay, so both
    /// end together. The delay must stay below the move's duration.
    /// </summary>
    const float MAX_FADE_DELAY = 1;

    /// <summary>The highest medal.</summary>
    const int BestMedal = 2;

    UISprite bg_UISprite = null!;
    UISprite bgFlash_UISprite = null!;
    TweenAlpha bg_TweenAlpha = null!;
    UISprite picture_UISprite = null!;
    UISprite icon_UISprite = null!;
    UILabel Title_UILabel = null!;
    UILabel Desc_UILabel = null!;
    OrvLabel Desc_OrvLabel = null!;
    UILabel Level_UILabel = null!;
    Transform RewardContainer_T = null!;
    UILabel Reward_UILabel = null!;
    Transform ProgressContainer_T = null!;
    UISprite ProgressFill_UISprite = null!;
    UILabel ProgressVal_UILabel = null!;
    Transform NotificationIcon_T = null!;
    UISprite SecretIcon_UISprite = null!;
    Transform CollectEffect_T = null!;
    UIOrvAnimator CollectEffect_UIOrvAnimator = null!;
    Transform MaxedIndicator_T = null!;
    UISprite MaxedIndicator_UISprite = null!;

    public OrvButton bg_OrvButton = null!;
    public PlayerAchievementDef? achieveDef;
    public PlayerAchievementInst? achieveInst;
    public int index;
    public bool canClaim;

    public static CmpAchieve Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpAchieve>(CMP_NAME, parent)!;
        row.gameObject.Name = CMP_NAME;
        // A row from the pool may still carry the effects of its last use.
        row.CollectEffect_T.SetActive(false);
        row.MaxedIndicator_T.SetActive(false);
        row.bgFlash_UISprite.Alpha = 0;
        return row;
    }

    public static void Populate(List<CmpAchieve> list, Transform parent, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var row = Spawn(parent);
            // The index matches the row's place under the parent, which holds only if the parent
            // has no other children before these rows.
            row.transform.SiblingIndex = row.index = i;
            list.Add(row);
        }
    }

    public void SetFrameIconName(string frameIconName) => bg_UISprite.Sprite = frameIconName;

    /// <summary>
    /// Everything that a former achievement may have switched on is reset before the new one is
    /// drawn, so a row can be refreshed again and again. Without a definition the row is hidden and
    /// can't be claimed.
    /// </summary>
    public void Refresh()
    {
        (canClaim, achieveInst) = (false, null);
        gameObject.SetActive(achieveDef is not null);
        SetFrameIconName("frame_achievement");
        RewardContainer_T.SetActive(false);
        ProgressContainer_T.SetActive(false);
        NotificationIcon_T.SetActive(false);
        Desc_OrvLabel.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.None);
        // The pulse is stopped before the alpha is set, or the frame could stay half transparent.
        bg_TweenAlpha.Enabled = false;
        bg_UISprite.Alpha = 1;
        if (achieveDef is not { } def)
            return;
        // A secret achievement is drawn as unknown at first, and ShowProgress writes the real
        // texts over it once a level has been reached.
        ShowTexts(def, !def.secret);
        SecretIcon_UISprite.Object.SetActive(def.secret);
        SecretIcon_UISprite.Color = Colors.HIDE_UI_COLOR;
        icon_UISprite.Sprite = "achievement_icon_incomplete";
        achieveInst = PlayerManager.playerAchievements.GetAchieve(def.id);
        if (achieveInst is { } inst)
            ShowProgress(def, inst);
    }

    /// <summary>A secret achievement shows nothing before its first level.</summary>
    void ShowTexts(PlayerAchievementDef def, bool known)
    {
        var mystery = Game.TEXT("ability_desc_mystery");
        Title_UILabel.Text = known ? def.Name : mystery;
        Desc_UILabel.Text = known ? def.Desc : mystery;
        Level_UILabel.Text = known ? "" : mystery;
        picture_UISprite.Sprite = def.Icon;
        picture_UISprite.Color = known ? Colors.WHITE : Colors.MASSIVELY_DISABLED_COLOR;
    }

    void ShowProgress(PlayerAchievementDef def, PlayerAchievementInst inst)
    {
        // Measured on the level whose reward is still to be collected, not on the level that the
        // progress may already have reached.
        var progress = inst.GetProgressOnLevel(inst.rewardedLevel);
        if (!def.secret || inst.CheckCurrentLevelFromProgress() > 0)
        {
            ShowTexts(def, true);
            // Shows the level being worked on: with 2 rewarded levels it says 3. At the last level
            // the text is replaced below.
            Level_UILabel.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{inst.rewardedLevel + 1}");
            SecretIcon_UISprite.Color = Colors.WHITE;
        }
        // A reward is offered only below the last level, so a maxed achievement with full progress
        // falls through to the next case.
        if (progress >= 1 && inst.rewardedLevel < def.MaxLevel)
            OfferReward(def);
        else if (inst.rewardedLevel == def.MaxLevel)
            Level_UILabel.Text = Game.TEXT("ui_common_maxed");
        else
            ProgressContainer_T.SetActive(true);
        // Rounded down, so 0.999 shows 99% and 100% appears only when the level is really reached;
        // progress beyond it, such as 1.7, stays at 100%.
        ProgressVal_UILabel.Text = $"{MathF.Floor(Math.Clamp(progress, 0, 1) * 100)}%";
        ProgressFill_UISprite.FillAmount = progress;
        // One rewarded level gives medal 0, two give 1, and three or more give 2. The last level
        // gives 2 at once, even if the achievement has just one level.
        icon_UISprite.Sprite = $"achievement_icon_{(inst.rewardedLevel == def.MaxLevel ? BestMedal : Math.Min(inst.rewardedLevel - 1, BestMedal))}";
    }

    void OfferReward(PlayerAchievementDef def)
    {
        SetFrameIconName("frame_blue");
        RewardContainer_T.SetActive(true);
        Reward_UILabel.Text = $"{def.gemsPerLevel}";
        Desc_UILabel.Text = Game.TEXT("ui_common_taptocollect");
        // Rewound first, so that the pulse starts from its beginning and not from where it was
        // last stopped.
        bg_TweenAlpha.ResetToBeginning();
        bg_TweenAlpha.Enabled = true;
        NotificationIcon_T.SetActive(true);
        canClaim = true;
    }

    /// <summary>A level's reward was collected; after the last level a stamp appears.</summary>
    public void PlayCollectEffect()
    {
        // Read anew, since the comparison with the last level needs the level after collecting.
        achieveInst = achieveDef is null ? null : PlayerManager.playerAchievements.GetAchieve(achieveDef.id);
        Audio.PlaySound(SoundFXType.MinigameBonus);
        if (achieveInst?.rewardedLevel == achieveDef?.MaxLevel)
            ShowMaxed();
        var settings = UI.CurrentSettings!;
        Game.StartCR(TweenRoutines.Fade(bgFlash_UISprite, 0, settings.BGFlashAmount, settings.BGFlashTime, UI.curves.bgFlash));
        CollectEffect_UIOrvAnimator.PlayOneShotAnim(Game.LoadRes<UIOrvAnimClip>("UI/UIAnimClips/ui_upgrade_icon_burst"));
    }

    void ShowMaxed()
    {
        MaxedIndicator_T.SetActive(true);
        var (from, to) = (new Vector3(0, MAX_YOFFSET_START, 0), new Vector3(0, MAX_YOFFSET_END, 0));
        Game.StartCR(TweenRoutines.Move(MaxedIndicator_T, from, to, MAX_MOVE_DURATION, hideWhenFinished: true));
        // The last stamp faded to 0, and the new fade waits a second before it begins, so the
        // stamp is made visible here.
        MaxedIndicator_UISprite.Alpha = 1;
        Game.StartCR(TweenRoutines.Fade(MaxedIndicator_UISprite, 1, 0, MAX_MOVE_DURATION - MAX_FADE_DELAY, startDelay: MAX_FADE_DELAY));
    }

    public override void Destroy()
    {
        base.Destroy();
        // The pooled row would otherwise keep its old callback, and with it whatever that refers
        // to, into its next use.
        bg_OrvButton.clickCallback = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
