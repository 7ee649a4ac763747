namespace Emberway;

/// <summary>Extensions for arrays, in addition to those for lists.</summary>
public static class OV_ArrayExtension
{
    public static int Sum(this int[] array)
    {
        var sum = 0;
        foreach (var value in array)
            sum += value;
        return sum;
    }

    public static float Sum(this float[] array)
    {
        var sum = 0f;
        foreach (var value in array)
            sum += value;
        return sum;
    }

    /// <summary>Multiplies each element in place; the results are whole numbers.</summary>
    public static void Mult(this int[] array, float val)
    {
        for (var i = 0; i < array.Length; i++)
            array[i] = (int)MathF.Round(array[i] * val);
    }

    public static void Add(this int[] array, int val)
    {
        for (var i = 0; i < array.Length; i++)
            array[i] += val;
    }

    public static T? Find<T>(this T[] array, Predicate<T> predicate) => Array.Find(array, predicate);

    public static int FindIndex<T>(this T[]? array, Predicate<T> match) => array is null ? -1 : Array.FindIndex(array, match);

    public static int FindValue<T>(this T[] array, T value) => Array.IndexOf(array, value);

    public static bool ContainsValue<T>(this T[] array, T value) => array.FindValue(value) != -1;

    public static T? GetValueClampedAt<T>(this IReadOnlyList<T>? list, int index) => list.ClampedElement(index);

    public static T GetValueOrDefaultAt<T>(this IReadOnlyList<T>? list, int index, T defaultValue) => list.IndexInRange(index) ? list[index] : defaultValue;

    public static T[] GetClone<T>(this T[] array) => [.. array];

    /// <summary>The same seed gives the same order.</summary>
    public static void ShuffleArray<T>(this T[] array, int seed) => Utils.Lists.ShuffleArray(array, seed);

    // Rows of like icons: pips, stars, slots.

    public static void SetActive(this UISprite[] sprites, bool active) => sprites.SetActive(sprites.Length, active);

    /// <summary>Switches on only the first ones, up to the count.</summary>
    public static void SetActive(this UISprite[] sprites, int count, bool active)
    {
        for (var i = 0; i < Math.Min(count, sprites.Length); i++)
            sprites[i].Object.SetActive(active);
    }

    public static void SetAlpha(this UISprite[] sprites, float alpha)
    {
        foreach (var sprite in sprites)
            sprite.Alpha = alpha;
    }

    /// <summary>Fades the visible sprites; returns the last fade, or null.</summary>
    public static Routine? FadeActive(this UISprite[] sprites, float from, float to, float time)
    {
        Routine? last = null;
        foreach (var sprite in sprites)
        {
            if (sprite.Object.ActiveInTree)
                last = Game.StartCR(Utils.TweenRoutines.Fade(sprite, from, to, time));
        }
        return last;
    }
}
