namespace Emberway;

public partial class AttackChainId
{
    public int id;
}
