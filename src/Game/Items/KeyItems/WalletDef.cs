namespace Emberway;

public partial class WalletDef
{
    public int keyItemId;
    public long goldLimit;
}
