/*
 * Compiles XML into a tree of nodes whose values are already converted, then builds scene objects
 * from that tree without touching the XML again. Parse runs Read over the elements, and Read
 * resolves inheritance, finds component types and stores setter and value pairs through AddValue.
 * The constructor then builds the Prototype, and Scene.Instantiate later calls Build for each
 * copy. Builds leave the root inactive, so the caller must place it and then apply Active.
 */
using System.Xml.Linq;

namespace Emberway.Engine;

/// <summary>
/// A compiled object template: a tree of objects, components and values that can be built any number of times. Elements are objects ("Object") or
/// components (their type's name); attributes are values. An object can be based on another template: see <see cref="TemplateCopies"/>.
/// </summary>
public sealed class Template
{
    readonly Node root;

    /// <summary>
    /// The root must be assigned before Build, which reads it. Building the prototype here also
    /// runs every setter once, at load time.
    /// </summary>
    Template(string path, Node root)
    {
        Path = path;
        this.root = root;
        Prototype = Build(true);
    }

    public string Path { get; }

    /// <summary>
    /// The object that other code keeps and passes to <see cref="Scene.Instantiate(SceneObject, System.Numerics.Vector3, float, Transform?)"/>.
    /// </summary>
    public SceneObject Prototype { get; }

    /// <summary>
    /// The root's own switch, which Build doesn't apply: Scene.Instantiate passes it to SetActive
    /// after placing the copy.
    /// </summary>
    internal bool Active => root.Active;

    sealed class Node
    {
        public string Name = "Object";
        public string Tag = "";
        public int? Layer;
        public bool Active = true;
        public readonly List<Part> Parts = [];
        public readonly List<Node> Children = [];
    }

    /// <summary>
    /// Values are converted once and applied in every build, so a reference such as an array is
    /// handed as the same instance to each copy.
    /// </summary>
    readonly record struct Part(Type Type, bool Enabled, List<(ValueSetter Set, object? Value)> Values);

    public static Template Parse(string path, string xml)
    {
        try
        {
            // Without SetLineInfo, the line numbers in content errors would be 0.
            return new Template(path, Read(XElement.Parse(xml, LoadOptions.SetLineInfo), path));
        }
        catch (System.Xml.XmlException error)
        {
            throw new ContentException(path, error.LineNumber, error.Message);
        }
    }

    static Node Read(XElement element, string path)
    {
        // Must come first: it merges the base template and removes "from", which would otherwise
        // reach AddValue as an unknown Transform value. Children pass through here too, so nested
        // objects can have a base of their own.
        element = TemplateCopies.Complete(element, path);
        var node = new Node();
        // An object's remaining attributes are values of its Transform. Part is a struct, but the
        // copy in node.Parts shares this Values list, so values added below still arrive there.
        Part transform = new(typeof(Transform), true, []);
        node.Parts.Add(transform);
        foreach (var attribute in element.Attributes())
        {
            var value = attribute.Value;
            switch (attribute.Name.LocalName)
            {
                case "name":
                    node.Name = value;
                    break;
                case "tag":
                    node.Tag = value;
                    break;
                case "layer":
                    node.Layer = Convert<int>(value, path, attribute);
                    break;
                case "active":
                    node.Active = Convert<bool>(value, path, attribute);
                    break;
                // Two numbers keep z at 1, where ValueReader would fill in 0: "2 3" becomes "2 3
                // 1".
                case "scale" when value.Split(' ', ',').Length == 2:
                    AddValue(transform, nameof(Transform.LocalScale), value + " 1", path, attribute);
                    break;
                default:
                    AddValue(transform, TransformNames.GetValueOrDefault(attribute.Name.LocalName, attribute.Name.LocalName), value, path, attribute);
                    break;
            }
        }
        foreach (var child in element.Elements())
        {
            if (child.Name.LocalName == "Object")
            {
                node.Children.Add(Read(child, path));
                continue;
            }
            var type = ComponentTypes.Find(child.Name.LocalName)
                ?? throw new ContentException(path, Line(child), $"there is no component \"{child.Name.LocalName}\"");
            // Only the exact text "false" disables a component. The attribute is skipped below
            // because Build applies it separately.
            var part = new Part(type, child.Attribute("enabled")?.Value != "false", []);
            foreach (var attribute in child.Attributes())
            {
                if (attribute.Name.LocalName != "enabled")
                    AddValue(part, attribute.Name.LocalName, attribute.Value, path, attribute);
            }
            node.Parts.Add(part);
        }
        return node;
    }

    static readonly Dictionary<string, string> TransformNames = new()
    {
        ["pos"] = nameof(Transform.LocalPosition),
        ["rot"] = nameof(Transform.LocalRotation),
        ["scale"] = nameof(Transform.LocalScale),
    };

    /// <summary>
    /// Looks up and converts at parse time, so an unknown name or unreadable value stops loading
    /// with its path and line, before any object is built.
    /// </summary>
    static void AddValue(Part part, string name, string text, string path, XObject place)
    {
        var setter = ValueSetter.Find(part.Type, name) ?? throw new ContentException(path, Line(place), $"{part.Type.Name} has no value \"{name}\"");
        if (!ValueReader.TryRead(setter.Type, text, out var value))
            throw new ContentException(path, Line(place), $"\"{text}\" is no {setter.Type.Name} for {part.Type.Name}.{name}");
        part.Values.Add((setter, value));
    }

    static T Convert<T>(string text, string path, XObject place) =>
        ValueReader.TryRead(typeof(T), text, out var value) ? (T)value! : throw new ContentException(path, Line(place), $"\"{text}\" is no {typeof(T).Name}");

    static int Line(XObject place) => ((System.Xml.IXmlLineInfo)place).LineNumber;

    /// <summary>Builds the whole tree inactive; the caller places and activates it.</summary>
    internal SceneObject Build(bool asTemplate)
    {
        // Only the root gets the reference, so Scene.Instantiate accepts the root of a built tree
        // but not an object below it.
        var built = Build(root, asTemplate);
        built.Template = this;
        return built;
    }

    /// <summary>
    /// The object stays inactive throughout, so setters run before OnCreate and OnEnable.
    /// OnParentChanged does run during the build, when a child is attached.
    /// </summary>
    static SceneObject Build(Node node, bool asTemplate)
    {
        var built = new SceneObject(node.Name, asTemplate) { Tag = node.Tag };
        if (node.Layer is { } layer)
            built.Layer = layer;
        foreach (var part in node.Parts)
        {
            // The SceneObject constructor has already added a Transform; adding the type again
            // would give the object a second one.
            var component = part.Type == typeof(Transform) ? built.Transform : built.Add(part.Type);
            component.Enabled = part.Enabled;
            foreach (var (set, value) in part.Values)
                set.Apply(component, value);
        }
        foreach (var child in node.Children)
        {
            var below = Build(child, asTemplate);
            // Attached without keeping the world placement, because the file's values are local.
            // The child's switch can be set now: it stays inactive in the tree until the root is
            // activated.
            below.Transform.SetParent(built.Transform, false);
            below.SetActive(child.Active);
        }
        return built;
    }
}
