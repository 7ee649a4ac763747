namespace Emberway;

/// <summary>Somebody who stands by the road already: takes over a prop, gives it clips, and plays them when asked.</summary>
public sealed class NPC
{
    const string Idle = "IdleDown";

    Living<GenEffect> visual;
    NPCDef? currentDef;

    /// <summary>Without such a prop the character can't be seen, and does nothing.</summary>
    public NPC(GenEffectType propType, Character character) => InitFromProp(propType, character);

    public void InitFromProp(GenEffectType propType, Character character)
    {
        visual = default;
        if (Game.GetPropOfType(propType) is not { } prop)
            return;
        visual = prop;
        currentDef = Game.Def.cutSceneData.GetNPCDef(character);
        prop.Animator.ClearClips();
        currentDef?.SetOrvAnimatorClips(prop.Animator);
    }

    public string CurrentAnimationKey => visual.Value?.Animator.CurrentAnimationKey ?? "";

    /// <summary>A missing clip is passed over, and its end is never told.</summary>
    public void PlayAnimation(string animation, bool idleAfter = true, Action? completeCallback = null)
    {
        if (visual.Value is not { ActiveAndEnabled: true } prop || !prop.Animator.HasClip(animation))
            return;
        prop.Animator.onFinished = !idleAfter
            ? completeCallback
            : () =>
            {
                completeCallback?.Invoke();
                PlayAnimation(Idle, false);
            };
        prop.Animator.PlayAnimationName(animation);
    }
}
