namespace Emberway;

public partial class UIAnimationDef
{
    public enum FinishType
    {
        Loop = 0,
        FreezeFrame = 1,
        Hide = 2,
        Disable = 3,
        QueuedAnimation = 4,
    }
}
