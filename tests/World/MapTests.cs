using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.World;

public sealed class MapTests : WidgetTest
{
    static MapZoneDef Land => Game.Def.AdventureMap.mapZoneDefs[0];

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    static IEnumerable<string> Said => UI.labelOverlay!.Object.GetAllInChildren<UILabel>(false).Select(label => label.Text);

    [Fact]
    public void A_map_node_shows_the_progress_of_the_player_at_the_selected_difficulty()
    {
        Progress.CompletedArea(Land.areas[0].id, MapModeDifficulty.Normal, out _);
        var clicks = 0;
        var node = CmpMapNode.Spawn(board);
        (MapModeDifficulty Difficulty, string Marker, string Boss)[] cases =
        [
            (MapModeDifficulty.Normal, "map_marker_max", "map_marker_boss_normal"),
            (MapModeDifficulty.Hard, "map_marker_incomplete_hard", "map_marker_boss_hard"),
            (MapModeDifficulty.Heroic, "map_marker_incomplete_heroic", "map_marker_boss_heroic"),
        ];
        foreach (var (difficulty, marker, boss) in cases)
        {
            node.SetContent(Land, Land.areas[0], _ => clicks++, true, difficulty);
            Assert.Equal((marker, boss), (Seen(node, "Node"), Part<UISprite>(node, "Boss").Sprite));
        }
        Press(node, "Node");
        Assert.Equal(0, clicks);
        Assert.Contains("Clear the previous area first", Said);
        node.SetWall(new Vector2(5, 40));
        Assert.Equal((true, $"wall{Land.id + 1}", 40f), (Land.areas[0].showingWall, Seen(node, "Wall"), node.Wall_T.LocalPosition.Y));
        node.SetSelected();
        Assert.Equal("map_marker_selected", Seen(node, "Node"));
        Press(node, "Node");
        node.SetContent(Land, Land.areas[0], _ => clicks++, true, MapModeDifficulty.Normal);
        node.SetWall(default);
        Assert.Null(Seen(node, "Wall"));
        Press(node, "Node");
        Assert.Equal(2, clicks);
        Game.startingGame = true;
        Press(node, "Node");
        Game.startingGame = false;
        Assert.Equal(2, clicks);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_map_node_shows_the_rewards_still_to_be_found_there()
    {
        var (area, node) = (Land.areas[1], CmpMapNode.Spawn(board));
        var ability = DefManager.GetAllAbilityDefs().First(def => Wearer.GetAbilityInstance(def.id) is null);
        (ability.areaUnlockId, ability.areaUnlockDifficulty, area.slotsOpportunity) = (area.id, MapModeDifficulty.Hard, true);
        Progress.relicOpportunities.Add(
            new RelicOpportunity
            {
                areaId = area.id,
                relicId = 5,
                difficulty = MapModeDifficulty.Hard,
            }
        );
        node.SetContent(Land, area, null, false, MapModeDifficulty.Hard);
        Assert.Equal(
            (ability.IconSpriteName, "Relics/relic_icon_5", true),
            (Seen(node, "AbilityFrame/AbilityIcon"), Seen(node, "Relic"), Seen(node, "ChestPlace/Chest") is not null)
        );
        Progress.relicOpportunities[^1].collected = true;
        Progress.collectedSlotSpins.Add(area.id);
        node.SetContent(Land, area, null, false, MapModeDifficulty.Hard);
        Assert.Equal((null, null), (Seen(node, "Relic"), Seen(node, "ChestPlace/Chest")));
        var last = CmpMapNode.Spawn(board);
        last.SetContent(Land, Land.areas[2], null, false, MapModeDifficulty.Normal);
        Assert.Equal((false, true), (node.isBossNode, last.isBossNode));
    }

    [Fact]
    public void An_area_is_entered_for_energy()
    {
        var panel = CmpMapNodeInfo.Spawn(board);
        panel.SetContent(Land, Land.areas[1]);
        panel.SetContent(Land, Land.areas[0]);
        List<SceneObject> Buttons() =>
            [.. panel.gameObject.GetAllInChildren<OrvButton>(false).Where(button => button.Name == "DifficultyButton").Select(button => button.Object)];
        Game.StartCR(panel.ShowCR(Vector3.Zero));
        Assert.Equal(Land.areas[0].difficulties.Count, Buttons().Count);
        Assert.Null(Part<OrvButton>(panel, "BGDim").clickCallback);
        game.Seconds(0.5f);
        var cost = Land.areas[0].difficulties[0].GetEnergyCost(Land.id);
        PlayerManager.ModifyEnergy(cost - 1 - PlayerManager.Energy, false);
        Buttons()[0].Get<OrvButton>()!.OnClick();
        Assert.Equal(cost - 1, PlayerManager.Energy);
        Assert.Contains("Not enough energy", Said);
        Press(panel, "BGDim");
        game.Seconds(0.5f);
        Assert.False(panel.gameObject.ActiveSelf);

        PlayerManager.ModifyEnergy(1, false);
        Game.StartCR(panel.ShowCR(Vector3.Zero));
        Buttons()[0].Get<OrvButton>()!.OnClick();
        Buttons()[0].Get<OrvButton>()!.OnClick();
        Assert.Equal(0, PlayerManager.Energy);
        game.Until(() => Game.state == GameState.Playing);
        Assert.Equal((Land.areas[0].def, StartGameType.MapMode), (Game.currentStartGameParams!.area, Game.currentStartGameParams.type));
    }

    [Fact]
    public void Milestones_are_dark_until_they_are_reached()
    {
        var row = CmpStarMilestone.Spawn(board);
        var milestone = AI_DefManager.milestoneData.defs[2];
        Progress.completionStars = milestone.starRequirement - 1;
        row.SetContent(milestone);
        Assert.Equal((true, Colors.DISABLED_COLOR, "icon_lock"), (row.locked, Part<UISprite>(row, "MilestoneIcon").Color, Seen(row, "Lock")));
        Progress.completionStars++;
        row.SetContent(milestone);
        Assert.Equal((false, Color.White, null), (row.locked, Part<UISprite>(row, "MilestoneIcon").Color, Seen(row, "Lock")));
        foreach (var def in AI_DefManager.milestoneData.defs)
        {
            row.SetContent(def);
            Assert.DoesNotContain("{", Seen(row, "DescriptionLabel"));
            Assert.DoesNotContain("_", Seen(row, "TitleLabel")! + Seen(row, "DescriptionLabel"));
        }
        var bonus = CmpPowerBonus.Spawn(board);
        bonus.SetContent(DefManager.globalPlayerDataFile.gearMilestones[0], false);
        Assert.NotNull(Seen(bonus, "Dim"));
        bonus.SetContent(DefManager.globalPlayerDataFile.gearMilestones[0], true);
        Assert.Null(Seen(bonus, "Dim"));

        var nowhere = CmpMapModeNode.Spawn(board);
        var touched = 0;
        nowhere.SetContent(Land, new MapZoneArea { mapZoneId = Land.id }, _ => touched++);
        Assert.Equal("NULL-DEF", Seen(nowhere, "NodeId"));
        Press(nowhere, "Frame");
        Assert.Equal(1, touched);

        var tile = CmpMapBackground.Spawn(board);
        tile.SetContent(Game.LoadRes<SpriteSet>("Atlases/MapAtlas"), "map1");
        tile.Destroy();
        Assert.Equal("", tile.Sprite_UISprite.Sprite);
    }
}
