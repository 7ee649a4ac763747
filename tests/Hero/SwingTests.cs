using Emberway.Engine;

namespace Emberway.Tests.Hero;

public sealed class SwingTests : FightTest
{
    [Fact]
    public void A_swing_strikes_those_in_its_reach_once()
    {
        Monster[] near = [Put(0, 1), Put(0.4f, 1.2f)];
        var far = Put(0, 4);
        hero.UseWeapon();
        Assert.True(hero.IsAttacking);
        Until(() => !hero.IsAttacking, 2);
        Assert.All(near, monster => Assert.InRange(monster.CurHP, 900, 999));
        Assert.Equal(1000, far.CurHP);
    }
}
