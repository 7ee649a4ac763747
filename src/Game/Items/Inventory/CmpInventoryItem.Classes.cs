/*
 * Draws the card of a character class and switches to that class on request. RefreshClass offers
 * the switch button for an owned class that isn't the current one, and shows the unlock rule for
 * one not owned. SendInSwitchRequest checks the same conditions again and refuses while another
 * request is running.
 */
namespace Emberway;

public sealed partial class CmpInventoryItem
{
    OrvButton ClassSwitchButton_OrvButton = null!;
    OrvLabel ClassUnlockCondition_OrvLabel = null!;

    void RefreshClass(CharacterClassDef def)
    {
        var owned = PlayerManager.GetClassInstance(def.id) is not null;
        Offer(ClassSwitchButton_OrvButton, owned && def.id != PlayerManager.CurrentCharacterClass, SwitchClass);
        DisabledOverlay_T.SetActive(!owned);
        // Called for the rule text alone; ownership, not the returned value, decides what is
        // shown.
        def.CanEquip(out var rule);
        ClassUnlockCondition_OrvLabel.Object.SetActive(!owned);
        ClassUnlockCondition_OrvLabel.label.Text = rule;
        Bg_OrvButton.clickCallback = ClassDetails;
    }

    public void ClassDetails()
    {
        ClearNewFlag();
        UI.ShowClassDetails(this);
    }

    public void SwitchClass() => SendInSwitchRequest();

    void SendInSwitchRequest()
    {
        if (
            PlayerManager.processingRequest
            || characterClassDef is not { } def
            || def.id == PlayerManager.CurrentCharacterClass
            || PlayerManager.GetClassInstance(def.id) is null
        )
            return;
        Audio.PlaySound(SoundFXType.UiClassChanged);
        flashOnRefresh = true;
        PlayerManager.TrySwitchCharacter(def.id);
        Changed(false);
    }
}
