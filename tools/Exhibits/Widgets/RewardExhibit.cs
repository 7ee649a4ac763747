/*
 * Shows a grid with one reward for each usable RewardType, each as a framed slot, a small icon and
 * the type's name. The types come from the enum itself, so a new member appears here unless it is
 * listed in without.
 */
namespace Emberway;

/// <summary>One gift of every kind, in its frame and with its small icon.</summary>
public sealed class RewardExhibit : WidgetExhibit
{
    const int Columns = 4;

    protected override string Name => "rewards";

    protected override void Fill()
    {
        RewardType[] without = [RewardType.None, RewardType.ServerGearInstance, RewardType.UNUSED_was_tool_mod];
        // Numbering comes after the filter, so excluded types leave no holes in the grid. Except
        // also drops duplicates, so names that share a value appear once.
        foreach (var (i, type) in Enum.GetValues<RewardType>().Except(without).Index())
        {
            var reward = new RewardDef
            {
                rewardType = type,
                defId = 1,
                amount = 3,
            };
            // With four columns, i = 5 gives x = 64 and y = 104.
            var (x, y) = (22 + 42 * (i % Columns), 40 + 64 * (i / Columns));
            Put(CmpRewardSlot.Spawn(Board), x, y).SetContent(reward);
            reward.SetSmallIcon(Sprite(x + 14, y - 20, 40));
            // Every second name stands 8 lower, so that neighbours don't run into each other; this
            // relies on an even number of columns.
            Write($"{type}", x, y + 22 + 8 * (i % 2));
        }
    }

    UISprite Sprite(float x, float y, int depth)
    {
        var sprite = new SceneObject("Reward", Board).Add<UISprite>();
        sprite.Depth = depth;
        sprite.Transform.LocalPosition = new Vector3(x - 85, 150 - y, 0);
        return sprite;
    }
}
