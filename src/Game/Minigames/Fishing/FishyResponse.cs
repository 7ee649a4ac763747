namespace Emberway;

public class FishyResponse : BaseServerResponse
{
    public bool success;
    public AnglerData? anglerData;

    /// <summary>The catches that were added to the bag.</summary>
    public ItemInst[] newFishItemInsts = [];

    /// <summary>Called by the in-process server before it answers.</summary>
    public void AddNewFishItemInsts()
    {
        foreach (var item in newFishItemInsts)
            PlayerManager.AddItems(item.CloneIt(), setNewFlag: true, tryToEquip: false, refreshEquipCount: false);
    }
}
