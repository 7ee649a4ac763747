namespace Emberway;

public partial class GearFilter
{
    public List<Rarity> raritys = [];
    public List<GearType> types = [];
    public List<GearSubtype> subtypes = [];
    public List<DamageElement> damageTypes = [];
}
