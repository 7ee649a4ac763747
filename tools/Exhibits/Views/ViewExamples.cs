namespace Emberway;

/// <summary>Sample content for the views in <see cref="ViewExhibit"/>. New features derive their own class, which is found automatically.</summary>
public abstract class ViewExamples
{
    static readonly ViewExamples[] All =
    [
        .. typeof(ViewExamples)
            .Assembly.GetTypes()
            .Where(type => type.BaseType == typeof(ViewExamples))
            .Select(type => (ViewExamples)Activator.CreateInstance(type)!),
    ];

    /// <summary>The examples of each view; with several, a number picks one.</summary>
    protected abstract Dictionary<UISubType, Action[]> Examples { get; }

    /// <summary>Sets up the game before an example opens.</summary>
    protected virtual void Prepare(int which) { }

    static ViewExamples? Of(UISubType view) => Array.Find(All, group => group.Examples.ContainsKey(view));

    public static int Count(UISubType view) => Of(view)?.Examples[view].Length ?? 1;

    /// <summary>Returns false when the view has no example and opens without content.</summary>
    public static bool Open(UISubType view, int which)
    {
        if (Of(view) is not { } group)
            return false;
        group.Prepare(which);
        group.Examples[view][which]();
        return true;
    }
}
