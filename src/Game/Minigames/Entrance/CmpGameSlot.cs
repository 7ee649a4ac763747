namespace Emberway;

/// <summary>An entry in the list of minigames or dungeons: its icon, or a lock until the player has found its entrance.</summary>
public abstract class CmpGameSlot : OrvCmp
{
    const string MysteryIcon = "area_icon_mystery";

    UISprite icon_UISprite = null!;
    Transform lock_T = null!;
    Transform dim_T = null!;
    Transform selectedFrame_T = null!;
    Transform new_Icon_T = null!;

    /// <summary>The index in the whole list.</summary>
    public int selectionIndex;

    public abstract OrvButton Button { get; }

    protected abstract BoxCollider2D Collider { get; }

    /// <summary>Marks the entry as seen. Returns false when there was nothing new.</summary>
    protected abstract bool SeeNews();

    protected static T Spawn<T>(string template, Transform parent)
        where T : CmpGameSlot, new()
    {
        var made = UIComponents.ObjFromTemplate<T>(template, parent)!;
        made.SetSelected(false);
        return made;
    }

    protected void ShowNothing()
    {
        Collider.Enabled = false;
        foreach (var part in (Transform[])[dim_T, lock_T, new_Icon_T])
            part.SetActive(false);
        icon_UISprite.Sprite = "";
    }

    protected void Show(string icon, string atlas, bool found, bool isNew, bool dimmed = false)
    {
        Collider.Enabled = true;
        icon_UISprite.Atlas = Resources.Load<SpriteSet>(found ? atlas : "Atlases/UI");
        icon_UISprite.Sprite = found ? icon : MysteryIcon;
        icon_UISprite.Color = found ? Colors.NORMAL_COLOR : Colors.DISABLED_COLOR;
        lock_T.SetActive(!found);
        dim_T.SetActive(dimmed);
        new_Icon_T.SetActive(isNew);
    }

    void SetSelected(bool active) => selectedFrame_T.SetActive(active);

    /// <summary>Called when the player leaves the list and has looked at all of it.</summary>
    public static void SeeAll(IEnumerable<CmpGameSlot> slots)
    {
        foreach (var slot in slots)
            slot.SeeNews();
    }

    /// <summary>Selects the slot with that index and deselects all others.</summary>
    public static T? SetSelected<T>(List<T> slots, int selectedIndex)
        where T : CmpGameSlot
    {
        foreach (var slot in slots)
            slot.SetSelected(slot.selectionIndex == selectedIndex);
        var selected = slots.Find(slot => slot.selectionIndex == selectedIndex);
        if (selected?.SeeNews() != true)
            return selected;
        selected.new_Icon_T.SetActive(false);
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        Game.SaveLocalDataToDisk();
        return selected;
    }
}
