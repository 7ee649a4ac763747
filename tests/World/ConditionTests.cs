/*
 * Checks that activation conditions which refer to other components by id come to an end with a
 * refusal when they form a circle, while a plain chain is still accepted.
 */
namespace Emberway.Tests.World;

public sealed class ConditionTests : WorldTest
{
    [Fact]
    public void Components_that_wait_for_each_other_never_activate()
    {
        Game.player = ActorFactory.CreatePlayer();
        BreakableNC Waiting(long id, int forId) =>
            new() { globalId = id, activationConditions = [new Condition { type = ConditionType.ActiveComponentId, requiredValue = forId }] };
        BreakableNC first = Waiting(1, 2),
            second = Waiting(2, 1),
            free = new() { globalId = 3 },
            patient = Waiting(4, 3);
        Map.CurrentMap = new MapNodesDef
        {
            compIdLookup = new()
            {
                [1] = first,
                [2] = second,
                [3] = free,
                [4] = patient,
            },
        };
        // 1 and 2 need each other, so both fail; 4 needs 3, which has no conditions, and passes.
        Assert.Equal([false, false, true], new[] { first, second, patient }.Select(component => component.MeetsConditionalCheck()));
    }
}
