/*
 * Builds a small scene with a hero and a camera and fills it with droplets chosen by name. Show
 * calls Prepare first, which sets the player, the stats and the playing state in Game before any
 * droplet exists; one of three branches then creates the droplets. After that, Tick moves the
 * scene on by passing each time step to the animators and the droplets.
 */
namespace Emberway;

/// <summary>
/// Droplets before the hero: every kind side by side, a burst of the types that MORE names, or the moment in which he holds up something rare.
/// </summary>
public sealed class LootExhibit : Exhibit
{
    const int Columns = 7;

    /// <summary>
    /// Gold stands in the list twice, so a burst without further names throws five droplets, two of
    /// them gold.
    /// </summary>
    static readonly LootItemTypes[] usual = [LootItemTypes.goldDroplet, LootItemTypes.goldDroplet, LootItemTypes.smDropletHP, LootItemTypes.lgDropletEXP, LootItemTypes.smDropletSuper];

    public override string Kind => "loot";

    public override IEnumerable<string> Names => ["all", "burst", "retrieved"];

    public override float Moment => 0.2f;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        Prepare();
        // Names other than "all" and "burst" end in the last branch. Enum.Parse throws when a word
        // in MORE isn't the exact name of a type.
        if (name == "all")
            LineUp();
        else if (name == "burst")
            Burst(more.Count > 0 ? [.. more.Select(Enum.Parse<LootItemTypes>)] : usual);
        else
            Game.CreateGenericDroplet(new Vector3(0, 0.5f, 0), new KeyItemInst { keyItemId = (int)KeyItemTypes.DungeonKey }, LootItemTypes.keyItemDroplet, -1)!.FlyToPlayer();
    }

    static void Prepare()
    {
        Showroom.LoadPlayer();
        Game.state = GameState.Playing;
        Game.currentStats = new GameStats();
        Game.player = ActorFactory.CreatePlayer();
        Game.player.Init(PlayerManager.CurrentClassInst!);
        Game.player.Transform.Position = new Vector3(0, -3.5f, 0);
        var camera = Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!).Object.GetInChildren<Camera>()!;
        camera.Background = Color.FromBytes(88, 130, 72);
    }

    static void Burst(LootItemTypes[] types)
    {
        foreach (var type in types)
            Game.CreateDroplet(new Vector3(0, 1, 0), type);
    }

    /// <summary>All types, then the gear and the chests of each rarity.</summary>
    static void LineUp()
    {
        var shown = new List<LootDroplet>();
        foreach (var def in Game.Def.dropletDefs.data.Where(def => def.idleClip is not null))
            shown.Add(Game.CreateDroplet(default, def.currentDropType)!);
        // Keeps one piece for each pair of type and subtype, so that the grid stays small.
        var gear = DefManager.GetAllGearDefs().Where(def => def.subtype != GearSubtype.Hair).DistinctBy(def => (def.type, def.subtype)).ToList();
        // The rarity cycles with the index: pieces 0 to 4 get the rarities 0 to 4, and piece 5
        // starts again at 0.
        for (var i = 0; i < gear.Count; i++)
            shown.Add(Game.CreateGearDroplet(default, DefManager.GenerateGearInstance(gear[i], (Rarity)(i % 5), 1), -1)!);
        for (var id = 0; id < 5; id++)
            shown.Add(Game.CreateChestDroplet(default, LootFinder.MakeChest(id, -1, false), -1)!);
        for (var i = 0; i < shown.Count; i++)
        {
            shown[i].Hold();
            // Both divisions are whole-numbered. Columns / 2 is 3, so x runs from -2.25 to 2.25
            // around the middle; droplet 7 begins the second row at x = -2.25 and y = 3.48.
            shown[i].Transform.Position = new Vector3(0.75f * (i % Columns - Columns / 2), 4.2f - 0.72f * (i / Columns), 0);
        }
    }

    public override void Tick(float dt)
    {
        // Set before the two updates, so that code reading Game.dt during them sees this step.
        Game.dt = dt;
        OrvAnimator.UpdateActiveAnimators(dt);
        Game.UpdateLootDroplets(dt);
    }
}
