/*
 * Does the player's chores on the mail page and in the handbook. ReadLetters and ReadBook are the
 * entry points, and both look at the player's data before they open a page. After a tap that
 * collects a gift or switches a perk on, the code waits for that same data to change, because the
 * loops use it to decide whether to go on.
 */
namespace Emberway.Pilot;

/// <summary>Collects the gifts of letters and achievements, and switches perks on.</summary>
public sealed class BookReader(Session session)
{
    readonly Walker walker = new(session);

    /// <summary>
    /// Null when the active perks have reached maxActivePerkAmount, or when no perk instance is
    /// inactive. A null instance doesn't match the pattern and is skipped.
    /// </summary>
    static PlayerPerkInst? IdlePerk =>
        PlayerManager.GetNumberOfActivePerks() < DefManager.globalPlayerDataFile.maxActivePerkAmount
            ? DefManager.GetAllPlayerPerkDefs().Select(def => PlayerManager.GetPlayerPerkInstance(def.id)).FirstOrDefault(perk => perk is { active: false })
            : null;

    public void ReadLetters()
    {
        while (Mailbox.Letters.FirstOrDefault(letter => letter.isNew || letter.HasAction) is { } letter)
        {
            walker.OpenPage("MailTab");
            walker.Tap(Eyes.All<CmpMailItem>().First(row => row.mailItem == letter).BG_OrvButton.Object);
            // Such a letter was chosen only because it is new, so opening it has to clear isNew,
            // or the loop would choose it again.
            if (!letter.HasAction)
                continue;
            walker.Tap("Action1Button");
            session.Expect("An empty letter", () => !letter.HasAction);
        }
    }

    public void ReadBook()
    {
        if (PlayerManager.playerAchievements.AreAnyAchievementsReadyToCollect(out _))
            Claim();
        if (IdlePerk is not null)
            SwitchPerksOn();
    }

    void Claim()
    {
        OpenBook("TabAchievements");
        while (Eyes.All<CmpAchieve>().Find(row => row.canClaim) is { } row)
        {
            // Noted before the tap, because a claim counts only when both the rewarded level and
            // the gems have risen.
            var (level, gems) = (row.achieveInst!.rewardedLevel, PlayerManager.Gems);
            walker.Tap(row.bg_OrvButton.Object);
            session.Expect("Gems for an achievement", () => row.achieveInst!.rewardedLevel > level && PlayerManager.Gems > gems);
        }
    }

    void SwitchPerksOn()
    {
        OpenBook("TabPerks");
        while (IdlePerk is { } perk)
        {
            // On the first visit, the perks are explained.
            walker.ReadUntil("The perks", () => Eyes.All<CmpPlayerPerk>().Exists(row => row.perkInst == perk));
            walker.Tap(Eyes.All<CmpPlayerPerk>().First(row => row.perkInst == perk).ActivateButton_OrvButton.Object);
            session.Expect("A perk that is on", () => perk.active);
        }
    }

    void OpenBook(string tab)
    {
        // Closing the explanation can lead back to the game screen, and then the book is opened
        // again.
        do
        {
            walker.OpenPage("HandbookTab");
            walker.Tap(tab);
            // The first opening of a page shows an explanation, after which the book may be closed.
            walker.ReadUntil("The book", () => Eyes.IsCalm && Eyes.View is SubScreenHandbook or ScreenGame);
        } while (Eyes.View is ScreenGame);
    }
}
