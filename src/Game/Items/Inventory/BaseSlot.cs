namespace Emberway;

/// <summary>A slot that shows one thing for a class, or is empty.</summary>
public abstract class BaseSlot : OrvCmp
{
    const int SmallestSize = 7;
    const int LevelWidth = 23;

    public float lastClick;
    public IInventoryItem? data;

    /// <summary>The class whose levels and equipment are used.</summary>
    public CharacterClassInst? classInst;

    protected OrvButton? _button;

    public void SetButtonReference(OrvButton? button) => _button = button;

    public void SetClickCallback(Action? callback, SoundFXType clickSound) => _button?.Subscribe(callback, clickSound);

    public void SetLongPressCallback(Action? callback)
    {
        if (_button is not null)
            _button.longPressCallback = callback;
    }

    public virtual void SetContent(IInventoryItem? thing, CharacterClassInst? character) => (data, classInst) = (thing, character);

    /// <summary>Shows the level, in light blue when a bonus has raised it. Hidden below 1.</summary>
    protected void ShowLevel(OrvLabel label)
    {
        var (level, own) = data is { } thing && classInst is { } character ? (thing.GetModifiedLevel(character), thing.GetBaseLevel(character)) : (0, 0);
        label.label.Text = level >= 1 ? ThingLooks.LevelText(level) : "";
        label.SetColorAndStroke(level == own ? UILabelColorType.White : UILabelColorType.LightBlue, UILabelStrokeType.Black);
        FitLevel(label.label);
    }

    /// <summary>Keeps the level off the slot's frame: some languages write larger, and "Niv 46" is too wide even in the smallest letters.</summary>
    static void FitLevel(UILabel label)
    {
        if (label.Font?.InSize(SmallestSize).Font is not { } small || !label.Text.All(char.IsAscii))
            return;
        label.FontSize = SmallestSize;
        if (label.Text.Sum(letter => small.Find(letter).Advance) > LevelWidth)
            label.Text = label.Text.Replace(" ", "");
    }
}
