/*
 * Plays the whole game through TestGame, with taps and waits, to check the ways into the town, out
 * of it and through its houses. Enter leads from the start of the game over the hub to the town,
 * InTown waits until the town can be used, and Knock taps a house. ReadAll clears popups in
 * between, since they would take the next tap or key. The test class holds one game per test, and
 * the tests read the state of the residents through Town.
 */
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.World;

/// <summary>The town as the player reaches it, with taps on the map.</summary>
public sealed class TownTests : IDisposable
{
    /// <summary>
    /// Positions among the doors under Houses, counted from 0, for use with Knock; they are not ids
    /// of characters or merchants.
    /// </summary>
    const int Mixy = 1;
    const int Moxy = 2;
    const int Adelyn = 3;

    readonly TestGame game = new();

    /// <summary>
    /// Looked up anew at each use, so after a restart within a test it gives the residents that the
    /// new game has loaded.
    /// </summary>
    static NPCTracking Town => PlayerManager.npcStateData;

    void Enter()
    {
        // Key item 0 opens the town. The check keeps a second one from being added when the town
        // is already open.
        if (!PlayerManager.IsVellTownUnlocked())
            PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = 0 });
        PlatformManager.saveData!.finishedTutorial = true;
        game.Seconds(2);
        ReadAll();
        foreach (
            var (tab, type) in ((string, InnerScreenType)[])
                [("CharTab", InnerScreenType.InnerScreenPlayer_V3), ("BattleTab", InnerScreenType.InnerScreenBattle)]
        )
        {
            game.Tap(tab);
            // The type alone is not enough: the new screen may already be selected while its
            // transition still runs, and the next tap would come too early.
            game.Until(() => ScreenGame.selectedInnerScreen!.type == type && !ScreenGame.instance!.inTransition);
        }
        game.Seconds(1);
        game.Tap("InnerScreenBattle/TownButton");
        InTown();
    }

    void InTown()
    {
        game.Until(() => UI.IsScreenActive(UISubType.ScreenTownView) && !CmpTransition.IsActive && !UI.TransitionInProgress());
        game.Seconds(0.5f);
    }

    /// <summary>
    /// Closes popups one by one with Escape. The first second lets a delayed popup appear, and the
    /// second after each key lets the next one follow. The loop ends only when none shows, so each
    /// popup has to give way to Escape.
    /// </summary>
    void ReadAll()
    {
        game.Seconds(1);
        while (UI.IsShowingPopup())
        {
            game.Tap(Key.Escape);
            game.Seconds(1);
        }
    }

    /// <summary>
    /// Filters by name before it counts, so the same index means the same house only if each house
    /// has one such part. An index past the last match throws.
    /// </summary>
    void Knock(int house, string part = "Door") =>
        game.Tap(TestGame.Find("ScreenTownView/Houses").GetAllInChildren<OrvButton>(false).Where(door => door.Name == part).ElementAt(house).Object);

    [Fact]
    public void A_shop_in_town_leads_back_to_the_town_and_the_town_to_the_hub()
    {
        game.Seconds(2);
        ReadAll();
        // Shows that the town starts out locked, so it is the key item from Enter that opens it.
        Assert.False(PlayerManager.IsVellTownUnlocked());
        Enter();
        Knock(Mixy);
        game.Until(() => UI.IsScreenActive(UISubType.ScreenShop) && !CmpTransition.IsActive && !UI.TransitionInProgress(), 20);
        ReadAll();
        Assert.Equal(1, ScreenShop.content!.merchantDef!.id);
        game.Tap("ScreenShop/Exit");
        InTown();
        game.Tap("ScreenTownView/Leave");
        game.UntilInHub();
    }

    [Fact]
    public void The_gold_button_in_town_leads_to_the_shop_of_the_hub()
    {
        Enter();
        // The first pass, null, presses the button in the town itself; the others press it inside
        // a house. Each pass ends in the shop of the hub, so the later ones must first go back to
        // the town over the battle tab.
        foreach (var house in (int?[])[null, Mixy, Adelyn])
        {
            if (house is { } door)
            {
                game.Tap("BattleTab");
                game.Until(() => ScreenGame.selectedInnerScreen is InnerScreenBattle && !ScreenGame.instance!.inTransition);
                game.Seconds(1);
                game.Tap("InnerScreenBattle/TownButton");
                InTown();
                Knock(door);
                game.Seconds(3);
                ReadAll();
            }
            // The button belongs to whatever lies on top: a subscreen if one is open, otherwise
            // the screen, as in ScreenTownView/Gold on the first pass.
            game.Tap(TestGame.Find($"{(UI.activeSubscreen.OrNone() ?? UI.activeScreen)!.subType}/Gold"));
            game.Until(() => UI.IsInScreenGame() && ScreenGame.selectedInnerScreen is InnerScreenShop && !UI.TransitionInProgress());
            game.Seconds(2);
            Assert.False(UI.IsShowingSubscreen());
            Assert.True(UI.IsInScreenGame());
        }
    }

    [Fact]
    public void A_resident_met_on_the_road_moves_into_the_town_and_stays()
    {
        Enter();
        Knock(Moxy);
        game.Until(() => UI.IsPopupActive(UISubType.PopupLocationClosed) && !UI.TransitionInProgress());
        Assert.Contains("road", TestGame.Find("PopupLocationClosed/BodyLabel").Get<UILabel>()!.Text);
        ReadAll();
        // Three meetings add just one resident: the second with Moxy changes nothing, and the
        // Goblin Queen stays a non-resident.
        var before = Town.Population;
        Town.MeetOnTheRoad(Character.Moxy);
        Town.MeetOnTheRoad(Character.Moxy);
        Town.MeetOnTheRoad(Character.GoblinQueen);
        Assert.Equal((before + 1, true, NPCStateType.NonResident), (Town.Population, Town.IsNPCNew(Character.Moxy), Town.GetNPCState(Character.GoblinQueen)));

        game.Kill();
        // Starts from the folder of the first game, so what Town reports now must come from the
        // save.
        using var next = new TestGame(game.Folder);
        Assert.Equal((before + 1, true), (Town.Population, Town.IsNPCNew(Character.Moxy)));
        // A visit takes the mark of a new resident away. Moxy was the only one who had it, so the
        // list is empty afterwards.
        Town.VisitedResident(Character.Moxy);
        Assert.Empty(Town.GetNewVellTownResidents());
    }

    [Fact]
    public void The_alchemist_greets_the_player_once_and_opens_her_shop()
    {
        Enter();
        Knock(Adelyn);
        game.Until(() => UI.IsPopupActive(UISubType.PopupDialog));
        ReadAll();
        Assert.True(Game.localDataInstance.HasDialogueBeenSeen(DialogueTreeId.Adelyn_VellTown, 0));
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenAlchemy) && !UI.TransitionInProgress());
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingSubscreen() && !CmpTransition.IsActive);
        // Her sign hangs before the next house.
        Knock(Adelyn, "Plate");
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenAlchemy));
        // The greeting was seen on the first visit, so this time the shop opens with no dialogue
        // before it.
        Assert.Null(UI.activePopup);
    }

    [Fact]
    public void Residents_without_a_shop_open_their_view_after_a_dialogue()
    {
        // They must live in the town before their doors are tapped; otherwise a popup like the one
        // for a closed house could be expected instead of a dialogue.
        foreach (var resident in (Character[])[Character.Trimly, Character.Gus, Character.Ludvig])
            Town.MeetOnTheRoad(resident);
        Enter();
        // Houses 0 and 4 open the same view, so only the visible grid tells whether the right part
        // of it is shown.
        foreach (
            var (house, view, thing) in ((int, UISubType, string)[])
                [(0, UISubType.SubScreenPlayer_V3, "ChestGrid"), (4, UISubType.SubScreenPlayer_V3, "InventoryGrid"), (6, UISubType.SubScreenMain_V3, "Pages")]
        )
        {
            Knock(house);
            game.Until(() => UI.IsPopupActive(UISubType.PopupDialog));
            ReadAll();
            game.Until(() => UI.IsSubScreenActive(view) && !UI.TransitionInProgress());
            // Popups over the view have to go first, so that the Escape below closes the view and
            // leads back to the town.
            ReadAll();
            Assert.True(TestGame.Find($"{view}/{thing}").ActiveInTree, thing);
            game.Tap(Key.Escape);
            InTown();
        }
    }

    /// <summary>
    /// The cases are an empty text, an object without a list, a list that lacks Gus, and text that
    /// is no JSON. In all four Gus falls back to Closed and is not new.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("{\"npcStates\":[{\"npc\":\"GoblinQueen\",\"state\":1}]}")]
    [InlineData("not a list")]
    public void An_incomplete_list_of_residents_in_a_save_causes_no_error(string saved)
    {
        var tracking = new NPCTracking();
        tracking.ReloadNPCTracking(saved);
        Assert.Equal(NPCStateType.NonResident, tracking.GetNPCState(Character.GoblinQueen));
        Assert.False(tracking.IsNPCNew(Character.Gus));
        Assert.Equal(NPCStateType.Closed, tracking.GetNPCState(Character.Gus));
    }

    public void Dispose() => game.Dispose();
}
