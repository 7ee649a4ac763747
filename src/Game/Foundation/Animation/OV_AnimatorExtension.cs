namespace Emberway;

/// <summary>Information about an animator's current state. There is one layer, whatever index is passed.</summary>
public static class OV_AnimatorExtension
{
    public static AnimatorParameter? GetParameter(this Animator animator, string name) => animator.parameters.Find(parameter => parameter.Name == name);

    public static AnimatorParameter? GetParameter(this Animator animator, int nameHash) =>
        animator.parameters.Find(parameter => parameter.NameHash == nameHash);

    /// <summary>Seconds of one loop.</summary>
    public static float Length(this Animator animator, int layerIndex) => animator.CurrentLength;

    public static float TimeSinceStateStarted(this Animator animator, int layerIndex) => animator.CurrentLength * (animator.NormalizedTime % 1);

    public static float TimeUntilCurrentStateEnds(this Animator animator, int layerIndex) =>
        animator.CurrentLength - animator.TimeSinceStateStarted(layerIndex);
}
