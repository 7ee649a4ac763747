namespace Emberway;

public class UIOrvAnimationFrameData
{
    public string sendMsgString = "";
}
