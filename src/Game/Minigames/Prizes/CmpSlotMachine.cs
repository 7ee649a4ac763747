using Emberway.Utils;

namespace Emberway;

/// <summary>
/// A slot-machine reel of rewards that spins until the player stops it. Its prize was drawn in advance and is granted when the player presses the
/// button; the reel then slows down until it shows the prize.
/// </summary>
public sealed class CmpSlotMachine : OrvCmp
{
    public enum State
    {
        Spinning = 0,
        Stopping = 1,
        Stopped = 2,
    }

    const string CMP_NAME = "CmpSlotMachine";

    OrvButton SpinButton_OrvButton = null!;
    UISprite SpinButton_UISprite = null!;
    Transform SpinLabel_T = null!;
    Transform AdIcon_T = null!;
    Transform Fade_T = null!;
    UIPanel FrameMask_UIPanel = null!;
    UIPanel Mask_UIPanel = null!;

    readonly List<CmpSlotReward> cmps = [];
    CmpSlotReward? finalSlot;
    SlotMachine slotMachine = null!;
    SlotMachineArgs args = null!;
    float currentSpinProgress;
    float startDecelProgress;
    float goalProgress;
    float currentDecelTime;

    public State state;

    /// <summary>Called when the player stops the reel, before the prize is given and saved. The owner records the used spin here.</summary>
    public Action? onStopped;

    public RewardDef? Prize => cmps.FirstOrDefault()?.rewardDef;

    /// <param name="depth">The depth of the surrounding panel; the strip and its frame are drawn above it.</param>
    public static CmpSlotMachine Spawn(Transform parent, int depth)
    {
        var made = UIComponents.ObjFromTemplate<CmpSlotMachine>(CMP_NAME, parent)!;
        made.Fade_T.SetActive(false);
        (made.FrameMask_UIPanel.Depth, made.Mask_UIPanel.Depth) = (depth + 2, depth + 1);
        return made;
    }

    /// <param name="rewards">The first one is the prize.</param>
    public void SetContent(List<RewardDef> rewards, bool adRequired)
    {
        args = Game.Def.rewardData.slotMachine;
        slotMachine = new SlotMachine(args);
        Clear();
        foreach (var reward in rewards)
        {
            var cell = CmpSlotReward.Spawn(Mask_UIPanel.Transform);
            cell.SetContent(reward, showAmount: false);
            cmps.Add(cell);
        }
        finalSlot = CmpSlotReward.Spawn(FrameMask_UIPanel.Transform);
        finalSlot.SetContent(rewards[0], showAmount: true);
        finalSlot.transform.Reset();
        finalSlot.gameObject.SetActive(false);
        currentSpinProgress = Rng.Range(0, rewards.Count) / (float)rewards.Count;
        state = State.Spinning;
        AdIcon_T.SetActive(adRequired);
        SpinLabel_T.SetActive(!adRequired);
        ShowButton(true);
        SpinButton_OrvButton.clickCallback = adRequired ? WatchAdThenStop : ClickedStop;
        TickCurrentPositions();
    }

    void ShowButton(bool works) => SpinButton_UISprite.Sprite = works ? "button_small_green" : "button_small_grey";

    public void Tick(float dt)
    {
        if (state == State.Stopped)
            return;
        if (state == State.Spinning)
            currentSpinProgress += args.maxSpinSpeed * dt;
        else
            SlowDown(dt);
        TickCurrentPositions();
    }

    void SlowDown(float dt)
    {
        // The time is in proportion to the distance left, so that the reel slows down smoothly from its current speed.
        var time = args.decelTime * (goalProgress - startDecelProgress) / args.decelSpins;
        currentDecelTime += dt;
        var t = float.Clamp(currentDecelTime / time, 0, 1);
        currentSpinProgress = startDecelProgress + (goalProgress - startDecelProgress) * (args.decelCurve?.Evaluate(t) ?? t);
        if (t < 1)
            return;
        (state, currentSpinProgress) = (State.Stopped, goalProgress);
        CmpTopInfo.Arrive(cmps[0].rewardDef);
        finalSlot!.gameObject.SetActive(true);
        TweenRoutines.Pop(finalSlot.transform);
        CmpUIAnim.ShowStarBurst(finalSlot.transform.Position.Vec2());
        Audio.PlaySound(SoundFXType.UISpinWheelReward);
        Fade_T.SetActive(true);
    }

    void TickCurrentPositions()
    {
        slotMachine.Tick(cmps.Count, currentSpinProgress);
        for (var i = 0; i < cmps.Count; i++)
            cmps[i].transform.LocalPosition = slotMachine.curBounds[i].Center;
    }

    public bool StopsWithoutAdvert => state == State.Spinning && !AdIcon_T.Object.ActiveSelf;

    public void ClickedStop()
    {
        if (state != State.Spinning)
            return;
        (state, startDecelProgress, currentDecelTime) = (State.Stopping, currentSpinProgress, 0);
        goalProgress = MathF.Round(args.decelSpins + currentSpinProgress);
        ShowButton(false);
        Audio.PlaySound(SoundFXType.UISpinWheel);
        onStopped?.Invoke();
        CmpTopInfo.Await(cmps[0].rewardDef);
        Game.GivePlayerRewards(cmps[0].rewardDef, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
    }

    /// <summary>Shows an advert, then stops the reel. After leaving the advert early, the player can start it again.</summary>
    public void WatchAdThenStop()
    {
        if (!OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
        {
            UI.ShowText(Game.TEXT("ui_ads_error_body"), SpinButton_OrvButton.Transform.Position, UILabelColorType.Red);
            return;
        }
        SpinButton_OrvButton.clickCallback = null;
        OrvADS.ShowRewardedAd(
            watched =>
            {
                if (!watched)
                {
                    SpinButton_OrvButton.clickCallback = WatchAdThenStop;
                    return;
                }
                Game.WatchedRewardedAdDuringRun();
                PlayerManager.TrackRewardedAdWatch();
                ClickedStop();
            },
            OrvADS.DEFAULT_PLACEMENT
        );
    }

    void Clear()
    {
        finalSlot?.Destroy();
        finalSlot = null;
        UIComponents.CleanupOrvCmpList(cmps);
    }

    public override void Destroy()
    {
        CmpTopInfo.Arrive(cmps[0].rewardDef);
        Clear();
        onStopped = null;
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
