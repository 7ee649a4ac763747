/*
 * Launches the effects of weapon attacks: projectiles, souls, effects on the hero and battle
 * effects. The methods keep no state between calls; the caller passes in the hero, the level and
 * any counts, as SpecialAttack does when a charge is released. LaunchVolley creates its
 * projectiles at once, while LaunchOrbs and ReleaseSoulsCR spread theirs over time, so the hero
 * may have moved in between.
 */
namespace Emberway;

/// <summary>Effects that weapons release after a held touch or a number of hits.</summary>
static class WeaponSpecials
{
    const float OrbPause = 0.2f;
    const int MostVigilantes = 5;

    /// <summary>Projectiles side by side, straight up the road.</summary>
    public static List<Projectile> LaunchVolley(Player hero, ProjectileType type, AnimPaletteType palette, int level, int count, float spread)
    {
        var volley = new List<Projectile>();
        for (var i = 0; i < count; i++)
        {
            // Centres the row on the hero: 3 projectiles with spread 0.5 stand at -0.5, 0 and 0.5,
            // and 2 stand at -0.25 and 0.25.
            var offset = (i - 0.5f * (count - 1)) * spread;
            // One failed creation ends the volley; the caller gets those made so far, perhaps an
            // empty list.
            if (ProjectileManager.CreateProjectile(type, level, hero.Transform.Position.ModX(offset), hero, Vector2.UnitY) is not { } made)
                break;
            made.SetFromWeaponSpecial(palette);
            volley.Add(made);
        }
        return volley;
    }

    /// <summary>Projectiles one after another, each with its own target. The first one starts at once.</summary>
    public static Projectile? LaunchOrbs(Player hero, ProjectileType type, AnimPaletteType palette, int level, int count)
    {
        Projectile? first = null;
        for (var i = 0; i < count; i++)
            Game.DelayedInRun(Launch, i * OrbPause);
        // Can hold only an orb made before the loop ended, since a later one sets first when the
        // caller already has its value. A count of 0 gives null.
        return first;

        // Runs at each orb's own time, and so starts from where the hero is then.
        void Launch()
        {
            if (ProjectileManager.CreateProjectile(type, level, hero.Transform.Position, hero, Vector2.UnitY) is not { } orb)
                return;
            orb.FindRandomTarget(null);
            orb.SetFromWeaponSpecial(palette);
            first ??= orb;
        }
    }

    /// <summary>One projectile for every collected soul.</summary>
    public static IEnumerator ReleaseSoulsCR(Player hero, ProjectileType type, int level)
    {
        hero.PlayFullPaletteAnim(Game.Def.animPaletteDefs.iceAnim, 1);
        while (hero.SoulStacks > 0)
        {
            var soul = ProjectileManager.CreateProjectile(type, level, hero.Transform.Position, hero, Vector2.UnitY);
            if (ActorFactory.currentOnScreenMonsters.RandElement() is { } victim)
            {
                soul?.targetMonster = victim;
                // Taken out of the shared list so that the next soul picks another monster.
                ActorFactory.currentOnScreenMonsters.Remove(victim);
            }
            // Spends a stack whether or not a projectile or victim was found; without this the
            // loop wouldn't end.
            hero.RemoveStatusEffectType(StatusEffectType.Souls, 1);
            yield return Wait.SecondsWhile(Rng.Range(0.1f, 0.2f), Game.NotPaused);
        }
    }

    /// <summary>Shows an effect above the hero. Some effects lean to the side of the swing.</summary>
    public static void ShowOnHero(Player hero, GenEffectType type)
    {
        if (type == GenEffectType.None)
            return;
        var effect = Game.CreateGenEffect(hero.HeadPos, type, followTransform: hero.Transform);
        // Effects without clips for both sides get no direction here, nor does an effect shown
        // outside the two swings.
        if (effect.currentDef?.directionalClips is not { left: not null, right: not null })
            return;
        if (hero.CurrentAnimation == Player.ANIM_ATTACK)
            effect.SetDirection(GenEffectDirection.Left);
        else if (hero.CurrentAnimation == Player.ANIM_ATTACK_2)
            effect.SetDirection(GenEffectDirection.Right);
    }

    /// <param name="phases">The number of filled phases: some effects are repeated as often.</param>
    /// <param name="ofCombo">A combo's lunar beam doesn't get the bonus for charged attacks.</param>
    public static void HandleBattleEffectLaunch(Player hero, BattleEffectType type, int level, int phases, bool ofCombo)
    {
        // The cases with a when clause do nothing if there is no target, and types not listed do
        // nothing either.
        switch (type)
        {
            case BattleEffectType.Dark when Player.RandomTarget() is { } darkened:
                Game.SpawnBattleEffect(type, hero, level, darkened.HeadPos, true);
                break;
            case BattleEffectType.LightningBolt:
                Game.SpawnBattleEffect(type, hero, level, new Vector3(hero.HeadPos.AddY(2), 0), true);
                break;
            case BattleEffectType.NagaCurse:
                Game.SpawnBattleEffect(type, hero, level, new Vector3(hero.HeadPos, 0), true);
                break;
            case BattleEffectType.EarthSpike:
                Game.SpawnEarthSpikes(hero, level, phases, true);
                break;
            case BattleEffectType.DivinerAura:
                hero.AddOrbitingArmor(OrbitingArmorType.RadianceArmor, level, GenEffectType.RadianceCrystal, 25, 2, true, phases, 0.25f, 1);
                break;
            case BattleEffectType.LunarBeam when Player.RandomTarget() is { } moonlit:
                Game.SpawnLunarBeam(hero, level, moonlit.BodyPos, moonlit, !ofCombo);
                break;
            case BattleEffectType.GrandFinaleWeaponSpecial:
                Game.SpawnGrandFinaleWeaponSpecial(hero, level, true);
                break;
            case BattleEffectType.Vigilante:
                // A copy, so that shuffling leaves the shared list in its order. After the
                // shuffle, Take gives up to 5 different monsters at random: 5 out of 8, or all 3
                // out of 3.
                var victims = ActorFactory.currentOnScreenMonsters.ToList();
                victims.Shuffle();
                foreach (var monster in victims.Take(MostVigilantes))
                    Game.SpawnVigilanteBattleEffect(hero, level, monster, true);
                break;
            case BattleEffectType.WildGrowth:
                Game.SpawnWildGrowthWeaponSpecial(hero, level, true);
                break;
        }
    }
}
