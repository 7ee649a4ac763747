/*
 * Prepares the bonus events and answers whether one of a given type is running now.
 */
namespace Emberway;

public partial class BonusEventsDataFile
{
    /// <summary>
    /// Must run before BonusEventActive: without parsed dates no event counts as active.
    /// </summary>
    public void Init()
    {
        foreach (var bonus in defs)
            bonus.Init();
    }

    public bool BonusEventActive(BonusEventType type) => defs.Exists(bonus => bonus.type == type && bonus.Active(ServerManager.CurrentDateTime));
}
