namespace Emberway;

/// <summary>What a shield does to a boss.</summary>
public partial class BossHandler
{
    /// <summary>A hit on a shield stuns the boss, if that hit can be blocked at all.</summary>
    protected void StunByBlock(int stunnedId)
    {
        if (currentState is { canBeBlocked: false })
            return;
        CameraController.TinyScreenShake();
        SetStateToSpecific(stunnedId);
    }
}
