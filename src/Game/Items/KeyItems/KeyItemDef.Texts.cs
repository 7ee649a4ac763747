using System.Globalization;

namespace Emberway;

public partial class KeyItemDef
{
    public string Name => Game.TEXT($"keyitem_name_{id}");

    public string Desc => Game.TEXT($"keyitem_desc_{id}").Replace("{VALUE}", value.ToString(CultureInfo.InvariantCulture));

    /// <summary>In the atlas of miscellaneous things.</summary>
    public string Icon => $"keyitem_icon_{id}";
}
