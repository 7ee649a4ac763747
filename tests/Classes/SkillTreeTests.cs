using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Classes;

public sealed class SkillTreeTests : WidgetTest
{
    static SkillTreeDef Tree => DefManager.GetSkillTree(CharacterClass.Adventurer)!;

    /// <summary>Shows a skill at this level, out of five by default; below 0 the class doesn't have it.</summary>
    CmpSkillSlot Slot(int level, bool isNew = false, int most = 5, int ability = -1, Attrib bonus = Attrib.Strength)
    {
        var skill = DefManager.GetSkillDef(1)!;
        (skill.costPerLevel, skill.bonusAttribs[0].attribute) = (2, bonus);
        var node = Tree.GetNodeDef(1)!;
        (node.totalSkillPoints, node.grantAbilityDefId) = (2 * most, ability);
        Wearer.ResetSkills(
            level < 0
                ? []
                :
                [
                    new SkillInst
                    {
                        skillDefId = 1,
                        level = level,
                        isNew = isNew,
                    },
                ]
        );
        var slot = CmpSkillSlot.Spawn(board, 0, 0);
        slot.SetContent(node, skill, Wearer);
        return slot;
    }

    [Fact]
    public void A_skill_slot_shows_level_maximum_and_lock()
    {
        var slot = Slot(3);
        Assert.Equal(
            ("frame_skill", "Skills/skill_icon_1", "3", "frame_skill_cost", null),
            (Seen(slot, "CmpSkillSlot"), Seen(slot, "icon"), Seen(slot, "levelVal"), Seen(slot, "levelBG"), Seen(slot, "lock"))
        );
        Assert.Equal(UILabelColorType.White, Part<OrvLabel>(slot, "levelVal").newStyle.color);
        slot = Slot(5);
        Assert.Equal(
            ("frame_skill_max", "5", "frame_skill_cost_max", true),
            (Seen(slot, "CmpSkillSlot"), Seen(slot, "levelVal"), Seen(slot, "levelBG"), slot.Maxed)
        );
        Assert.Equal(
            (UILabelColorType.Yellow, UILabelStrokeType.Brown),
            (Part<OrvLabel>(slot, "levelVal").newStyle.color, Part<OrvLabel>(slot, "levelVal").newStyle.stroke)
        );
        Assert.Null(Seen(Slot(1, most: 1), "levelVal"));

        slot = Slot(-1, ability: 3);
        Assert.Equal((true, Colors.DISABLED_COLOR, null), (slot.locked, Part<UISprite>(slot, "icon").Color, Seen(slot, "levelVal")));
        Assert.NotNull(Seen(slot, "lock"));
        Assert.Equal(("skill_glow_ability", null), (Seen(slot, "abilityUnderlayGlow"), Seen(slot, "superUnderlayGlow")));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_new_skill_is_new_until_it_is_touched()
    {
        var slot = Slot(1, true, bonus: Attrib.UnlockedSuper);
        Assert.NotNull(Seen(slot, "superUnderlayGlow"));
        Assert.NotNull(Seen(slot, "new_Icon"));
        slot.SetSelected(true);
        Assert.Equal((false, null, "slot_selected"), (slot.SkillInst!.isNew, Seen(slot, "new_Icon"), Seen(slot, "selectedFrame")));
        slot.Destroy();
        var next = CmpSkillSlot.Spawn(board, 4, 5);
        Assert.Same(slot, next);
        Assert.Equal((null, null), (Seen(next, "selectedFrame"), next.SkillInst));
    }

    [Fact]
    public void Reaching_the_last_skill_level_shows_the_banner_for_it()
    {
        var slot = Slot(4);
        slot.SkillInst!.level = 5;
        slot.ExecuteUpgradeEffect();
        Assert.Equal("4", Seen(slot, "levelVal"));
        game.Until(() => Seen(slot, "maxed") is not null, 2);
        Assert.Equal("5", Seen(slot, "levelVal"));
        var banner = Part<Transform>(slot, "maxed");
        game.Seconds(0.6f);
        Assert.InRange(banner.LocalPosition.Y, 6, 10);
        game.Seconds(0.8f);
        Assert.Equal((null, null), (Seen(slot, "maxed"), Seen(slot, "maxedStarFlash")));

        slot.ExecuteUpgradeEffect();
        game.Until(() => Seen(slot, "maxed") is not null, 2);
        slot.Destroy();
        Assert.Null(Seen(CmpSkillSlot.Spawn(board, 0, 0), "maxed"));
    }

    [Fact]
    public void Skill_tree_lines_connect_their_end_points()
    {
        (Vector2 To, float Angle)[] cases = [(new(0, -50), 270), (new(30, 40), 53.13f), (new(-50, 0), 180), (new(50, 0), 0)];
        var line = CmpLine.Spawn(board, default, new Vector2(7, 7));
        foreach (var (to, angle) in cases)
        {
            line.SetPositionAndAngle(default, to);
            Assert.Equal((50, to / 2), (line.sprite.Width, line.transform.LocalPosition.Vec2()));
            Assert.Equal(angle, line.transform.LocalRotation, 0.01f);
        }
        var header = CmpSkillHeader.Spawn(board, 0, 12);
        header.SetContent(new SkillTreeHeader { level = 12 });
        Assert.Equal("Lv 12", Seen(header, "Title"));
    }
}
