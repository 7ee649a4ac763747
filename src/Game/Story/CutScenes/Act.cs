namespace Emberway;

public class Act
{
    public int identifier = -1;
    public string actName = "";
    public ActEndAction onEnd;
    public int gotoAct = -1;
    public ActConditionDef[] conditionDefinitions = [];
    public bool onEndPlayerCanWalk;
    public bool onEndPlayerCanAct;
    public bool keepCameraControlOnSuspend;
    public CutsceneResumeType resumeType;
    public KeyItemTypes grantOnComplete = KeyItemTypes.None;
    public int circleInObjectId = -1;
    public int circleOutObjectId = -1;
    public int warpToNode = -1;
    public int warpToNC = -1;
    public UISubType goToScreen = UISubType.None;
    public float runningTime;
    public bool indefiniteRunningTime;
}
