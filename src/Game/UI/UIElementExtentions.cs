namespace Emberway;

/// <summary>Shows and hides rows of elements one after another, each with its own delay.</summary>
public static class UIElementExtentions
{
    public static IEnumerator Show(this IReadOnlyList<UIElement> list, bool reversed = false, SoundFXType sound = SoundFXType.None)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[reversed ? list.Count - 1 - i : i] is { } element && element.canShow?.Invoke() != false)
                yield return element.Show(sound);
        }
    }

    public static IEnumerator Hide(this IReadOnlyList<UIElement> list, bool reversed = false)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[reversed ? list.Count - 1 - i : i] is { } element && element.canShow?.Invoke() != false)
                yield return element.Hide();
        }
    }

    public static void InstaHide(this IReadOnlyList<UIElement> list)
    {
        for (var i = 0; i < list.Count; i++)
            list[i].InstaHide();
    }
}
