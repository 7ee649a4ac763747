namespace Emberway;

/// <summary>A place on the road that teaches a touch gesture.</summary>
public sealed class TutorialActionNC : NodeComponent
{
    public TutorialActionType tutorialAction;

    /// <summary>The number of taps that the player has to make.</summary>
    public int tapAmount;

    /// <summary>The animation of the hand that demonstrates the gesture.</summary>
    public UIOrvAnimClip? animation;

    /// <summary>The prompt's position in the HUD, in interface pixels.</summary>
    public Vector2 offset;

    /// <summary>Seconds that the player has to hold.</summary>
    public float actionLength = 0.5f;

    /// <summary>Heroes above this level get no prompt; 0 means no limit.</summary>
    public int levelLimit;

    /// <summary>
    /// True when the player has swapped the screen halves: the prompt would name the wrong half. Also during automatic play, which never taps: the
    /// prompt would stay for the whole run.
    /// </summary>
    public bool Misleads =>
        tutorialAction is TutorialActionType.TapLeft or TutorialActionType.TapRight && (Game.gameSettings.leftyMode || Game.autoModeEnabled);

    public override SceneObject? Spawn()
    {
        if (Game.teachesNewPlayers && !Misleads && (levelLimit == 0 || Game.player.GetLevel() <= levelLimit))
            Game.CreateTutorialAction(this);
        return null;
    }

    public enum TutorialActionType
    {
        None = 0,
        TapLeft = 1,
        TapRight = 2,
        Charge = 3,
        Swap = 4,
        SwapLeft = 5,
    }
}
