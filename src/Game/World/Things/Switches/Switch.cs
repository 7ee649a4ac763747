/*
 * Lays up to three plates across the lanes and lets the hero press one of them. Init fetches the
 * definition and sets up or hides each plate as the node says. Tick sorts the visible plates and
 * tests their distance to the hero; the first one in reach goes to Press. Press locks all plates,
 * lets the chosen one record its result on the node, darkens the others and then asks the map to
 * open its conditional way.
 */
namespace Emberway;

/// <summary>A row of pressure plates across the road. The hero steps on one of them, and the others go dark.</summary>
public sealed class Switch : WorldThing
{
    const float OffScreenMargin = 1;

    SpriteRenderer Left_SpriteRenderer = null!;
    PaletteRenderer Left_PaletteRenderer = null!;
    OrvAnimator Left_OrvAnimator = null!;
    Transform Left_T = null!;
    SpriteRenderer Right_SpriteRenderer = null!;
    PaletteRenderer Right_PaletteRenderer = null!;
    OrvAnimator Right_OrvAnimator = null!;
    Transform Right_T = null!;

    public SwitchDef? curDef;
    VisualSwitch[] visualSwitches = [];
    bool dead;

    public override bool IsGone => dead;

    public IReadOnlyList<VisualSwitch> Plates => visualSwitches;

    public void Init(SwitchNC component)
    {
        curDef = SwitchDefs.GetDef(component.switchType);
        dead = curDef is null;
        if (curDef is not { } def)
            return;
        Bind();
        // The plates are made once, after Bind has filled the renderer fields, and are only set up
        // again by later calls of Init. Their order here is left, center, right, as the indices
        // below expect.
        if (visualSwitches.Length == 0)
        {
            visualSwitches =
            [
                new(LanePosition.LeftLane, Left_T, Left_SpriteRenderer, Left_OrvAnimator, Left_PaletteRenderer),
                new(LanePosition.CenterLane, Renderer_T, Renderer_SpriteRenderer, Renderer_OrvAnimator, Renderer_PaletteRenderer),
                new(LanePosition.RightLane, Right_T, Right_SpriteRenderer, Right_OrvAnimator, Right_PaletteRenderer),
            ];
        }
        Lay(visualSwitches[0], component.leftLane, def.leftSwitchClips, component, component.leftLaneLocalPos);
        Lay(visualSwitches[1], component.centerLane, def.centerSwitchClips, component, Vector3.Zero);
        Lay(visualSwitches[2], component.rightLane, def.rightSwitchClips, component, component.rightLaneLocalPos);
    }

    void Lay(VisualSwitch plate, bool isThere, SwitchClips clips, SwitchNC component, Vector3 place)
    {
        // A lane without an active clip borrows the whole center set, not just the missing clip,
        // so its pressed and disabled clips are from the center too.
        if (isThere)
            plate.Init(curDef!, clips.activeClip is null ? curDef!.centerSwitchClips : clips, component);
        else
            plate.SetActive(false);
        plate.transform.LocalPosition = place;
    }

    public override void Tick(float dt)
    {
        dead = IsBelowScreen(OffScreenMargin);
        foreach (var plate in visualSwitches)
        {
            // A hidden plate may never have had its Init called, or may still hold canPress from
            // an earlier use, so it must be skipped before either matters.
            if (plate.hidden)
                continue;
            plate.Tick();
            // If two plates are in reach in the same step, the earlier one in the array wins,
            // because Press clears canPress on the other before the loop gets there.
            if (plate.canPress && Game.PlayerWithinRadius(new Vector2(plate.transform.Position.X, plate.transform.Position.Y), curDef!.stepOnRadius))
                Press(plate);
        }
    }

    void Press(VisualSwitch pressed)
    {
        // Locking comes first and includes the pressed plate, so a switch is pressed at most once
        // per Init.
        foreach (var plate in visualSwitches)
            plate.canPress = false;
        pressed.SteppedOnSwitch();
        foreach (var plate in visualSwitches)
        {
            if (plate != pressed && !plate.hidden)
                plate.Disable();
        }
        // Runs last, when the plate has already written its choice to the node, and after wrong
        // choices too.
        Map.OpenConditionalWay();
    }
}
