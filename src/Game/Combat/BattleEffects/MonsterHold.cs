namespace Emberway;

/// <summary>Keeps a monster in its place until it is released. Bosses can't be held.</summary>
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
