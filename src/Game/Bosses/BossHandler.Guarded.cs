namespace Emberway;

/// <summary>What a shield does to a boss.</summary>
public partial class BossHandler
{
    /// <summary>A blow that has met a shield throws the boss off its balance, if that blow can be blocked at all.</summary>
    protected void StunByBlock(int stunnedId)
    {
        if (currentState is { canBeBlocked: false })
            return;
        CameraController.TinyScreenShake();
        SetStateToSpecific(stunnedId);
    }
}
