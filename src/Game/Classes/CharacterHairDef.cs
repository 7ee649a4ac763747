namespace Emberway;

public partial class CharacterHairDef
{
    public int id;
    public bool mustBuy;
}
