namespace Emberway;

public static partial class UI
{
    /// <summary>A way to cover the picture, from the settings.</summary>
    /// <param name="index">Below 0 any of them; past the last one, the last.</param>
    public static TransitionDef GetTransition(int index)
    {
        var kinds = currentSettings?.Transitions;
        return kinds.ClampedElement(index < 0 ? kinds.RandomIndex() : index) ?? TransitionDef.Default;
    }
}
