namespace Emberway;

/// <summary>How bosses react to the hero's shield.</summary>
public partial class BossHandler
{
    /// <summary>The boss is stunned when its hit is blocked, unless that hit can't be blocked at all.</summary>
    protected void StunByBlock(int stunnedId)
    {
        if (currentState is { canBeBlocked: false })
            return;
        CameraController.TinyScreenShake();
        SetStateToSpecific(stunnedId);
    }
}
