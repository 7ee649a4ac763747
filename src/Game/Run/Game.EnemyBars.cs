namespace Emberway;

/// <summary>What hangs over the monsters follows them, and the nearer ones' lie before the others'.</summary>
public sealed partial class Game
{
    public static readonly List<CmpHpBar> currentHPBars = [];
    public static readonly List<CmpEnemyStatusEffectBar> currentEnemyStatusEffectBars = [];

    static readonly List<Monster> byHeight = [];

    static void UpdateEnemyBars()
    {
        for (var i = currentHPBars.Count - 1; i >= 0; i--)
        {
            if (!currentHPBars[i].dead)
            {
                currentHPBars[i].SetPosition();
                continue;
            }
            currentHPBars[i].Despawn();
            currentHPBars.RemoveAt(i);
        }
        for (var i = currentEnemyStatusEffectBars.Count - 1; i >= 0; i--)
        {
            if (!currentEnemyStatusEffectBars[i].dead)
            {
                currentEnemyStatusEffectBars[i].SetPosition();
                continue;
            }
            currentEnemyStatusEffectBars[i].Despawn();
            currentEnemyStatusEffectBars.RemoveAt(i);
        }
        SortEnemyBars();
    }

    static void SortEnemyBars()
    {
        if (currentHPBars.Count + currentEnemyStatusEffectBars.Count == 0)
            return;
        byHeight.AddRange(ActorFactory.activeMonsterList);
        byHeight.Sort(static (a, b) => b.Transform.Position.Y.CompareTo(a.Transform.Position.Y));
        var depth = 0;
        foreach (var monster in byHeight)
        {
            monster.hpBar?.SetDepth(ref depth);
            monster.statusEffectBar?.SetDepth(ref depth);
        }
        byHeight.Clear();
    }
}
