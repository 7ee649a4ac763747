namespace Emberway;

/// <summary>Questions about a puppet's current movement. It plays on one layer, whatever number is asked for.</summary>
public static class OV_AnimatorExtension
{
    public static AnimatorParameter? GetParameter(this Animator animator, string name) => animator.parameters.Find(parameter => parameter.Name == name);

    public static AnimatorParameter? GetParameter(this Animator animator, int nameHash) =>
        animator.parameters.Find(parameter => parameter.NameHash == nameHash);

    /// <summary>Seconds of one pass.</summary>
    public static float Length(this Animator animator, int layerIndex) => animator.CurrentLength;

    public static float TimeSinceStateStarted(this Animator animator, int layerIndex) => animator.CurrentLength * (animator.NormalizedTime % 1);

    public static float TimeUntilCurrentStateEnds(this Animator animator, int layerIndex) =>
        animator.CurrentLength - animator.TimeSinceStateStarted(layerIndex);
}
