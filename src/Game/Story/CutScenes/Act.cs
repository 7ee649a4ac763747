namespace Emberway;

/// <summary>A part of a scene, and what comes after it.</summary>
public partial class Act
{
    public int identifier = -1;
    public string actName = "";
    public ActEndAction onEnd;

    /// <summary>The act to go to, or the one with which a suspended scene goes on.</summary>
    public int gotoAct = -1;
    public ActConditionDef[] conditionDefinitions = [];

    /// <summary>What the hero may do while the scene is suspended. At the end of a scene everything is allowed.</summary>
    public bool onEndPlayerCanWalk;
    public bool onEndPlayerCanAct;
    public bool keepCameraControlOnSuspend;

    /// <summary>What a suspended scene waits for.</summary>
    public CutsceneResumeType resumeType;
    public KeyItemTypes grantOnComplete = KeyItemTypes.None;

    /// <summary>The figures around which the screen closes and opens; -1 is where the scene stands.</summary>
    public int circleInObjectId = -1;
    public int circleOutObjectId = -1;

    /// <summary>The hero goes on at that node, and there at the control of that number. -1: the hero stays.</summary>
    public int warpToNode = -1;
    public int warpToNC = -1;

    /// <summary>Ends the run too, and shows this.</summary>
    public UISubType goToScreen = UISubType.None;

    /// <summary>Seconds. An act with a line that waits for the player lasts until the player goes on.</summary>
    public float runningTime;
}
