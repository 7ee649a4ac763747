namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>Reads the largest tables while the player still looks at the hub.</summary>
    public void AsyncLoadDefs()
    {
        Game.LoadResAsync<MonsterDefs>("MonsterDefs");
        Game.LoadResAsync<GenEffectDefs>("GenEffectDefs");
        Game.LoadResAsync<MonsterMasteryKillDef>("MonsterMasteryKillDef");
        Game.LoadResAsync<LuckData>("LuckData");
        Game.LoadResAsync<DamageNumberData>("DamageNumberData");
        Game.LoadResAsync<ProjectileDefs>("ProjectileDefs");
    }
}
