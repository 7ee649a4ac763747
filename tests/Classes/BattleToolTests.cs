namespace Emberway.Tests.Classes;

public sealed class BattleToolTests : PowerTest
{
    BattleTool Tool => hero.battleTool!;

    T Carry<T>(BattleToolType tool, int mod, int level = 1)
        where T : ToolModDef
    {
        Tool.Init(
            hero,
            new ToolInst
            {
                toolDefId = (int)tool,
                level = level,
                equippedModDefId = mod,
            }
        );
        return DefManager.GetToolModDef<T>(mod)!;
    }

    static float[] Angles => [.. ProjectileManager.activeProjectiles.Select(arrow => arrow.ProjectileTransform.Rotation + 90)];

    [Theory]
    [InlineData(1, 90, 90)]
    [InlineData(9, 50, 130)]
    [InlineData(12, 48.75f, 131.25f)]
    public void Arrows_of_the_magic_bow_spread_evenly(int arrows, float first, float last)
    {
        var bow = Carry<MagicBowModDef>(BattleToolType.MagicBow, 4);
        (bow.arrowAmountBase, bow.arrowAmountGrowth) = (arrows, 0);
        Tool.Use();
        Fly(1);
        Assert.Equal((arrows, first, last), (Angles.Length, MathF.Round(Angles.Min(), 2), MathF.Round(Angles.Max(), 2)));
        Assert.All(ProjectileManager.activeProjectiles, arrow => Assert.Same(Tool.toolInst, arrow.damageData.toolInst));
    }

    [Theory]
    [InlineData(BattleToolType.MagicBow, 4, 25, 7)]
    [InlineData(BattleToolType.MagicBow, 4, 100, 1)]
    [InlineData(BattleToolType.MegaHammer, 16, 25, 10)]
    public void A_tool_can_be_used_again_after_its_cooldown(BattleToolType tool, int mod, float decrease, int seconds)
    {
        Carry<ToolModDef>(tool, mod).cooldown = 10;
        Have(Attrib.RangedToolCooldownDecrease, decrease);
        Have(Attrib.ToolCooldownSpeed, 100);
        var uses = 0;
        Tool.onBattleToolUse += () => uses++;
        Tool.Use();
        Tool.Use();
        Assert.Equal(1, uses);
        Assert.Equal(seconds / 2f, Until(() => !hero.HasToolOnCooldown()), 0.05f);
        Tool.Use();
        Assert.Equal(2, uses);
    }

    [Fact]
    public void Ghosts_leave_the_urn_one_by_one_and_alternate_sides()
    {
        Carry<AncientUrnModDef>(BattleToolType.AncientUrn, 12);
        Tool.Use();
        Wait(0.1f);
        Assert.Single(ProjectileManager.activeProjectiles);
        Wait(0.2f);
        Assert.Equal([1, -1], ProjectileManager.activeProjectiles.Select(ghost => ghost.currentSinWaveAxis.X));
    }

    [Fact]
    public void The_Mega_Hammer_hits_after_a_delay_and_triggers_nearby_things()
    {
        var hammer = Carry<MegaHammerModDef>(BattleToolType.MegaHammer, 16, 3);
        (hammer.damageBase, hammer.damageGrowth, hammer.debrisCountBase, hammer.stunChanceBase) = (50, 10, 0, 100);
        hammer.damageData.ignoresDefense = true;
        var (monster, setOff) = (Put(0, 1.5f, 100000), 0);
        var hits = Hits(monster);
        Tool.additionalCollisionChecks.Add(new CircleCollisionObj(0.2f, hero.HeadPos, () => setOff++, null, default));
        Tool.additionalCollisionChecks.Add(new CircleCollisionObj(0.2f, hero.HeadPos + new System.Numerics.Vector2(0, 9), () => setOff++, null, default));
        Tool.Use();
        Wait(1);
        Assert.Equal(0.6f, Assert.Single(hits), 0.05f);
        Assert.Equal((70, 1, 1), ((int)MathF.Round(Lost(monster)), setOff, Tool.additionalCollisionChecks.Count));
        Assert.True(monster.HasStatusEffect(StatusEffectType.Stun));
    }
}
