using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Story;

/// <summary>The explanation that appears with the first projectile that is thrown at the hero.</summary>
public sealed class FirstShotTests : RunTest
{
    [Fact]
    public void The_tip_for_projectiles_shows_every_projectile_of_the_first_area_in_its_window()
    {
        game.Until(() => UI.IsInHud());
        Game.teachesNewPlayers = true;
        var thrown = Game
            .Def.MonsterDefs.monsterDefDic.Values.Where(def => (int)def.foundIn == 1 && def.rangedData is not null)
            .Select(def => def.rangedData!.projectileType)
            .Where(Game.Def.enemyProjectileDefs.enemyProjectileData.ContainsKey)
            .Distinct()
            .ToArray();
        Assert.NotEmpty(thrown);
        Assert.All(thrown, type =>
        {
            EnemyProjectileManager.ClearProjectiles();
            SeenFlags.SetSeenFlag(SeenFlag.firstRangedEnemy, false);
            Game.CreateEnemyProjectile(Game.player.Position + new Vector2(0, 4), type, null, new DamageData(), false);
            game.Until(() => UI.activePopup is PopupTip, 1);
            game.Seconds(1.5f);
            var window = UI.activePopup!.Object.GetAllInChildren<UIPanel>().First(panel => panel.ClipInverse).Clip;
            Assert.True(Game.IsPaused());
            PopupTip.instance!.Skip();
            game.Until(() => !UI.IsShowingPopup());
            Assert.True(window is { Z: >= 20 and <= 160, W: >= 20 and <= 160 }, $"{window.Z} x {window.W}");
        });
    }
}
