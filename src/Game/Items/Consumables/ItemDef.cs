namespace Emberway;

public partial class ItemDef
{
    public int id;
    public string iconOverrideName = "";
    public bool disabled;
    public int maxQuantity;
    public Rarity rarity;
    public bool canBeRandomlyChosen = true;
    public bool showInInventory = true;
    public ItemType type;
    public ItemSubtype subtype;
    public ItemSharedCooldownType sharedCooldownType;
    public int cooldownSeconds;
    public CurrencyType currencyType;
    public int cost;
    public List<DelayedSoundFX> useSounds = [];
    public SoundSequenceType soundSequence;
    public int useRequiredLevel = 1;
    public CharacterClass useRequiredClass = CharacterClass.None;
    public float value1;
    public float value2;
    public float value3;
}
