namespace Emberway;

/// <summary>Keeps a monster where it stands until it is let go. Bosses can't be held.</summary>
public sealed class MonsterHold
{
    readonly Living<Monster> held;

    public MonsterHold(Monster monster)
    {
        if (monster.IsBoss)
            return;
        held = monster;
        monster.positionContrained = true;
    }

    public void Release() => held.Value?.positionContrained = false;
}
