namespace Emberway;

public sealed partial class KeyItemInst
{
    KeyItemDef? _keyItemDef;

    public KeyItemDef? Def => _keyItemDef ??= DefManager.GetKeyItemDef(keyItemId);
}
