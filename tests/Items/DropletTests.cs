/*
 * Creates droplets a given distance ahead of the hero and lets game time pass until they are
 * collected, ignored or shown. PassUntil waits for a condition, while Pass covers a fixed stretch
 * in which nothing should happen. The tests also cover a dead hero, a tap on the screen, the reuse
 * of a cleared droplet and the pause for a rare item.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Items;

public sealed class DropletTests : LootTest
{
    static long Gold => PlayerManager.Gold;

    [Fact]
    public void A_gold_droplet_flies_to_the_hero_and_pays_once()
    {
        var droplet = Game.CreateGoldDroplet(Ahead(2), 1, 7)!;
        var highest = 0f;
        PassUntil(() =>
        {
            // Follows the icon's local height during the flight, since the rise can no longer be
            // seen once the gold has arrived.
            highest = MathF.Max(highest, droplet.Object.Find("Icon")!.Transform.LocalPosition.Y);
            return Gold > 0;
        });
        // A second pickup of a droplet that has already paid; the gold must stay at 7.
        droplet.HandlePlayerGotDroplet(hero);

        Assert.Equal(7, Gold);
        Assert.InRange(highest, 0.2f, 2);
        PassUntil(() => Game.currentDroplets.Count == 0, 3);
        Assert.False(droplet.Object.ActiveInTree);
    }

    [Fact]
    public void A_tap_collects_a_droplet_but_not_in_the_first_moment()
    {
        Use();
        var droplet = Game.CreateDroplet(Ahead(3), LootItemTypes.gearDroplet)!;
        // Without the automatic flight, only the tap or the hero's nearness could collect it.
        droplet.fliesToPlayer = false;
        // Comes right after creation and must be ignored, so the droplet is still alive after the
        // short wait.
        Tap(droplet);
        Pass(0.2f);
        Assert.Equal(LootDropletState.Alive, droplet.state);
        // Remembered so the last assertion can show that the droplet lay more than 1 away from the
        // hero, leaving the tap as the cause.
        var waiting = droplet.Transform.Position;

        Tap(droplet);
        PassUntil(() => droplet.state != LootDropletState.Alive, 3);

        Assert.True(Vector3.Distance(waiting, hero.Transform.Position) > 1);
    }

    static void Tap(LootDroplet droplet)
    {
        // Projects the icon to its screen pixel and feeds press and release there, so the tap
        // takes the same way as real input.
        var pixel = CameraController.mainCam!.WorldToScreen(droplet.Object.Find("Icon")!.Transform.Position);
        Input.Feed(new InputEvent(InputKind.PointerPressed, pixel));
        Input.Feed(new InputEvent(InputKind.PointerReleased, pixel));
    }

    [Fact]
    public void A_droplet_waits_for_a_dead_hero_until_the_revive()
    {
        Game.CreateGoldDroplet(Ahead(2), 1, 7);
        hero.SetCurrentHP(0);
        // Long enough for the droplet to have reached a living hero, as the gold must still be 0
        // afterwards.
        Pass(6);
        Assert.Equal(0, Gold);

        Game.StartRunCR(hero.AngleicReviveCR(Game.ReviveHPAmount(hero)));
        PassUntil(() => Gold == 7);
    }

    [Fact]
    public void A_reused_droplet_keeps_nothing_of_its_last_use()
    {
        var first = Game.CreateGoldDroplet(Ahead(1), 5, 7)!;
        // Leaves traces on the droplet on purpose: the flag, a death handler and its own gold
        // value. AssertSame below proves that the same object returns, without which the remaining
        // checks would say nothing.
        first.forceShow = true;
        first.OnDeath += () => Assert.Fail("Somebody else's death");
        Game.ClearDroplets();

        var second = Game.CreateDroplet(Ahead(1), LootItemTypes.goldDroplet)!;

        Assert.Same(first, second);
        Assert.Equal((-1, false, null, second.currentDropletDef.goldValue), (second.AreaId, second.forceShow, second.lootDrop, second.Gold));
        // Raises OnDeath; a handler left from the first use would fail the test here.
        second.Die();
    }

    [Fact]
    public void A_rare_droplet_pauses_the_run_until_it_has_been_shown()
    {
        var key = new KeyItemInst { keyItemId = (int)KeyItemTypes.SmallPouch };

        Game.CreateGenericDroplet(Ahead(0.5f), key, LootItemTypes.keyItemDroplet, 1)!.FlyToPlayer();
        PassUntil(Game.IsPaused);
        // The item already belongs to the player while the run is still paused, so ownership does
        // not wait for the presentation.
        Assert.True(PlayerManager.keyItems.HasKeyItem(key.keyItemId));
        Assert.True(CmpTopInfo.itemRetrieveInProcess);
        PassUntil(() => !Game.IsPaused());

        Assert.True(PopupNewThing.WaitsFor(UISubType.ScreenGame));
        Assert.False(CmpTopInfo.itemRetrieveInProcess);
    }
}
