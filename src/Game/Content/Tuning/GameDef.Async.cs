namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>As many as the busiest fight shows at once.</summary>
    const int SpriteEffects = 300;

    /// <summary>Reads the largest tables while the player still looks at the hub.</summary>
    public void AsyncLoadDefs()
    {
        Game.LoadResAsync<MonsterDefs>("MonsterDefs");
        Game.LoadResAsync<GenEffectDefs>("GenEffectDefs", defs => Game.Preload(defs?.Template, SpriteEffects));
        Game.LoadResAsync<MonsterMasteryKillDef>("MonsterMasteryKillDef");
        Game.LoadResAsync<LuckData>("LuckData");
        Game.LoadResAsync<DamageNumberData>("DamageNumberData");
        Game.LoadResAsync<ProjectileDefs>("ProjectileDefs");
    }
}
