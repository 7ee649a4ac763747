namespace Emberway;

/// <summary>A character beside the road. It uses an existing prop, adds clips to it and plays them on request.</summary>
public sealed class NPC
{
    const string Idle = "IdleDown";

    Living<GenEffect> visual;
    NPCDef? currentDef;

    /// <summary>If there is no prop of that type, the character stays invisible and does nothing.</summary>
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

    /// <summary>Plays a clip. If it doesn't exist, nothing happens, and the callback isn't called.</summary>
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
