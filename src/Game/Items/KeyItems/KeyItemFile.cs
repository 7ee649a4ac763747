namespace Emberway;

public partial class KeyItemFile : BaseDataFile
{
    public KeyItemDef[] defs = [];
    public WalletDef[] walletDefs = [];
}
