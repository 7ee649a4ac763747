namespace Emberway;

public class WalletDef
{
    public int keyItemId;
    public long goldLimit;
}
