namespace Emberway;

/// <summary>A place for one owned thing, with a button.</summary>
public abstract class BaseSlot : OrvCmp
{
    public IInventoryItem? data;

    /// <summary>For whom the thing is shown.</summary>
    public CharacterClassInst? classInst;

    OrvButton? _button;

    public void SetButtonReference(OrvButton? button) => _button = button;

    public void SetClickCallback(Action? callback, SoundFXType clickSound) => _button?.Subscribe(callback, clickSound);

    public void SetLongPressCallback(Action? callback)
    {
        if (_button is not null)
            _button.longPressCallback = callback;
    }

    public virtual void SetContent(IInventoryItem? data, CharacterClassInst? character) => (this.data, classInst) = (data, character);
}
