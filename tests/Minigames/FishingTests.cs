using Emberway.Engine;
using Emberway.Pilot;
using Emberway.Tests.Platform;

namespace Emberway.Tests.Minigames;

/// <summary>Visits to the pond, played by the scripted player with taps only.</summary>
public sealed class FishingTests : IDisposable
{
    const int Pond = 0;
    const int Barn = 250;

    Session session = new(3, Directory.CreateTempSubdirectory("emberway-fishing-").FullName);

    public void Dispose()
    {
        session.Dispose();
        Session.DeleteFolder(session.Folder);
    }

    /// <summary>Counts how often the reel begins to turn.</summary>
    sealed class ReelCounter : ISoundDevice
    {
        public int Starts;

        public void Start(int voice, AudioClip clip, float volume, float pitch, bool loop) =>
            Starts += clip.Name.EndsWith("reel_loop", StringComparison.Ordinal) ? 1 : 0;

        public void Change(int voice, float volume, float pitch, bool loop) { }

        public void Stop(int voice) { }
    }

    static AnglerData Data => FishingManager.anglerData;

    static FishNookInstance Nook => Data.GetNookInstance(Pond)!;

    static int FishInBag => PlayerManager.GetAllItemInstances().Where(item => item.Def!.subtype == ItemSubtype.Fish).Sum(item => item.count);

    /// <summary>Goes to the pond with the boat at the barn.</summary>
    void GoFishing() => GoFishing(FishingManager.IsIdle);

    void GoFishing(Func<bool> arrived)
    {
        new Walker(session).GoHome();
        Game.InitiateGameLaunchSequence(new Road(2).Start, 0);
        session.Expect("The road", () => Eyes.IsOnRoad, 20);
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(Barn)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        new Walker(session).ReadUntil("The barn", () => Eyes.Button("OutpostContinue", "OutpostSkipSave") is not null);
        session.Expect("The hero at rest", () => Game.player.reachedOutpostCenter && !ScreenHUD.instance!.inScreenTransition);
        var boat = Game.currentClickWarps.Find(warp => warp.curDef!.warpType == ClickWarpType.Fishing)!;
        session.Hand.Tap(Eyes.PlaceInWorld(new System.Numerics.Vector3(boat.Position + new System.Numerics.Vector2(0, 0.3f), 0)));
        new Walker(session).ReadUntil("The pond", arrived);
    }

    void LeaveThePond()
    {
        new Walker(session).Tap("FishingControlButton");
        new Walker(session).ReadUntil("The barn", () => Eyes.Button("OutpostContinue", "OutpostSkipSave") is not null);
    }

    void FishUntil(Func<bool> holds, float seconds = 900)
    {
        var angler = new Angler(session);
        for (var end = Clock.Time + seconds; !holds(); session.Wait(Clock.StepLength))
        {
            if (Clock.Time > end)
                throw session.DeadEnd("He fished in vain");
            if (UI.activePopupOrSubscreen)
                new Reader(session).Answer();
            else
                angler.Play();
        }
        session.Hand.Lift();
    }

    [Fact]
    public void Caught_fish_survive_a_killed_game_and_the_run_continues_after_fishing()
    {
        GoFishing();
        Assert.True(PlayerManager.keyItems.HasKeyItem((int)KeyItemTypes.WoodenRod));
        var living = Nook.existingFish.Count;
        FishUntil(() => FishInBag == 3);
        Assert.Equal(living - 3, Nook.existingFish.Count);
        var (score, best, durability) = (Data.FishScore(), Nook.score, Data.rodDurability);
        Assert.Equal(best, Leaderboards.GetBest(LeaderboardType.Fishing, Pond, LeaderboardTimeframe.Overall)!.score);

        // Ends the game in the middle of the celebration.
        session.Dispose();
        session = new Session(4, session.Folder);
        session.Expect("The start", () => Game.loadComplete);
        Assert.Equal((3, score, best, durability), (FishInBag, Data.FishScore(), Nook.score, Data.rodDurability));

        GoFishing();
        Assert.Equal(living - 3, FishingManager.Fishies.Count);
        LeaveThePond();
        Assert.Equal((Barn, false), (Game.player.onSection!.currentNode!.id, Map.OnDetour));
        Assert.Empty(session.Complaints);
    }

    [Fact]
    public void A_cast_past_the_far_shore_still_finds_the_water()
    {
        GoFishing();
        foreach (var aside in new[] { -40, 0, 40 })
        {
            session.Expect("The next cast", FishingManager.IsIdle);
            session.Hand.Drag(new(0, 20), new(aside, -100));
            session.Expect("The float in the water", () => FishingManager.bobber.inWater, 4);
            new Walker(session).Tap("FishingControlButton");
        }
    }

    [Fact]
    public void Holding_reels_in_an_empty_fishing_line()
    {
        GoFishing();
        foreach (var fish in FishingManager.Fishies.ToArray())
            fish.Flee(FleeingReason.FishGod);
        session.Expect("Nobody who could bite", () => FishingManager.Fishies.Count == 0);
        var reel = new ReelCounter();
        SoundSource.Device = reel;
        foreach (var aside in new[] { -40, 40 })
        {
            reel.Starts = 0;
            session.Hand.Tap(new System.Numerics.Vector2(aside, 20));
            session.Expect("The float in the water", () => FishingManager.bobber.inWater, 4);
            session.Hand.Hold(new(0, -20));
            session.Expect("The float in his hand", () => !FishingManager.LineIsOut, 12);
            session.Hand.Lift();
            session.Expect("The next cast", FishingManager.IsIdle);
            Assert.Equal(1, reel.Starts);
        }
    }

    [Fact]
    public void A_fish_surfaces_and_dives_and_the_reel_button_shows_its_state()
    {
        GoFishing();
        var fish = FishingManager.Fishies[0];
        var sprite = fish.Object.GetAllInChildren<SpriteRenderer>().First();
        bool Drifts(Func<float, bool> seen)
        {
            fish.SurfaceSubmergeTick(1);
            return seen(sprite.Color.A);
        }
        for (var turns = 0; turns < 2; turns++)
        {
            session.Expect("The fish near the surface", () => Drifts(alpha => alpha == 1), 60);
            session.Expect("The fish in the deep", () => Drifts(alpha => alpha == Game.Def.fishingBehavior.submergeFadeAlpha), 60);
        }

        var button = Scene.Find("FishingControlButton")!;
        string Shown(FishControlState state)
        {
            ScreenHUD.instance!.SetFishReelControl(state);
            return $"{button.GetAllInChildren<UILabel>().First().Text} {button.Get<OrvButton>()!.clickCallback is not null}";
        }
        Assert.Equal(["Reel in False", "Let it go True", "Reel in True", "Reel in False"], Enum.GetValues<FishControlState>().Select(Shown));
    }

    [Fact]
    public void An_exhausted_fish_is_reeled_in_by_itself_after_biting()
    {
        GoFishing();
        foreach (var fish in FishingManager.Fishies)
        {
            while (!fish.Exhausted)
            {
                FishingManager.bobber.Transform.Position = fish.Transform.Position;
                fish.StartleCheck();
            }
        }
        // Without the effect, some of these fish would have pulled and others not.
        for (var landed = 1; landed <= 5; landed++)
        {
            FishUntil(FishingManager.IsIdle);
            FishUntil(() => FishingManager.bobber.bite);
            Assert.Equal(FishBehavior.HookedReeling, FishingManager.bobber.currentOccupier!.state);
            session.Expect("The catch", () => FishInBag == landed, 30);
        }
    }

    [Fact]
    public void A_new_rod_is_whole_whatever_the_old_one_went_through()
    {
        GoFishing();
        LeaveThePond();
        new Walker(session).Leave();
        Data.rodDurability = 3;
        GoFishing();
        Assert.InRange(Data.rodDurability, 3, 4);
        LeaveThePond();
        new Walker(session).Leave();
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.IronRod });
        GoFishing();
        Assert.Equal(DefManager.GetRodUpgradeByKeyItem(KeyItemTypes.IronRod)!.durability, Data.rodDurability);
    }

    [Fact]
    public void Fishing_instructions_appear_until_they_were_read_and_can_be_opened_again()
    {
        bool Explains() => UI.IsPopupActive(UISubType.PopupFishingInstructions) && Eyes.IsCalm;

        GoFishing(Explains);
        session.Dispose();
        session = new Session(4, session.Folder);
        session.Expect("The start", () => Game.loadComplete);
        GoFishing(Explains);
        for (var readings = 0; readings < 2; readings++)
        {
            new Walker(session).Tap("Okay");
            // The panel is still sliding in.
            session.Wait(1.5f);
            new Walker(session).Tap("NookInfoRules");
            session.Expect("The instructions again", Explains);
        }
        new Walker(session).Tap("Okay");
        session.Expect("The pond", FishingManager.IsIdle);
        Assert.False(Data.isNovice);
        session.Wait(1.5f);
        new Walker(session).Tap("NookRules");
        session.Expect("The instructions between two casts", Explains);
    }

    sealed class Postman(IGateway server) : IGateway
    {
        public readonly List<FishyRequest> Reports = [];

        public BaseServerResponse? Answer(BaseServerRequest request)
        {
            if (request is FishyRequest report)
                Reports.Add(report);
            return server.Answer(request);
        }
    }

    [Fact]
    public void A_chosen_lure_is_used_up_and_the_plain_one_takes_its_place()
    {
        GoFishing();
        var worm = DefManager.GetLureDefById(1)!;
        PlayerManager.AddItems(new ItemInst { itemDefId = worm.itemDefId, count = 2 }, setNewFlag: true, tryToEquip: false, refreshEquipCount: false);

        void Choose()
        {
            session.Hand.Tap(Eyes.All<CmpHudButton>().Find(button => button.gameObject.Transform.Parent!.Object.Name == "Lure")!.gameObject);
            session.Expect("The lures", () => UI.IsPopupActive(UISubType.PopupLureInventory) && !UI.TransitionInProgress());
            session.Hand.Tap(Eyes.All<CmpLureInventorySlot>().Find(slot => slot.Lure?.defId == worm.id)!.gameObject);
            new Walker(session).Tap("EquipButton");
            new Walker(session).Tap("DoneButton");
            session.Expect("The pond", FishingManager.IsIdle);
        }

        // The lure requires a fish that was caught earlier.
        Choose();
        Assert.Equal(0, Data.equippedLureInstance!.defId);
        Assert.DoesNotContain(Data.lureInstances, lure => lure.isNew);
        Data.bestOverallFish.Add(new FishInstance { defId = 3, score = worm.requiredFishScore });
        Choose();
        Assert.Equal(worm.id, Data.equippedLureInstance!.defId);
        var server = ServerManager.gateway!;
        var postman = new Postman(server);
        ServerManager.gateway = postman;
        FishUntil(() => FishInBag == 2);
        ServerManager.gateway = server;
        Assert.Equal([(worm.id, 1), (worm.id, 0)], postman.Reports.SelectMany(report => report.lostLures).Select(lure => (lure.defId, lure.lureCount)));
        var (first, last) = (postman.Reports.Find(report => report.caughtFish.Length > 0)!, postman.Reports[^1]);
        Assert.Equal((first.caughtFish[0].id, worm.id, Pond), (Assert.Single(first.newBestFish).id, first.equippedLure, first.nookId));
        Assert.Equal((Data.rodDurability, Data.FishScore(), Data.lastRodRepairTickUnixTimestamp), (last.rodDurability, last.score, last.nextRepairTimestamp));
        Assert.Empty(Data.lostLures);
        Assert.Equal((0, false), (Data.equippedLureInstance!.defId, PlayerManager.HasItemCount(worm.itemDefId, 1)));
        Assert.Empty(session.Complaints);
    }

    [Fact]
    public void Taps_for_the_next_cast_do_not_buy_fish()
    {
        GoFishing();
        PlayerManager.ModifyGems(DefManager.fishingDefFile.fishReplenishGemCost - PlayerManager.Gems);
        foreach (var fish in FishingManager.Fishies.ToArray())
            fish.Flee(FleeingReason.PulledOut);
        session.Expect("The offer", () => UI.activePopup is PopupGemsAdOrLeave { state: UIBase.State.Active }, 20);
        var price = UI.activePopup!.Object.GetAllInChildren<OrvButton>().Find(button => button.Name == "GemCostButton")!;
        for (var tap = 0; tap < 8; tap++)
        {
            session.Hand.Tap(price.Object);
            session.Wait(0.2f);
        }
        Assert.True(PlayerManager.Gems > 0);
        new Walker(session).Tap("GemCostButton");
        Assert.Equal(0, PlayerManager.Gems);
    }

    [Fact]
    public void An_empty_pond_is_filled_and_a_broken_rod_mended_for_their_price()
    {
        using var moments = new Moments();
        GoFishing();
        var defs = DefManager.fishingDefFile;
        foreach (var fish in FishingManager.Fishies.ToArray())
            fish.Flee(FleeingReason.PulledOut);
        session.Expect("The offer", () => Eyes.Button("GemCostButton") is not null, 20);
        Assert.Empty(Nook.existingFish);

        // Without enough gems the player gets a message and then the offer again, however the message was closed.
        new Walker(session).Tap("GemCostButton");
        new Walker(session).Tap("Ok");
        new Walker(session).Tap("GemCostButton");
        session.Expect("The message", () => UI.IsPopupActive(UISubType.PopupConfirm) && Eyes.IsCalm);
        session.Hand.Escape();
        session.Expect("The offer again", () => Eyes.Button("GemCostButton") is not null && Eyes.IsCalm);
        PlayerManager.ModifyGems(defs.fishReplenishGemCost);

        // The same happens when the server doesn't reply.
        var gateway = ServerManager.gateway;
        ServerManager.gateway = null;
        new Walker(session).Tap("GemCostButton");
        new Walker(session).Tap("Ok");
        ServerManager.gateway = gateway;
        new Walker(session).Tap("GemCostButton");
        session.Expect("New fish", FishingManager.IsIdle, 60);
        Assert.Equal((0, 6, 6), (PlayerManager.Gems, Nook.existingFish.Count, FishingManager.Fishies.Count));
        Assert.Contains(Nook.existingFish, fish => fish.Def.Rarity >= Rarity.Rare);

        // New fish also come by themselves after some time.
        foreach (var fish in FishingManager.Fishies.ToArray())
            fish.Flee(FleeingReason.PulledOut);
        session.Expect("The offer", () => Eyes.Button("GemCostButton") is not null && Eyes.IsCalm, 20);
        Nook.lastRestockUnixTimestamp -= defs.nookRestockMinutes * 60;
        session.Expect("Fish of their own accord", FishingManager.IsIdle, 5);
        Assert.Equal((6, 6), (Nook.existingFish.Count, FishingManager.Fishies.Count));

        Data.rodDurability = 0;
        PlayerManager.ModifyGems(FishingManager.RepairCost);
        new Walker(session).Tap("GemCostButton");
        session.Expect("A whole rod", FishingManager.IsIdle, 30);
        Assert.Equal((0, FishingManager.MaxRodDurability), (PlayerManager.Gems, Data.rodDurability));
        // The events for the stop at the barn, the fish, the question about the rod, and its repair.
        Assert.Equal("NOT_USED_2 NOT_USED_22 NOT_USED_20 NOT_USED_18", moments.Named("NOT_USED"));

        // Both offers can also be paid by watching an advert.
        moments.Told.Clear();
        Data.rodDurability = 0;
        session.Expect("The offer", () => Eyes.Button("WatchAdButton") is not null && Eyes.IsCalm, 20);
        new Walker(session).Tap("WatchAdButton");
        session.Expect("A mended rod", () => Data.rodDurability > 0 && FishingManager.IsIdle(), 60);
        foreach (var fish in FishingManager.Fishies.ToArray())
            fish.Flee(FleeingReason.PulledOut);
        session.Expect("The offer", () => Eyes.Button("WatchAdButton") is not null && Eyes.IsCalm, 20);
        new Walker(session).Tap("WatchAdButton");
        session.Expect("New fish", () => FishingManager.Fishies.Count == 6 && FishingManager.IsIdle(), 60);
        Assert.Equal("NOT_USED_20 NOT_USED_19 NOT_USED_21", moments.Named("NOT_USED"));
        Assert.Empty(session.Complaints);
    }

    [Fact]
    public void A_catch_that_could_not_be_reported_is_reported_later_and_counts_once()
    {
        GoFishing();
        var gateway = ServerManager.gateway;
        ServerManager.gateway = null;
        FishUntil(() => Data.caughtFish.Count == 1);
        var caught = Data.caughtFish[0];
        Assert.Equal(0, FishInBag);
        ServerManager.gateway = gateway;
        FishingManager.SubmitFishyRequest();
        session.Expect("The report", () => Data.caughtFish.Count == 0);
        Data.caughtFish.Add(caught);
        FishingManager.SubmitFishyRequest();
        session.Expect("The same report", () => Data.caughtFish.Count == 0);
        Assert.Equal(1, FishInBag);
    }

    [Fact]
    public void A_fish_that_the_bag_cannot_hold_is_sold()
    {
        GoFishing();
        foreach (var def in DefManager.fishingDefFile.fish)
            PlayerManager.AddItems(
                new ItemInst { itemDefId = def.itemDefId, count = def.ItemDef!.maxQuantity },
                setNewFlag: true,
                tryToEquip: false,
                refreshEquipCount: false
            );
        var (inBag, gold) = (FishInBag, PlayerManager.Gold);
        FishUntil(() => UI.IsPopupActive(UISubType.PopupCaughtAFish));
        Assert.Equal(inBag, FishInBag);
        Assert.InRange(PlayerManager.Gold, gold + 1, gold + 1000);
        Assert.Equal($"+{PlayerManager.Gold - gold}", Scene.Find("SoldFor")!.Get<UILabel>()!.Text);
    }

    [Fact]
    public void Random_taps_at_the_pond_leave_nothing_behind()
    {
        var monkey = new Monkey(session);
        var walker = new Walker(session);
        walker.GoHome();
        for (var visit = 0; visit < 12; visit++)
        {
            // Starts with new fish and an undamaged rod, because the offers would appear first otherwise.
            Data.nookInstances.Clear();
            Data.rodDurability = FishingManager.MaxRodDurability;
            GoFishing();
            PlayerManager.ModifyGems(DefManager.fishingDefFile.fishReplenishGemCost);
            Data.rodDurability = visit;
            monkey.GoWild(60);
            walker.Arrive();
            if (Eyes.IsOnRoad)
                walker.Leave();
            Assert.Equal((false, 0, Color.White), (FishingManager.fishing, FishingManager.Fishies.Count, Game.globalColor));
        }
        Assert.Empty(session.Complaints);
    }
}
