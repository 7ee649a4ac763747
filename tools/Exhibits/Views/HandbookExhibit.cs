namespace Emberway;

/// <summary>
/// The tabs of the handbook and the windows about the hero, for an advanced player; "new" after the name shows them for a new player: <c>Look
/// handbook bestiary German out.png</c>.
/// </summary>
public sealed class HandbookExhibit : Exhibit
{
    static readonly Dictionary<string, Action> views = new()
    {
        ["keyitems"] = () => OpenBook(HandbookTab.KeyItems),
        ["achievements"] = () => OpenBook(HandbookTab.Achievements),
        ["perks"] = () => OpenBook(HandbookTab.Perks),
        ["bestiary"] = () => OpenBook(HandbookTab.Beastiary),
        ["mail"] = () => OpenBook(HandbookTab.Mail),
        ["letter"] = OpenLetter,
        ["mailbox"] = () => UI.ShowSubScreen(UISubType.SubScreenMailbox),
        ["mailbox-full"] = () =>
        {
            FillMailbox();
            UI.ShowSubScreen(UISubType.SubScreenMailbox);
        },
        ["attributes"] = () => UI.ShowSubScreen(UISubType.SubScreenAttributes),
        ["status"] = () => UI.ShowPlayerStatusPopup(PlayerStatusTab.Status),
        ["world"] = () => UI.ShowPlayerStatusPopup(PlayerStatusTab.Map),
    };

    string? wanted;
    bool rich;

    public override string Kind => "handbook";

    public override IEnumerable<string> Names => views.Keys;

    public override float Moment => 4;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        (wanted, rich) = (name, !more.Contains("new"));
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (wanted is not { } name || !Game.loadComplete)
            return;
        wanted = null;
        PlatformManager.saveData!.finishedTutorial = true;
        if (rich)
            Enrich();
        views[name]();
    }

    static void Enrich()
    {
        HubExhibit.Enrich();
        foreach (var (i, monster) in Game.Def.MonsterDefs.monsterDefs.Index().Where(entry => entry.Index % 4 != 3))
        {
            for (var kills = 0; kills < 4 + 7 * (i + 4) % 50; kills++)
                PlayerManager.monsterMastery.AddMonsterKill(monster, false);
            PlayerManager.monsterMastery.KilledByMonster(monster.id);
        }
        PlayerManager.playerAchievements.ModProgress(Achieve.BountyHunter, 120);
        PlayerManager.playerAchievements.ModProgress(Achieve.Omnipotent, 7);
        PlayerManager.playerAchievements.ModProgress(Achieve.Hero, 100000);
        PlayerManager.playerAchievements.GetAchieve((int)Achieve.Hero)!.rewardedLevel = DefManager.GetAchieveDef((int)Achieve.Hero)!.MaxLevel;
        foreach (var perk in DefManager.GetAllPlayerPerkDefs().Take(3))
            PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = perk.id, isNew = perk.id == 0 });
        PlayerStatManager.IncrementStat(PlayerStat.UseBattleItems, 120);
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.MonsterGuide, isNew = true });
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.MediumPouch });
        Mailbox.Deliver();
    }

    /// <summary>More letters than the list shows at once.</summary>
    static void FillMailbox()
    {
        var letters = PlatformManager.saveData!.playerData.localServer;
        for (var days = 1; days < 5; days++)
            letters.mails.Add(
                new MailInstance
                {
                    id = ++letters.lastMailId,
                    createdAtUnixTimestamp = ServerManager.CurrentUnixTime - days * 86400,
                    dataManaged = true,
                }
            );
    }

    static void OpenBook(HandbookTab tab)
    {
        UI.ShowSubScreen(UISubType.SubScreenHandbook);
        Game.DelayedFunction(() => InnerScreenBook.instance!.SetSelectedTab(tab, false), 0.6f);
    }

    static void OpenLetter()
    {
        OpenBook(HandbookTab.Mail);
        Game.DelayedFunction(() => UI.activeSubscreen!.Object.GetInChildren<MailReader>()!.CheckMessage(Mailbox.Letters.First()), 1);
    }
}
