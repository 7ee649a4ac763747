namespace Emberway;

public class KeyItemFile : BaseDataFile
{
    public KeyItemDef[] defs = [];
    public WalletDef[] walletDefs = [];
}
