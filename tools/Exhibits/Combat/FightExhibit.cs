namespace Emberway;

/// <summary>
/// Monsters in a fight. <c>Look fight area4 90 out.png</c> shows the fourth area after a distance of 90 units, <c>Look fight 9 9 9 out.png</c> sends
/// three gravecallers against a standing hero, and <c>all</c> lines up one monster of every type. "elite" after the monsters makes them elite, and
/// "swing" makes the hero attack.
/// </summary>
public sealed class FightExhibit : LiveExhibit
{
    const string Area = "area";
    const string All = "all";
    const int Columns = 4;

    bool swings;

    public override string Kind => "fight";

    static List<MonsterDef> Kinds => Game.Def.MonsterDefs.monsterDefs.FindAll(def => def.bossDef is null);

    public override IEnumerable<string> Names =>
        [All, .. Game.Def.AdventureMap.mapAreaDefs.Select(area => $"{Area}{area!.id}"), .. Kinds.Select(def => $"{def.id}")];

    public override void Show(string name, IReadOnlyList<string> more)
    {
        if (name.StartsWith(Area, StringComparison.Ordinal))
        {
            FightUpTo(int.Parse(name[Area.Length..]), more.Count > 0 ? float.Parse(more[0]) : 30);
            return;
        }
        StandAlone(more);
        if (name == All)
        {
            LineUp();
            return;
        }
        (swings, Monster.forceElite) = (more.Contains("swing"), more.Contains("elite"));
        var ids = more.Prepend(name).Where(word => char.IsDigit(word[0])).Select(int.Parse).ToList();
        for (var i = 0; i < ids.Count; i++)
            Bring(
                Game.Def.MonsterDefs.GetDefOfId(ids[i]) ?? throw new InvalidOperationException($"There is no monster {ids[i]}"),
                new Vector3(Game.player.Position + new Vector2(i - (ids.Count - 1) / 2f, 5), 0)
            );
    }

    void FightUpTo(int areaId, float distance)
    {
        StartGame([]);
        Enter(area => area.id == areaId);
        swings = true;
        StepUntil(() =>
        {
            Swing();
            return Game.currentStats!.distance >= distance;
        });
    }

    static Monster Bring(MonsterDef def, Vector3 place) => ActorFactory.CreateMonster(def, 1, -1, place, canBeElite: false)!;

    /// <summary>Fixes the monsters at their places: none of them moves or attacks.</summary>
    static void LineUp()
    {
        ScreenHUD.instance?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        foreach (var (i, def) in Kinds.Index())
        {
            var monster = Bring(def, new Vector3(Game.player.Position + new Vector2(1.3f * (i % Columns) - 1.95f, 1.1f + 1.1f * (i / Columns)), 0));
            monster.currentAIType = MonsterAIType.None;
            monster.TryPlayAnimation(MonsterAnimations.IDLE, null, flipOnX: false, forcePlay: true);
        }
    }

    void Swing()
    {
        if (swings && Game.state == GameState.Playing && ActorFactory.HasMonstersInRadius(Game.player.HeadPos, 1))
            Game.player.UseWeapon();
    }

    public override void Tick(float dt)
    {
        Swing();
        base.Tick(dt);
    }
}
