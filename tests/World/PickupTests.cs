/*
 * Checks how a pickup is collected, follows the hero and is removed. Make replaces the pickup
 * definitions with the one under test and puts a single pickup into the world. Each test then
 * moves the hero or the camera by hand and runs a few steps to let the game react.
 */
using System.Numerics;

namespace Emberway.Tests.World;

public sealed class PickupTests : ThingTest
{
    Pickup Make(PickupDef def)
    {
        DefManager.globalPlayerDataFile = new GlobalPlayerDataFile { maxGold = 1000 };
        Game.Def.pickupDefs.data = [def];
        return Game.CreatePickup(new PickupNC { pickupType = def.type }, Here);
    }

    [Fact]
    public void A_pickup_is_collected_once_and_follows_the_hero_until_it_disappears()
    {
        var coin = Make(
            new PickupDef
            {
                type = PickupType.Coin,
                pickupAmount = 7,
                idleClip = Clip("turn", loop: true),
                deathClip = Clip("gone", 5),
            }
        );
        var taken = 0;
        // Counts the event itself, so that a second collection would show even if the gold stayed
        // the same.
        Game.player.OnPickupCollected += _ => taken++;
        Steps(5);
        Assert.False(coin.isPickedUp);
        Game.player.Transform.Position = Vector3.Zero;
        Steps(5);
        Assert.Equal((true, 1, 7), (coin.isPickedUp, taken, PlayerManager.Gold));
        // Moving away shows that the coin goes along. Meanwhile it touches the hero for many steps
        // and must not pay again.
        Game.player.Transform.Position = new Vector3(0, 2, 0);
        Steps(2);
        Assert.Equal(Game.player.CenterPos.Y, coin.Position.Y, 0.5f);
        Seconds(0.6f);
        Assert.Empty(Game.currentPickups);
        Assert.Equal((1, 7), (taken, PlayerManager.Gold));
    }

    [Fact]
    public void A_jumping_hero_does_not_collect_a_pickup()
    {
        var gem = Make(
            new PickupDef
            {
                type = PickupType.Gem,
                pickupAmount = 1,
                idleClip = Clip("shine", loop: true),
            }
        );
        Game.player.Transform.Position = Vector3.Zero;
        Game.player.jumpHeight = 1;
        Steps(3);
        Assert.False(gem.isPickedUp);
        Game.player.jumpHeight = 0;
        Steps(2);
        // No deathClip is set here, and the gem is gone within two steps of the landing.
        Assert.Equal((0, 1), (Game.currentPickups.Count, PlayerManager.Gems));
    }

    [Fact]
    public void A_missed_pickup_is_removed_below_the_screen()
    {
        Make(new PickupDef { type = PickupType.Gem, idleClip = Clip("shine", loop: true) });
        CameraController.camTransform!.Position += new Vector3(0, 12, 0);
        // The camera was moved by hand, so its bounds have to be brought up to date by hand too.
        CameraController.RefreshBounds();
        Steps(2);
        Assert.Empty(Game.currentPickups);
    }
}
