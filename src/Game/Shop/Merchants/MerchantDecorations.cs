namespace Emberway;

public class MerchantDecorations
{
    public string niceName = "MerchantDecor";
    public int id;
    public MerchantDecoration[] decorations = [];
}
