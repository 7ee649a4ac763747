using Emberway.Engine;

namespace Emberway.Tests.Monsters;

public sealed class ZScratch
{
    [Fact]
    public void Numbers()
    {
        using var game = new Run.TestGame();
        var inst = PlayerManager.CurrentClassInst!;
        var text = "";
        foreach (var level in new[] { 1, 3, 5, 8, 11, 14, 17, 20, 24 })
        {
            inst.level = level;
            Game.player.Init(inst);
            Game.player.RefreshAttributes();
            text += $"{level}: hp {Game.player.GetMaxHP()} atk {Game.player.GetATK()} matk {Game.player.GetMATK()} def {Game.player.GetAttributeValue(Attrib.Defense)} speed {Game.player.GetAttributeValue(Attrib.Speed)} time {Game.player.GetAttributeValue(Attrib.AttackSpeed)} dps {Game.player.GetAttributeValue(Attrib.DPS)} weapon {Game.player.WeaponInst?.gearDefId}\n";
        }
        File.WriteAllText("/tmp/scratch/hero.txt", text + string.Join("\n", game.Complaints.Take(10)));
    }
}
