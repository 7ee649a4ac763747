/*
 * Fills objects from outlines by reflection, so that a new public field can be set from the text
 * files without new reading code. Fill calls Set for each child line, and Set finds the field and
 * has Read convert the value. Records nest, because ReadRecord calls Fill again for the lines
 * below.
 */
using System.Reflection;

namespace Emberway;

/// <summary>Sets an object's public fields from the lines below an outline: "radius 2" sets radius.</summary>
public static class OutlineFields
{
    const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public;

    public static void Fill(object target, Outline from)
    {
        foreach (var line in from.Below)
            Set(target, line);
    }

    public static void Set(object target, Outline line)
    {
        // The key must match the field's name exactly, including case; properties aren't found.
        var field = target.GetType().GetField(line.Key, Fields) ?? throw line.Fault($"{target.GetType().Name} has no value \"{line.Key}\"");
        // The present value is handed on because lists and arrays are extended, not replaced.
        field.SetValue(target, Read(field.FieldType, field.GetValue(target), line));
    }

    static object Read(Type type, object? present, Outline line)
    {
        // ValueReader goes first; the cases below only see types or texts that it doesn't read.
        if (ValueReader.TryRead(type, line.Value, out var value))
            return value!;
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return ReadList(type.GenericTypeArguments[0], (IList)(present ?? Activator.CreateInstance(type)!), line);
        if (type.IsArray)
            return ReadArray(type.GetElementType()!, (Array?)present, line);
        // A record stands on the lines below its key, so its own line must have no value. It
        // replaces the present object, and fields that aren't listed get the defaults of a new
        // one.
        if (type.IsClass && type != typeof(string) && line.Value == "")
            return ReadRecord(type, line);
        throw line.Fault($"\"{line.Value}\" is no {type.Name}");
    }

    /// <summary>Plain values are listed on one line; for records, each line adds one.</summary>
    static IList ReadList(Type item, IList list, Outline line)
    {
        // With lines below, this line adds one record; otherwise its value is split at commas, and
        // an empty value adds nothing.
        if (line.Below.Count > 0)
        {
            list.Add(ReadRecord(item, line));
            return list;
        }
        foreach (var word in line.Value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            list.Add(ValueReader.TryRead(item, word, out var value) ? value : throw line.Fault($"\"{word}\" is no {item.Name}"));
        return list;
    }

    static Array ReadArray(Type item, Array? present, Outline line)
    {
        // An array can't grow, so its items are copied to a list, extended there and copied to a
        // new array.
        var list = ReadList(item, new List<object>(present?.Cast<object>() ?? []), line);
        var array = Array.CreateInstance(item, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    static object ReadRecord(Type type, Outline line)
    {
        var record = Activator.CreateInstance(type)!;
        Fill(record, line);
        return record;
    }
}
