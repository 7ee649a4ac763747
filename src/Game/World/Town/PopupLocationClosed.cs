namespace Emberway;

/// <summary>Shown when nobody is at home: says who lives in the house, and why they are away.</summary>
public sealed class PopupLocationClosed : UIWindow
{
    OrvButton Close_OrvButton = null!;
    UILabel NameLabel_UILabel = null!;
    UILabel BodyLabel_UILabel = null!;
    UISprite Icon_UISprite = null!;

    VellTownNodeDef? _curNode;

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
    }

    protected override OrvButton? OnlyButton => Close_OrvButton;

    public override void SetContent(UIRequest request)
    {
        _curNode = request is PopupLocationClosedRequest closed ? Game.Def.vellTownDef.GetVellTownNode(closed.nodeDefId) : null;
        if (_curNode is null)
            return;
        Icon_UISprite.Sprite = _curNode.iconName;
        Icon_UISprite.MakePixelPerfect();
        NameLabel_UILabel.Text = Game.Def.charDefs.GetChar(_curNode.resident)?.FullName ?? "";
        BodyLabel_UILabel.Text = _curNode.NotInTownMessage(PlayerManager.npcStateData.GetNPCState(_curNode.resident));
    }

    /// <summary>Does nothing for a house that doesn't exist.</summary>
    protected override IEnumerator TransInCR()
    {
        if (_curNode is null)
        {
            Close();
            yield break;
        }
        yield return base.TransInCR();
    }
}
