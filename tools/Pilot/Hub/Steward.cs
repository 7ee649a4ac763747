namespace Emberway.Pilot;

/// <summary>The tasks of a sensible player between two runs.</summary>
public sealed class Steward(Session session)
{
    readonly Walker walker = new(session);
    readonly GearBuyer gearBuyer = new(session);
    readonly SkillBuyer skillBuyer = new(session);
    readonly BookReader bookReader = new(session);
    readonly Townsman townsman = new(session);
    readonly Shopper shopper = new(session);
    readonly Collector collector = new(session);
    readonly Enchanter enchanter = new(session);

    /// <summary>Most of the gold is kept for the next piece of gear.</summary>
    public static bool CanSpare(int price) => 3 * price <= PlayerManager.Gold;

    public void SeeToEverything()
    {
        bookReader.ReadLetters();
        bookReader.ReadBook();
        SeeToChests();
        shopper.GoShopping();
        gearBuyer.Equip();
        skillBuyer.SpendPoints();
        skillBuyer.Study();
        gearBuyer.Forge();
        collector.RaiseTool();
        enchanter.Enchant();
        collector.BuyRelics();
        townsman.VisitTown();
        walker.GoHome();
    }

    /// <summary>Opens the chests that are ready, and starts to unlock the quickest of the others.</summary>
    void SeeToChests()
    {
        while (PlayerManager.GetAllChests().Find(chest => chest.CurrentState == ChestState.Unlocked) is { } ready)
        {
            Handle(ready, "OpenButton");
            session.Expect("An open chest", () => !PlayerManager.GetAllChests().Contains(ready));
        }
        if (PlayerManager.HasChestUnlocking() || PlayerManager.GetAllChests().MinBy(chest => chest.UnlockTimeSeconds) is not { } next)
            return;
        Handle(next, "UnlockButton");
        session.Expect("A chest that unlocks", PlayerManager.HasChestUnlocking);
    }

    void Handle(ChestInst chest, string button)
    {
        walker.OpenPage("CharacterButton");
        walker.Tap("ChestTab");
        walker.Tap(Eyes.All<CmpInventorySlot>().First(slot => slot.data == chest).gameObject);
        walker.Tap(button);
    }

    public void SwitchTo(CharacterClass kind)
    {
        walker.OpenPage("CharacterButton");
        walker.Tap("ClassTab");
        walker.Tap(Eyes.All<CmpInventoryItem>().First(card => card.characterClassDef?.id == kind), "ClassSwitchButton");
        session.Expect($"The {kind}", () => PlayerManager.CurrentCharacterClass == kind);
        walker.GoHome();
    }
}
