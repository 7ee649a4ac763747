using System.Xml.Linq;

namespace Emberway.Engine;

/// <summary>
/// Templates based on others. An object with <c>from="UI/Parts/Button"</c> starts as a copy of that template, and its own content is merged into it:
/// values replace the copy's, children are merged with those of the same name.
/// </summary>
static class TemplateCopies
{
    public static XElement Complete(XElement element, string path)
    {
        if (element.Attribute("from") is not { } from)
            return element;
        var line = ((System.Xml.IXmlLineInfo)element).LineNumber;
        var text = Resources.ReadText(from.Value + ".xml") ?? throw new ContentException(path, line, $"there is no template \"{from.Value}\"");
        from.Remove();
        var copy = XElement.Parse(text, LoadOptions.SetLineInfo);
        Lay(element, copy);
        return Complete(copy, path);
    }

    static void Lay(XElement own, XElement copy)
    {
        foreach (var attribute in own.Attributes())
            copy.SetAttributeValue(attribute.Name, attribute.Value);
        foreach (var part in own.Elements().ToArray())
        {
            if (copy.Elements(part.Name).FirstOrDefault(other => AreSame(other, part)) is { } same)
            {
                Lay(part, same);
                continue;
            }
            part.Remove();
            copy.Add(part);
        }
    }

    /// <summary>Objects match by name, components by type.</summary>
    static bool AreSame(XElement one, XElement other) =>
        one.Name.LocalName != "Object" || one.Attribute("name")?.Value is { } name && name == other.Attribute("name")?.Value;
}
