/*
 * Holds the bonus events from the data and checks them against the server's time.
 */
namespace Emberway;

public class BonusEventsDataFile : BaseDataFile
{
    public List<BonusEventDef> defs = [];

    /// <summary>
    /// Parses the date texts once, so that later checks only compare times.
    /// </summary>
    public void Init()
    {
        foreach (var bonus in defs)
            bonus.Init();
    }

    /// <summary>
    /// One running event of the type is enough; an empty list gives false.
    /// </summary>
    public bool BonusEventActive(BonusEventType type) => defs.Exists(bonus => bonus.type == type && bonus.Active(ServerManager.CurrentDateTime));
}
