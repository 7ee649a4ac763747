namespace Emberway;

public partial class UIOrvAnimationFrameData
{
    public string sendMsgString = "";
}
