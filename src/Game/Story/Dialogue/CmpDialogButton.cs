/*
 * Shows one answer and passes its index to PopupDialog.Answer when clicked. Spawn creates the
 * button under a parent, SetContent then gives it text, click action and colours, and Destroy
 * hands it to the object pool under the same template name.
 */
namespace Emberway;

/// <summary>One of the answer buttons below a dialogue line.</summary>
public sealed class CmpDialogButton : OrvCmp
{
    const string CMP_NAME = "CmpDialogButton";

    OrvButton CmpDialogButton_OrvButton = null!;
    UISprite CmpDialogButton_UISprite = null!;
    OrvLabel ButtonLabel_OrvLabel = null!;

    public static CmpDialogButton? Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpDialogButton>(CMP_NAME, parent);

    public void SetContent(ChoiceButtonColor buttonColor, string localizationToken, int choiceId)
    {
        ButtonLabel_OrvLabel.Token = localizationToken;
        CmpDialogButton_OrvButton.Subscribe(choiceId, PopupDialog.Answer, SoundFXType.UiClickPositive);
        // The window stays open for the next question.
        CmpDialogButton_OrvButton.meaning = new object();
        // A number outside the enum leaves sprite and stroke as they are; text and click action
        // are already set by then.
        if (!Enum.IsDefined(buttonColor))
            return;
        // LightBlue gives "button_small_lightblue", so a renamed or added enum member needs a
        // sprite of the matching name.
        CmpDialogButton_UISprite.Sprite = "button_small_" + buttonColor.ToString().ToLowerInvariant();
        ButtonLabel_OrvLabel.Stroke = buttonColor switch
        {
            ChoiceButtonColor.Green => UILabelStrokeType.DarkGreen,
            ChoiceButtonColor.Red => UILabelStrokeType.Red,
            ChoiceButtonColor.Yellow => UILabelStrokeType.Brown,
            _ => UILabelStrokeType.Blue,
        };
    }

    public override void Destroy() => ObjectPooling.Despawn(this, CMP_NAME);
}
