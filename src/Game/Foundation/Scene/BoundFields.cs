/*
 * Works out by reflection, once per class, which fields InstaFinderUtils.BindAll has to fill, and
 * caches the list by type.
 */
using System.Reflection;

namespace Emberway;

/// <summary>Finds the fields of a class that are named like parts of its template.</summary>
static class BoundFields
{
    static readonly Dictionary<Type, FieldInfo[]> known = [];

    public static FieldInfo[] Of(Type owner)
    {
        if (!known.TryGetValue(owner, out var fields))
            known[owner] = fields = [.. Find(owner)];
        return fields;
    }

    static IEnumerable<FieldInfo> Find(Type owner)
    {
        // DeclaredOnly hides inherited fields, and reflection omits a parent's private ones, so
        // each parent contributes its own cached list, placed first.
        var above = owner.BaseType is { } parent && parent != typeof(object) ? Of(parent) : [];
        var own = owner.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
        return above.Concat(own.Where(IsPart));
    }

    static bool IsPart(FieldInfo field) =>
        field.FieldType.IsAssignableTo(typeof(Component)) && field.Name.EndsWith(InstaFinderUtils.Suffix(field.FieldType), StringComparison.Ordinal);
}
