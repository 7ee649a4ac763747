/*
 * Runs the level-up show from one call to PlayLevelUpEffect: sounds, a shake, two lights that
 * follow the hero, a palette animation, rewards and a blast against monsters. Some steps happen at
 * once, the others go through Game.DelayedInRun with delays of 0.1 to 0.3. The delayed steps hold
 * the player and read his place and strength only when they run.
 */
namespace Emberway;

/// <summary>What the whole screen sees when the hero gains a level.</summary>
public static partial class EffectManager
{
    const float LevelUpReach = 10;

    /// <summary>The light is drawn around a place that lies this far below him.</summary>
    static readonly Vector2 levelUpOffset = new(0, -3.125f);

    public static void PlayLevelUpEffect(Player player)
    {
        Audio.PlaySound(SoundFXType.BattlePlayerLevelup);
        CameraController.MediumScreenShake();
        var behind = FollowHero(player, GenEffectType.LevelUpBG);
        FollowHero(player, GenEffectType.LevelUpFG);
        // The place is read when the callback runs, so the scorch appears where the light is by
        // then, not where it began.
        behind.onKill = () => Game.CreateGenEffect(behind.Transform.Position.Vec2(), GenEffectType.LevelUpScorch);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperActivated);
        DropRewards(player);
        player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.yellowAnim, 0.5f);
        Game.DelayedInRun(() => Blast(player), 0.3f);
    }

    static GenEffect FollowHero(Player player, GenEffectType type)
    {
        var effect = Game.CreateGenEffect(player.Position + levelUpOffset, type, followTransform: player.Transform);
        effect.currentOffset = levelUpOffset;
        return effect;
    }

    static void DropRewards(Player player)
    {
        // Center is called inside the lambda, so a hero who has moved on meanwhile still gets the
        // droplets beside him.
        Game.DelayedInRun(() => Game.CreateDropletBurst(Center(player) + new Vector3(0, 1.5f, 0), 3, LootItemTypes.ember_droplet, 0, 0.05f, 1), 0.2f);
        Game.CreateDroplet(Center(player), LootItemTypes.skill_star_droplet);
        Game.DelayedInRun(() => Game.CreateDroplet(Center(player), LootItemTypes.skill_star_droplet), 0.1f);
        if (player.GetLevel() > DefManager.globalPlayerDataFile.minimumPlayerLevelPotionDrop)
            Game.DelayedInRun(() => Game.CreateDroplet(Center(player), LootItemTypes.heal_potion), 0.1f);
    }

    static Vector3 Center(Player player) => new(player.CenterPos, 0);

    /// <summary>
    /// The amount is fixed when the blast goes off, so it uses the ATK and MATK that the hero has
    /// at that moment.
    /// </summary>
    static void Blast(Player player) => Game.DamageMonstersInRadius(player.Position, new DamageData
    {
        attackType = AttackType.Other,
        minimumRadius = LevelUpReach,
        maximumRadius = LevelUpReach,
        amount = player.GetATK() + player.GetMATK(),
        ignoresDefense = true,
    });
}
