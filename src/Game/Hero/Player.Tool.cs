namespace Emberway;

/// <summary>The hero's tool, and the magic bow for arrows that no equipped bow shoots.</summary>
public sealed partial class Player
{
    public BattleTool? battleTool;

    public void CreateBattleTool()
    {
        battleTool ??= new BattleTool();
        battleTool.Init(this, _classInst?.GetEquippedTool());
    }

    public bool HasToolOnCooldown() => battleTool?.GetCooldownPercent() > 0;

    public void ResetToolCooldown() => battleTool?.ReduceCooldown(AnyCooldown);

    public void ReduceBattleCooldownsByPercentOfBaseCooldown(float fraction)
    {
        battleTool?.ReduceCooldownByPercent(fraction);
        ScreenHUD.instance.OrNone()?.PlayToolCooldownReduceEffect();
    }

    const int ReleaseClip = 2;

    Living<GenEffect> bow;

    /// <summary>Draws and releases the bow. A bow that is still visible is reused.</summary>
    public void ShootBowEffect()
    {
        if (bow.Value is not { } shown)
        {
            shown = Game.CreateGenEffect(Transform.Position.Vec2(), GenEffectType.ArcheryBow, followTransform: Transform);
            shown.currentOffset = Game.Def.playerEffectsDef.bowOffsetPos;
            shown.AddRandomClips();
            bow = new Living<GenEffect>(shown);
        }
        PlayAnimation(nameof(PlayerAnimations.bow_shoot_release), true);
        shown.PlayClipIndex(ReleaseClip, onAnimationFinished: shown.Kill);
    }
}
