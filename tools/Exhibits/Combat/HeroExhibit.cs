/*
 * Plays one act of the hero on the road of the base class. Show dresses him and remembers the
 * act's name, and Act turns a running clock into his input before the base class ticks the scene,
 * so that the input counts in the same step. The acts "run" and "trunk" need no input and are set
 * up wholly by Show. Trunks and loot droplets are ticked here because the base class leaves them
 * out.
 */
namespace Emberway;

/// <summary>
/// The hero on a meadow road: running, attacking goblins, guarding, charging, shooting, throwing loot into a chest, dying. MORE: the numbers of a
/// weapon, an armour and a helmet.
/// </summary>
public sealed class HeroExhibit : DuelExhibit
{
    public override string Kind => "hero";

    public override IEnumerable<string> Names => ["run", "fight", "guard", "charge", "bow", "trunk", "fall"];

    string act = "";
    float time;

    public override float Moment => 1.5f;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        PutOnRoad();
        ApplyAppearance(PlayerManager.displayData, more);
        Game.player.RefreshEquipment();
        Game.player.ContinueWalking();
        act = name;
        if (act == "trunk")
            PutUpTrunk(Game.player);
    }

    /// <summary>
    /// The words count by position, so a helmet needs a weapon and an armour before it. Missing
    /// words leave the look as it is, and one that isn't a number throws.
    /// </summary>
    static void ApplyAppearance(PlayerDisplayData look, IReadOnlyList<string> more)
    {
        if (more.Count > 0)
            look.weaponDefId = int.Parse(more[0]);
        if (more.Count > 1)
            look.armorDefId = int.Parse(more[1]);
        if (more.Count > 2)
            look.helmetDefId = int.Parse(more[2]);
    }

    /// <summary>Simulates the player's input.</summary>
    void Act(float dt)
    {
        var hero = Game.player;
        var before = time;
        time += dt;
        // The whole part of the clock changes once a second: a step from 0.98 to 1.01 brings
        // goblins, while the very first step, from 0, doesn't.
        if (act == "fight" && (int)before != (int)time)
            Meet(hero);
        if (act == "fight")
            hero.UseWeapon();
        if (act == "guard" && time > 1)
            hero.Block();
        if (act == "charge" && time is > 1 and < 4)
            hero.specialAttack.StartHoldingSpecial();
        if (act == "charge" && time > 4 && hero.specialAttack.inAction)
            hero.UseSpecialAttack();
        if (act == "bow" && (int)before != (int)time)
            hero.ShootBowEffect();
        // Only the step that crosses the first second passes both tests, so the health is set to
        // zero once.
        if (act == "fall" && time > 1 && before <= 1)
            hero.SetCurrentHP(0);
    }

    static void PutUpTrunk(Player hero)
    {
        hero.StopWalking(0);
        var loot = Game.currentStats!.collectedLoot;
        foreach (var id in (ReadOnlySpan<int>)[301, 2, 288])
            loot.Add(new GearInstance { gearDefId = id }.Init());
        Game.CreateTrunk(new TrunkNC(), hero.Position + new System.Numerics.Vector2(1.2f, 1.5f));
    }

    static void Meet(Player hero)
    {
        // These goblins stand at x = -0.9, 0 and 0.9 from the hero and, unlike those of Place,
        // keep their behaviour and normal health.
        for (var i = -1; i <= 1; i++)
            ActorFactory.CreateMonster(Game.Def.MonsterDefs.monsterDefs[0], 1, 1, hero.Transform.Position + new System.Numerics.Vector3(i * 0.9f, 4, 0));
    }

    public override void Tick(float dt)
    {
        Act(dt);
        base.Tick(dt);
        Game.UpdateTrunks(dt);
        Game.UpdateLootDroplets(dt);
    }
}
