using Emberway.Utils;

namespace Emberway;

/// <summary>A line in a list of loot.</summary>
public sealed class CmpMiniLoot : OrvCmp
{
    public const int HEIGHT = 17;
    const string CMP_NAME = "CmpMiniLoot";

    OrvButton button_OrvButton = null!;
    OrvLabel desc_OrvLabel = null!;
    UISprite icon_UISprite = null!;
    UISprite selectionFrame_UISprite = null!;
    UISprite WhiteBox_UISprite = null!;

    Action<CmpMiniLoot>? _clickCallback;
    public ILootDrop? loot;
    public int selectionIndex;

    public static CmpMiniLoot Spawn(Transform parent)
    {
        var line = UIComponents.ObjFromTemplate<CmpMiniLoot>(CMP_NAME, parent)!;
        (line.loot, line._clickCallback) = (null, null);
        line.SetSelected(false);
        return line;
    }

    public void SetContent(ILootDrop drop, int index, Action<CmpMiniLoot>? clickCallback)
    {
        (loot, selectionIndex, _clickCallback) = (drop, index, clickCallback);
        transform.SiblingIndex = index;
        button_OrvButton.clickCallback = OnClicked;
        desc_OrvLabel.label.Text = drop.GetLootDropMiniLootName();
        // The row has room for one line: a long name does without the level.
        if (desc_OrvLabel.label.LineCount > 1)
            desc_OrvLabel.label.Text = drop.GetLootDropName();
        desc_OrvLabel.SetColorAndStroke(drop.GetLootDropNameColorType(), drop.GetLootDropNameStrokeType());
        icon_UISprite.Sprite = drop.GetLootDropIconSpriteName();
        icon_UISprite.MakePixelPerfect();
        WhiteBox_UISprite.Alpha = 0;
    }

    public void SetSelected(bool active) => selectionFrame_UISprite.Object.SetActive(active);

    public void OnClicked() => _clickCallback?.Invoke(this);

    public IEnumerator PopCR(float delay)
    {
        gameObject.SetActive(false);
        yield return Wait.Seconds(delay);
        gameObject.SetActive(true);
        TweenRoutines.Pop(transform);
        Game.StartCR(TweenRoutines.Fade(WhiteBox_UISprite, 0.5f, 0, 0.1f));
        yield return null;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
