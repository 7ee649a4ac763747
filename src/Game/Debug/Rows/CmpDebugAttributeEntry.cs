/*
 * A pooled row with a name and a value: Spawn takes it from the template and fills both labels,
 * and Destroy gives it back under the same name.
 */
using System.Text.RegularExpressions;

namespace Emberway;

/// <summary>One attribute of the hero on the developer's screen.</summary>
public sealed partial class CmpDebugAttributeEntry : OrvCmp
{
    const string CMP_NAME = "CmpDebugAttributeEntry";

    UILabel AttributeName_UILabel = null!;
    UILabel AttributeValue_UILabel = null!;

    public static CmpDebugAttributeEntry Spawn(Transform parent, string label, string value)
    {
        var row = UIComponents.ObjFromTemplate<CmpDebugAttributeEntry>(CMP_NAME, parent)!;
        // Long names continue on a second line.
        row.AttributeName_UILabel.Text = WordStart().Replace(label, "\u00AD");
        row.AttributeValue_UILabel.Text = value;
        return row;
    }

    /// <summary>
    /// Matches the empty place between a small letter or digit and a capital, so no character is
    /// lost: "MaxHP" may break before "HP", but not inside it.
    /// </summary>
    [GeneratedRegex("(?<=[a-z0-9])(?=[A-Z])")]
    private static partial Regex WordStart();

    public override void Destroy() => ObjectPooling.Despawn(this, CMP_NAME);
}
