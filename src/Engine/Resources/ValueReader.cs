/*
 * Turns attribute text into a boxed value by testing the target type branch by branch, with
 * numbers read in the invariant culture. Template calls TryRead while it parses, so conversion
 * happens once per template and not once per copy. Vectors and rectangles go through Numbers;
 * arrays go through Row, which calls TryRead again for each element.
 */
using System.Globalization;
using System.Numerics;

namespace Emberway.Engine;

/// <summary>Converts a template's attribute to the type that the component needs. Assets are loaded by path.</summary>
public static class ValueReader
{
    /// <summary>
    /// Text that fails its type's parse leaves value null and falls on to the later branches. Empty
    /// text is a valid string, but it gives no array.
    /// </summary>
    public static bool TryRead(Type type, string text, out object? value)
    {
        // A float? is read as a float, since a boxed float can be assigned to either.
        type = Nullable.GetUnderlyingType(type) ?? type;
        value = null;
        if (type == typeof(string))
            value = text.Replace("\\n", "\n");
        else if (type == typeof(bool) && bool.TryParse(text, out var flag))
            value = flag;
        else if (type == typeof(int) && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var whole))
            value = whole;
        else if (type == typeof(float) && float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            value = number;
        else if (type.IsEnum && Enum.TryParse(type, text, true, out var member))
            value = member;
        else if (type == typeof(Color) && Color.TryParseHex(text, out var color))
            value = color;
        else if (type == typeof(Vector2) && Numbers(text, 2) is { } two)
            value = new Vector2(two[0], two[1]);
        else if (type == typeof(Vector3) && Numbers(text, 2) is { } three)
            value = new Vector3(three[0], three[1], three.Length > 2 ? three[2] : 0);
        else if (type == typeof(Vector4) && Numbers(text, 4) is { } four)
            value = new Vector4(four[0], four[1], four[2], four[3]);
        else if (type == typeof(Rect) && Numbers(text, 4) is { } box)
            value = new Rect(box[0], box[1], box[2], box[3]);
        else if (Resources.CanLoad(type))
            value = Resources.Load(type, text);
        else if (type.IsArray && text != "")
            value = Row(type.GetElementType()!, text);
        // Null means failure here, so a null from Resources.Load is reported like unreadable text.
        return value is not null;
    }

    /// <summary>Elements are separated by spaces.</summary>
    static Array? Row(Type element, string text)
    {
        // Spaces end an element, so a vector inside an array needs commas: "1,2 3,4" gives two
        // Vector2 elements.
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var row = Array.CreateInstance(element, parts.Length);
        for (var i = 0; i < parts.Length; i++)
        {
            // One unreadable element rejects the whole row, so no partly filled array gets out.
            if (!TryRead(element, parts[i], out var value))
                return null;
            row.SetValue(value, i);
        }
        return row;
    }

    /// <summary>
    /// "1 2", "1,2" and "1, 2" read alike. Surplus numbers are returned too and the callers ignore
    /// them: a Vector2 from "1 2 3" is (1, 2).
    /// </summary>
    static float[]? Numbers(string text, int atLeast)
    {
        var parts = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }
        return numbers.Length >= atLeast ? numbers : null;
    }
}
