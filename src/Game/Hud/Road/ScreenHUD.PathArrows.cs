using Emberway.Utils;

namespace Emberway;

/// <summary>The arrows at a fork in the road, and the remaining time for the choice.</summary>
public sealed partial class ScreenHUD
{
    const float ArrowFade = 0.25f;
    const float FlickerTime = 0.1f;
    const int Flickers = 7;
    const int TimerSteps = 9;

    static readonly List<MapPathType> allMapPathTypes = [MapPathType.Left, MapPathType.Right, MapPathType.Straight];

    UISprite LeftLaneArrow_UISprite = null!;
    UISprite RightLaneArrow_UISprite = null!;
    UISprite StraightLaneArrow_UISprite = null!;
    UISprite SwitchBranchTimer_UISprite = null!;

    bool showingPathArrows;

    public bool ShowingPathArrows => showingPathArrows;
    bool hasRightSplitPath;
    bool hasLeftSplitPath;
    Vector2 _pathSwitchPos;
    float _pathCountdownDistance;
    Routine? arrowsLeaving;

    /// <summary>Called when the road ahead has more than one path.</summary>
    public void ShowFork(List<MapPathType> types, Vector2 place)
    {
        HideAllArrows();
        if (types.Count < 2)
            return;
        ShowPathArrows(types, true);
        SetPathRemainingDistance(place);
    }

    public void ShowPathArrows(List<MapPathType> types, bool status)
    {
        arrowsLeaving?.Stop();
        showingPathArrows = status;
        SwitchBranchTimer_UISprite.Object.SetActive(status);
        SwitchBranchTimer_UISprite.Color = Color.White;
        foreach (var type in types)
        {
            var (arrow, _) = type switch
            {
                MapPathType.Left => (LeftLaneArrow_UISprite, hasLeftSplitPath = status),
                MapPathType.Right => (RightLaneArrow_UISprite, hasRightSplitPath = status),
                _ => (StraightLaneArrow_UISprite, status),
            };
            arrow.Object.SetActive(status);
            arrow.Color = Color.White;
        }
    }

    public void HideAllArrows() => ShowPathArrows(allMapPathTypes, false);

    public void SetPathRemainingDistance(Vector2 place)
    {
        _pathSwitchPos = place;
        _pathCountdownDistance = Vector2.Distance(place, _player.Position);
    }

    void TickPathArrows()
    {
        if (!showingPathArrows)
            return;
        var lane = _player.currentLane;
        Light(
            StraightLaneArrow_UISprite,
            lane == LanePosition.CenterLane || lane == LanePosition.LeftLane && !hasLeftSplitPath || lane == LanePosition.RightLane && !hasRightSplitPath
        );
        Light(LeftLaneArrow_UISprite, lane == LanePosition.LeftLane);
        Light(RightLaneArrow_UISprite, lane == LanePosition.RightLane);
        UpdateRemainingPathDistance(Vector2.Distance(_pathSwitchPos, _player.Position));
    }

    /// <summary>Only the arrow for the hero's lane is lit and moves.</summary>
    static void Light(UISprite arrow, bool lit)
    {
        arrow.Color = lit ? Color.White : Colors.DISABLED_COLOR;
        Move(arrow, lit);
    }

    static void Move(UISprite arrow, bool moves) => arrow.Object.Get<OrvUIAnim>()!.Pause(!moves);

    void UpdateRemainingPathDistance(float distance)
    {
        var gone = _pathCountdownDistance > 0 ? (_pathCountdownDistance - distance) / _pathCountdownDistance : 1;
        SwitchBranchTimer_UISprite.Sprite = $"icon_timer_{int.Clamp((int)MathF.Floor(gone * TimerSteps), 0, TimerSteps - 1)}";
    }

    /// <summary>Called when the hero reaches the fork: the arrow of the chosen path stays visible a little longer.</summary>
    public void HideArrows(LanePosition lane)
    {
        if (Object.ActiveInTree)
            arrowsLeaving = Routines.Start(HideArrowsCR(lane), Object);
    }

    IEnumerator HideArrowsCR(LanePosition lane)
    {
        showingPathArrows = false;
        var taken = lane switch
        {
            LanePosition.LeftLane => LeftLaneArrow_UISprite,
            LanePosition.RightLane => RightLaneArrow_UISprite,
            _ => StraightLaneArrow_UISprite,
        };
        foreach (var arrow in (UISprite[])[LeftLaneArrow_UISprite, RightLaneArrow_UISprite, StraightLaneArrow_UISprite])
        {
            Move(arrow, false);
            if (arrow != taken)
                Routines.Start(TweenRoutines.Fade(arrow, arrow.Alpha, 0, ArrowFade), Object);
        }
        yield return Wait.Seconds(2 * ArrowFade);
        Routines.Start(TweenRoutines.FlickerAlpha(SwitchBranchTimer_UISprite, 1, 0, FlickerTime, Flickers), Object);
        yield return TweenRoutines.FlickerAlpha(taken, 1, 0, FlickerTime, Flickers);
        HideAllArrows();
    }
}
