/*
 * Shows the pages of a list as dots. Populate creates them unselected, with indexes from 0, and
 * the owner then marks the current page through SetSelected.
 */
namespace Emberway;

/// <summary>The dot that stands for a page of a list.</summary>
public sealed class CmpMiniSelection : OrvCmp
{
    const string cmpName = "CmpMiniSelection";

    UISprite CmpMiniSelection_UISprite = null!;

    public int index;

    public static CmpMiniSelection Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMiniSelection>(cmpName, parent)!;

    public static void Populate(List<CmpMiniSelection> list, UIGrid grid, int count)
    {
        // Appends without clearing the list, so it should be empty at the call.
        for (var i = 0; i < count; i++)
        {
            var dot = Spawn(grid.Transform);
            dot.transform.SiblingIndex = dot.index = i;
            dot.SetSelected(false);
            list.Add(dot);
        }
        grid.Reposition();
    }

    public void SetSelected(bool select)
    {
        CmpMiniSelection_UISprite.Sprite = select ? "page_highlight" : "page_dot";
        // Has to follow the change of sprite, because it fits the size to the sprite that is set.
        CmpMiniSelection_UISprite.MakePixelPerfect();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
