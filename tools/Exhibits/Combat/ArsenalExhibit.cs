namespace Emberway;

/// <summary>
/// The hero's abilities and tools, used repeatedly on a meadow road in front of some goblins. MORE: "run" makes the hero run; for a tool, the number
/// of its modification.
/// </summary>
public sealed class ArsenalExhibit : DuelExhibit
{
    const float Round = 5;

    string kind = "";
    string shown = "";
    float left;
    float sinceTap;

    public override string Kind => "use";

    public override float Moment => 0.1f;

    public override IEnumerable<string> Names =>
        BattleAbility
            .Ids.Select(id => $"ability_{id}")
            .Concat(BattleItem.Ids.Select(id => $"item_{id}"))
            .Concat(
                Enum.GetValues<BattleToolType>().Where(type => type is not (BattleToolType.None or BattleToolType.Caltrops)).Select(type => $"tool_{(int)type}")
            )
            .Concat(Enum.GetValues<CharacterClass>().Where(type => type is > CharacterClass.None and < CharacterClass.Count).Select(type => $"super_{type}"));

    public override void Show(string name, IReadOnlyList<string> more)
    {
        PutOnRoad();
        Game.CreateDisplayPlayersAndCameras();
        Game.ToggleDisplayPlayer(false);
        (kind, shown) = (name[..name.IndexOf('_')], name[(name.IndexOf('_') + 1)..]);
        Prepare(more);
        for (var i = -1; i <= 1; i++)
            Place(new Vector2(i * 1.1f, 2.2f + 0.7f * Math.Abs(i)));
        if (more.Contains("run"))
            Game.player.ContinueWalking();
    }

    void Prepare(IReadOnlyList<string> more)
    {
        var hero = Game.player;
        if (kind == "ability")
            hero.SetBattleAbility(
                0,
                CharacterClassInst.CreateBattleAbility(new AbilityInst { abilityDefId = int.Parse(shown), level = 1 }.Initialize(hero.ClassInst!), -1)
            );
        if (kind == "item")
            hero.SetBattleItem(
                0,
                BattleItem.Create(
                    new ItemInst
                    {
                        itemDefId = int.Parse(shown),
                        count = 9,
                        equippedCount = 9,
                    }
                )
            );
        if (kind == "tool")
            hero.battleTool!.Init(
                hero,
                new ToolInst
                {
                    toolDefId = int.Parse(shown),
                    level = 1,
                    equippedModDefId = more.Select(word => int.TryParse(word, out var mod) ? mod : -1)
                        .FirstOrDefault(mod => mod >= 0, DefManager.GetToolDef(int.Parse(shown))!.DefaultModDefId),
                }
            );
        if (kind == "super")
            hero.superAbility = BattleSuperAbility.Create(Enum.Parse<CharacterClass>(shown), hero);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        left -= dt;
        if (left <= 0)
            Use();
        sinceTap += dt;
        if (!Game.player.IsSuperActive() || sinceTap < 0.6f)
            return;
        sinceTap = 0;
        Game.player.SuperHandleTouch(Game.player.Transform.Position + new Vector3(1, 3, 0));
    }

    void Use()
    {
        left = Round;
        var hero = Game.player;
        if (hero.GetBattleAbility(0) is { } ability && ability.IsTargetable())
            ability.UseTargetted(ActorFactory.activeMonsterList[0].BodyPos);
        else
            hero.GetBattleAbility(0)?.Use(true);
        hero.GetBattleItem(0)?.UseItem(true);
        if (kind == "tool")
        {
            hero.ResetToolCooldown();
            hero.battleTool!.Use();
        }
        if (kind != "super" || !hero.IsSuperNotActive())
            return;
        hero.superAbility!.CurrentCharge = float.MaxValue;
        hero.ActivateSuper();
    }
}
