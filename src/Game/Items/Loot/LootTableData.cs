namespace Emberway;

public partial class LootTableData
{
    public int version;
    public List<LootTable> tables = [];
    public List<AppliedTables> enemyTables = [];
    public List<AppliedTables> levelTables = [];
    public List<AppliedTables> areaTables = [];
    public List<MonsterTierRandomDropTable> monsterTierRandomDropTables = [];
}
