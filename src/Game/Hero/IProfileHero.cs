namespace Emberway;

/// <summary>What the profile asks of the hero and tells him.</summary>
public interface IProfileHero
{
    float GetAttributeValue(Attrib attribute);

    /// <summary>False while he is dying, dead or waiting.</summary>
    bool CanGainXP();

    void SetClassInst(CharacterClassInst inst);

    void RefreshAttributes();

    /// <summary>Health to full.</summary>
    void ResetHP();

    /// <summary>Draws him as he is dressed now.</summary>
    void RefreshEquipment();

    /// <summary>Takes what an item slot holds, or nothing, into the run.</summary>
    void SetBattleItem(int slotIndex, ItemInst? item);

    /// <summary>His damage a second if he wore that weapon instead of his own.</summary>
    float GetDPSWith(GearInstance weapon);
}
