/*
 * Groups a set of merchant decorations under an id and a name.
 */
namespace Emberway;

public partial class MerchantDecorations
{
    public string niceName = "MerchantDecor";
    public int id;
    public MerchantDecoration[] decorations = [];
}
