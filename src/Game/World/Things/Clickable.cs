namespace Emberway;

/// <summary>A character beside the road whom the player can talk to any number of times.</summary>
public sealed class Clickable : TappableThing
{
    ClickableNC currentNodeCmp = null!;
    SpriteRenderer Notif_SpriteRenderer = null!;

    public void Init(ClickableNC component)
    {
        currentNodeCmp = component;
        SetUp(
            component,
            component.idleClip,
            component.onCickClip,
            component.afterClickClip,
            component.paletteSprite,
            component.paletteVariation,
            component.sortingLayer
        );
        UpdateNotifier();
        SortByHeight(component.sortingLayerOffset);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (Game.state == GameState.Playing && IsTapped())
            HandleClick();
    }

    public void UpdateNotifier() => Notif_SpriteRenderer.Object.SetActive(false);

    public void HandleClick()
    {
        AnswerTap();
        var talk = currentNodeCmp.onClickDialog;
        switch (currentNodeCmp.clickType)
        {
            case ClickableNC.ClickableType.Ruzado when !Game.player.leavingOutpost:
                SubScreenRuzado.currentDialogTree = talk;
                UI.ShowSubScreen(UISubType.SubScreenRuzado);
                break;
            case ClickableNC.ClickableType.Dialog when talk is not null:
                DialogueTreeManager.BeginNewDialogueTree(talk);
                break;
            case ClickableNC.ClickableType.Mixy or ClickableNC.ClickableType.Moxie or ClickableNC.ClickableType.Halmon:
                TalkAndTrade(talk, currentNodeCmp.clickType - ClickableNC.ClickableType.Mixy + 1);
                break;
        }
    }

    static void TalkAndTrade(DialogueTree? talk, int merchant)
    {
        if (talk is null)
            UI.ShowMerchant(merchant, true);
        else
            DialogueTreeManager.BeginNewDialogueTree(talk, () => UI.ShowMerchant(merchant, true));
    }
}
