namespace Emberway;

/// <summary>The hero's bombs in the air.</summary>
public sealed partial class Game
{
    public static readonly List<BattleItemBomb> bombs = [];

    /// <summary>Backwards: what a burst sets off waits for the next step.</summary>
    public static void UpdateBombs(float dt)
    {
        for (var i = bombs.Count - 1; i >= 0; i--)
        {
            var bomb = bombs[i];
            if (bomb.Tick(dt))
                continue;
            bombs.RemoveAt(i);
            ObjectPooling.Despawn(bomb);
        }
    }

    public static void ClearBombs()
    {
        foreach (var bomb in bombs)
            ObjectPooling.Despawn(bomb);
        bombs.Clear();
    }
}
