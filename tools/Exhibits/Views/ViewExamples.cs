namespace Emberway;

/// <summary>What some views show in <see cref="ViewExhibit"/>. A new feature derives its own class from this; it is found by itself.</summary>
abstract class ViewExamples
{
    static readonly ViewExamples[] All =
    [
        .. typeof(ViewExamples)
            .Assembly.GetTypes()
            .Where(type => type.BaseType == typeof(ViewExamples))
            .Select(type => (ViewExamples)Activator.CreateInstance(type)!),
    ];

    /// <summary>A view may have several; a number picks one.</summary>
    protected abstract Dictionary<UISubType, Action[]> Examples { get; }

    /// <summary>What the game must be like before any of them opens.</summary>
    protected virtual void Prepare(int which) { }

    static ViewExamples? Of(UISubType view) => Array.Find(All, group => group.Examples.ContainsKey(view));

    public static int Count(UISubType view) => Of(view)?.Examples[view].Length ?? 1;

    /// <summary>False when the view has none and opens with nothing in it.</summary>
    public static bool Open(UISubType view, int which)
    {
        if (Of(view) is not { } group)
            return false;
        group.Prepare(which);
        group.Examples[view][which]();
        return true;
    }
}
