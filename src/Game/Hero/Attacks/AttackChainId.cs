namespace Emberway;

public class AttackChainId
{
    public int id;
}
