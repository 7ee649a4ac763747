namespace Emberway;

/// <summary>One attribute with its short name. An arrow beside it shows the direction of a change.</summary>
public sealed class CmpStat : OrvCmp
{
    public const string CMP_NAME = "CmpStat";
    public const string Increase = "icon_attr_increase";
    public const string Decrease = "icon_attr_decrease";

    const float Bob = 1.5f;

    UILabel CmpStat_UILabel = null!;
    OrvLabel value_OrvLabel = null!;
    UISprite miniIcon_UISprite = null!;
    TweenPosition? arrowTweener;
    Vector3 arrowLocalStartPosition;

    public static CmpStat Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpStat>(CMP_NAME, parent)!;
        if (row.arrowTweener is null)
        {
            row.arrowLocalStartPosition = row.miniIcon_UISprite.Transform.LocalPosition;
            row.arrowTweener = UI.AddTweenFromTo(
                row.miniIcon_UISprite.Object,
                row.arrowLocalStartPosition.Vec2(),
                row.arrowLocalStartPosition.Vec2(),
                UI.curves.playerStatArrow
            );
        }
        return row;
    }

    public void SetProperties(string name, string valueText, string arrowImage, bool timeBuffed)
    {
        (CmpStat_UILabel.Text, value_OrvLabel.label.Text, miniIcon_UISprite.Sprite) = (name, valueText, arrowImage);
        var (color, stroke) = arrowImage switch
        {
            Increase => (UILabelColorType.Green, UILabelStrokeType.DarkGreen),
            Decrease => (UILabelColorType.Red, UILabelStrokeType.Red),
            _ when timeBuffed => (UILabelColorType.LightBlue, UILabelStrokeType.Black),
            _ => (UILabelColorType.White, UILabelStrokeType.Black),
        };
        value_OrvLabel.SetColorAndStroke(color, stroke);
        arrowTweener!.To = arrowLocalStartPosition + new Vector3(0, arrowImage == Increase ? Bob : -Bob, 0);
        arrowTweener.Enabled = arrowImage != "";
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
