using Emberway.Engine;

namespace Emberway;

/// <summary>A magic bow before him, for shots that no bow in his hands makes.</summary>
public sealed partial class Player
{
    const int ReleaseClip = 2;

    Living<GenEffect> bow;

    /// <summary>He draws and lets go. A bow that is still there is used again.</summary>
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
