namespace Emberway;

/// <summary>The battle effects that are under way.</summary>
public sealed partial class Game
{
    public static readonly List<BattleEffect> battleEffects = [];

    /// <summary>Backwards: what an effect calls up waits for the next step.</summary>
    public static void UpdateBattleEffects(float dt)
    {
        for (var i = battleEffects.Count - 1; i >= 0; i--)
        {
            var effect = battleEffects[i];
            effect.Tick(dt);
            if (!effect.dead)
                continue;
            battleEffects.Remove(effect);
            effect.Cleanup();
        }
    }

    public static void ClearBattleEffects()
    {
        foreach (var effect in battleEffects)
            effect.Cleanup();
        battleEffects.Clear();
    }
}
