namespace Emberway;

public partial class MonsterTierRandomDropTable
{
    public MonsterTier monsterTier;
    public MonsterTierRandomDropRow[] rows = [];
}
