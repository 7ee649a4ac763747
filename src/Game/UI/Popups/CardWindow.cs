using Emberway.Utils;

namespace Emberway;

/// <summary>The details of one card in a list. Arrows lead to the neighbouring cards, and from the last card to the first.</summary>
public abstract class CardWindow : UIWindow
{
    const float ArrowFadeTime = 0.3f;

    OrvButton LeftArrow_OrvButton = null!;
    OrvButton RightArrow_OrvButton = null!;
    UISprite LeftArrow_UISprite = null!;
    UISprite RightArrow_UISprite = null!;

    CmpInventoryItem[] cards = [];

    /// <summary>Null when the window was not opened from a list.</summary>
    protected CmpInventoryItem? card;

    protected override void OnMade()
    {
        LeftArrow_OrvButton.Subscribe(() => ChangeSelection(-1));
        RightArrow_OrvButton.Subscribe(() => ChangeSelection(1));
    }

    protected void TakeCard(CmpInventoryItem? shown, CmpInventoryItem[] list)
    {
        (card, cards) = (shown, list);
        ShowArrows(true);
    }

    protected void ShowArrows(bool shown)
    {
        shown &= card is not null && cards.Length > 1;
        LeftArrow_OrvButton.Object.SetActive(shown);
        RightArrow_OrvButton.Object.SetActive(shown);
    }

    /// <summary>The request that opens this window for another card.</summary>
    protected abstract UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list);

    public void ChangeSelection(int direction)
    {
        if (cards.Length == 0)
            return;
        var next = cards[(System.Array.IndexOf(cards, card) + direction + cards.Length) % cards.Length];
        next.ClearNewFlag();
        SetContent(RequestFor(next, cards));
        TweenRoutines.Pop(Window_UIWidget.Transform, 0.15f, 0.03f);
    }

    protected override IEnumerator TransInCR()
    {
        LeftArrow_UISprite.Alpha = RightArrow_UISprite.Alpha = 0;
        yield return base.TransInCR();
        FadeArrows(0, 1);
    }

    protected override IEnumerator TransOutCR()
    {
        FadeArrows(LeftArrow_UISprite.Alpha, 0);
        yield return base.TransOutCR();
    }

    void FadeArrows(float from, float to)
    {
        StartMotion(TweenRoutines.Fade(LeftArrow_UISprite, from, to, ArrowFadeTime));
        StartMotion(TweenRoutines.Fade(RightArrow_UISprite, from, to, ArrowFadeTime));
    }
}
