namespace Emberway;

/// <summary>A place on the road that teaches a movement of the finger.</summary>
public sealed class TutorialActionNC : NodeComponent
{
    public TutorialActionType tutorialAction;

    /// <summary>How often the player has to tap.</summary>
    public int tapAmount;

    /// <summary>The hand that shows it.</summary>
    public UIOrvAnimClip? animation;

    /// <summary>Where the prompt stands in the HUD, in interface pixels.</summary>
    public Vector2 offset;

    /// <summary>Seconds to hold.</summary>
    public float actionLength = 0.5f;

    /// <summary>Heroes above this level know it already; 0 teaches everybody.</summary>
    public int levelLimit;

    public override SceneObject? Spawn()
    {
        // Who has changed the halves over knows them, and the hints would name the wrong ones.
        var misleads = Game.gameSettings.leftyMode && tutorialAction is TutorialActionType.TapLeft or TutorialActionType.TapRight;
        if (Game.teachesNewPlayers && !misleads && (levelLimit == 0 || Game.player.GetLevel() <= levelLimit))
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
