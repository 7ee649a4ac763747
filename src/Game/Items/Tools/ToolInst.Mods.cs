namespace Emberway;

/// <summary>The one modification on the tool.</summary>
public sealed partial class ToolInst
{
    /// <summary>The tool must be in the hero's hand and good enough.</summary>
    public bool CanEquipMod(ToolModDef mod) =>
        mod.id != equippedModDefId && level >= mod.unlockLevel && PlayerManager.CurrentClassInst is { } current && IsEquipped(current);

    public bool TryEquipMod(ToolModDef mod)
    {
        if (!CanEquipMod(mod))
            return false;
        equippedModDefId = mod.id;
        PlayerManager.SavePlayerData(false);
        return true;
    }

    /// <summary>Levels may have been raised since the save was written.</summary>
    public void DropModAboveLevel()
    {
        if (ToolDef is { modificationDefIds.Length: > 0 } def && DefManager.GetToolModDef<ToolModDef>(equippedModDefId)?.unlockLevel > level)
            equippedModDefId = def.DefaultModDefId;
    }
}
