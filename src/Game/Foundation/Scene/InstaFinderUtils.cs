using System.Text.RegularExpressions;

namespace Emberway;

/// <summary>
/// Binds an object's parts to fields by name: the field <c>Title_OrvLabel</c> gets the OrvLabel on the child "Title", and
/// <c>Title_T</c> its transform.
/// </summary>
public static partial class InstaFinderUtils
{
    [GeneratedRegex(@"\(.*\)|\s+")]
    static partial Regex Clutter { get; }

    /// <summary>All components on the object and below it by key, including inactive ones. For equal keys the last one is kept.</summary>
    public static void DicAll(SceneObject obj, out Dictionary<string, Component> components)
    {
        components = [];
        Add(obj, components);
    }

    static void Add(SceneObject obj, Dictionary<string, Component> components)
    {
        var name = ContainsInvalidChars(obj.Name) ? Clutter.Replace(obj.Name, "") : obj.Name;
        for (var i = 0; i < obj.Components.Count; i++)
            components[GetFinalVariableName(obj.Components[i], name)] = obj.Components[i];
        for (var i = 0; i < obj.Transform.ChildCount; i++)
            Add(obj.Transform.GetChild(i).Object, components);
    }

    public static bool ContainsInvalidChars(string name) => name.AsSpan().IndexOfAny(" ()") >= 0;

    public static string GetFinalVariableName(Component cmp, string cmpName) => cmpName + Suffix(cmp.GetType());

    internal static string Suffix(Type kind) => kind == typeof(Transform) ? "_T" : "_" + kind.Name;

    /// <summary>The component with that key; null when it is missing or of another type.</summary>
    public static T? SetField<T>(string objectName, string key, Dictionary<string, Component> components)
        where T : Component => components.GetValueOrDefault(key) as T;

    /// <summary>Sets every field of the owner that is named like a part, and returns the missing parts.</summary>
    public static List<string> BindAll(object owner, SceneObject obj)
    {
        DicAll(obj, out var components);
        var missing = new List<string>();
        foreach (var field in BoundFields.Of(owner.GetType()))
        {
            var part = components.GetValueOrDefault(field.Name);
            var fits = field.FieldType.IsInstanceOfType(part);
            field.SetValue(owner, fits ? part : null);
            if (!fits)
                missing.Add(field.Name);
        }
        return missing;
    }
}
