/*
 * Decides whether news can be shown: enabled, started and, if limited, not yet over.
 */
namespace Emberway;

public partial class NewsDef
{
    public bool Available()
    {
        var now = ServerManager.CurrentDateTime;
        var start = showTime.ToDateTime;
        return enabled && now >= start && (!showAvailableFor || now < start.AddMinutes(availableMinutes));
    }
}
