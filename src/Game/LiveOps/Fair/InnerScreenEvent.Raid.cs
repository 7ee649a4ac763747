namespace Emberway;

/// <summary>
/// A raid without an event: two progress bars with rewards, one for the best run and one for the total distance. They are animated up to the current
/// progress.
/// </summary>
public sealed partial class InnerScreenEvent
{
    const int RungWidth = 34;
    const int BarMargin = 4;
    const float BarTime = 3;
    const float BarDelay = 0.2f;

    UILabel TotalDistanceLabel_UILabel = null!;
    UILabel BestDistanceLabel_UILabel = null!;
    UIGrid TotalGrid_UIGrid = null!;
    UIGrid BestGrid_UIGrid = null!;
    UIPanel TotalMask_UIPanel = null!;
    UIPanel BestMask_UIPanel = null!;
    UISprite TotalProgressBG_UISprite = null!;
    UISprite BestDistanceBG_UISprite = null!;
    UISprite TotalProgressFill_UISprite = null!;
    UISprite BestDistanceFill_UISprite = null!;

    /// <summary>Extends the bar slightly past a reached reward, so that it visibly touches it.</summary>
    public float progressFillBuffer = 0.01f;

    readonly List<CmpEventReward> cmpTotalDistRewards = [];
    readonly List<CmpEventReward> cmpBestDistRewards = [];
    Strip total = null!;
    Strip best = null!;

    void MakeStrips()
    {
        total = new(RaidReward.DistType.Total, cmpTotalDistRewards, TotalGrid_UIGrid, TotalMask_UIPanel, TotalProgressBG_UISprite, TotalProgressFill_UISprite);
        best = new(RaidReward.DistType.Best, cmpBestDistRewards, BestGrid_UIGrid, BestMask_UIPanel, BestDistanceBG_UISprite, BestDistanceFill_UISprite);
    }

    void TellDistances()
    {
        var metre = Game.TEXT("ui_common_metre");
        TotalDistanceLabel_UILabel.Text = LocalizationManager.NameAndValue(Game.TEXT("ui_raid_totaldist"), MapRaids.TotalDist.ToCommaString() + metre);
        BestDistanceLabel_UILabel.Text = LocalizationManager.NameAndValue(Game.TEXT("ui_raid_bestdist"), MapRaids.BestDist.ToCommaString() + metre);
    }

    void InitEvent()
    {
        total.Fill(currentDef!.id, MapRaids.TotalDist, progressFillBuffer);
        best.Fill(currentDef.id, MapRaids.BestDist, progressFillBuffer);
        if (
            IsSelected
            && MapRaids.CurrentCompletion is { } progress
            && total.Goal > 0
            && (best.Goal != progress.shownBestDist || total.Goal != progress.shownTotalDist)
        )
        {
            Game.StartCR(SyncProgressCR(progress));
            return;
        }
        total.Snap();
        best.Snap();
    }

    /// <summary>Blocks input while the bars are animated.</summary>
    IEnumerator SyncProgressCR(RaidCompletion progress)
    {
        using var block = UIPointer.Block("ladders");
        total.Draw(progress.shownTotalDist);
        best.Draw(progress.shownBestDist);
        yield return Wait.Seconds(BarDelay);
        // When the player has left the tab, the animation is played on the next visit.
        if (!IsSelected)
            yield break;
        for (var elapsed = 0f; elapsed < BarTime; )
        {
            elapsed += Game.dt;
            var share = UI.curves.transIn.Evaluate(Math.Clamp(elapsed / BarTime, 0, 1));
            total.Run(progress.shownTotalDist, share);
            best.Run(progress.shownBestDist, share);
            yield return null;
        }
        total.Draw(total.Goal);
        best.Draw(best.Goal);
        (progress.shownTotalDist, progress.shownBestDist) = (total.Goal, best.Goal);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>A point above the sprite's lower edge, from 0 at its left end to 1 at its right end.</summary>
    public static Vector2 PointOn(UIWidget bar, float share)
    {
        var bounds = bar.GetWorldBounds();
        return new(float.Lerp(bounds.Min.X, bounds.Max.X, share), bounds.Min.Y);
    }

    /// <summary>A progress bar with its rewards.</summary>
    sealed class Strip(RaidReward.DistType type, List<CmpEventReward> rungs, UIGrid grid, UIPanel mask, UISprite ground, UISprite fill)
    {
        readonly UIScrollView scroll = mask.Object.Get<UIScrollView>()!;

        /// <summary>The filled part of the bar, from 0 to slightly above 1.</summary>
        public float Goal { get; private set; }

        public void Fill(int raidId, int distance, float buffer)
        {
            UIComponents.CleanupOrvCmpList(rungs);
            foreach (var reward in AI_DefManager.raidRewardData.GetRewardsForRaid(raidId, type))
            {
                var rung = CmpEventReward.Spawn(grid.Transform);
                rung.SetContent(reward, type, true);
                rung.transform.SiblingIndex = rungs.Count;
                rungs.Add(rung);
            }
            ground.SetSize(RungWidth * rungs.Count + BarMargin, ground.Height);
            fill.SetSize(RungWidth * rungs.Count, fill.Height);
            grid.Reposition();
            scroll.ForgetBounds();
            scroll.ResetPosition();
            if (rungs.FindLast(rung => rung.rewarded) is { } last)
                CenterOn(last.transform.Position);
            SetGoal(distance, buffer);
        }

        /// <summary>
        /// Each reward has an equal part of the bar. The part is full when the reward was reached; that of the next one is filled by distance.
        /// </summary>
        void SetGoal(int distance, float buffer)
        {
            var share = 1f / Math.Max(1, rungs.Count);
            var (goal, from) = (0f, 0);
            var reached = true;
            foreach (var rung in rungs)
            {
                rung.progStart = goal;
                var to = rung.def!.distance;
                if (rung.rewarded || rung.collectable)
                    (goal, reached) = (goal + share, true);
                else if (reached)
                    (goal, reached) = (goal + share * Math.Clamp((float)(distance - from) / Math.Max(1, to - from), 0, 1), false);
                from = to;
                rung.progEnd = goal;
            }
            Goal = goal > 0 ? goal + buffer : 0;
        }

        public void Draw(float share) => fill.FillAmount = share;

        public void Snap()
        {
            Draw(Goal);
            foreach (var rung in rungs)
                rung.EvaluateCanCollect(false);
        }

        /// <param name="share">The progress of the animation, 0 to 1, from the value shown before to the current one.</param>
        public void Run(float shown, float share)
        {
            var now = float.Lerp(shown, Goal, share);
            Draw(now);
            foreach (var rung in rungs)
                rung.TryEvaluationAtProgress(now);
            CenterOn(new Vector3(PointOn(fill, now), 0));
        }

        void CenterOn(Vector3 place) => mask.InstaCenterOnPanel(place, CanMoveH: true, CanMoveV: false, clampWithinBounds: true);
    }
}
