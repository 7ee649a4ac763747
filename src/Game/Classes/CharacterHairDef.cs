/*
 * Plain data for one hair: its id and whether it must be bought.
 */
namespace Emberway;

public class CharacterHairDef
{
    public int id;
    public bool mustBuy;
}
