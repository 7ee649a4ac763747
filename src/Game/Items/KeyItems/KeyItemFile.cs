namespace Emberway;

public class KeyItemFile : BaseDataFile
{
    public KeyItemDef[] defs = [];
    public WalletDef[] walletDefs = [];

    public override void ProcessDataForDefEditor() => Sort(defs, def => def.id);
}
