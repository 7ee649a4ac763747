namespace Emberway;

/// <summary>The list of dungeons. Those whose entrance has been found can be started here.</summary>
public sealed class InnerScreenDungeons : UIInnerScreen
{
    const float InfoHeight = 129;
    const int InfoOrder = 4;

    /// <summary>A dungeon is being started, so further taps are ignored.</summary>
    static bool startingDungeon;

    /// <summary>True while the server hasn't replied.</summary>
    static bool speedingUpCooldown;

    [StaticReset]
    internal static void ResetStatics() => speedingUpCooldown = startingDungeon = false;

    UIGrid DungeonsPageGrid_UIGrid = null!;
    UIGrid DungeonsSelectionGrid_UIGrid = null!;
    Transform Main_T = null!;
    UIWidget Main_UIWidget = null!;
    UILabel DungeonLv_UILabel = null!;
    UILabel DungeonDist_UILabel = null!;

    SlotPages<CmpDungeonSlot> pages = null!;
    CmpGameInfo dungeonInfo = null!;
    CmpDungeonSlot? selectedSlot;

    static DungeonDef[] Dungeons => DefManager.dungeonsDefFile.dungeonDefs;

    protected override void OnMade()
    {
        main = Main_UIWidget;
        dungeonInfo = CmpGameInfo.Spawn(Main_T, InfoOrder);
        dungeonInfo.transform.LocalPosition = new Vector3(0, InfoHeight, 0);
        dungeonInfo.Refresh_OrvButton.clickCallback = OnRefreshClick;
        dungeonInfo.Ready_OrvButton.clickCallback = OnClickReady;
        pages = new SlotPages<CmpDungeonSlot>("DungeonsPage", DungeonsPageGrid_UIGrid, DungeonsSelectionGrid_UIGrid, Dungeons.Length, CmpDungeonSlot.Spawn);
        for (var i = 0; i < pages.Slots.Count; i++)
        {
            var slot = pages.Slots[i];
            slot.selectionIndex = i;
            slot.Button.clickCallback = () => Select(slot);
        }
    }

    public override void Init()
    {
        initialized = true;
        speedingUpCooldown = startingDungeon = false;
        var sorted = Dungeons.OrderByDescending(def => def.dungeonId).ToArray();
        foreach (var slot in pages.Slots)
            slot.SetContent(sorted.ElementAtOrDefault(slot.selectionIndex) is { disabled: false } def ? def : null);
        pages.ShowFirst();
        selectedSlot = null;
        if (pages.Slots.Find(slot => slot.currentDef is not null) is { } first)
            Select(first);
    }

    protected override void OnDisable()
    {
        if (initialized)
            CmpGameSlot.SeeAll(pages.Slots);
    }

    void Select(CmpDungeonSlot slot)
    {
        if (slot == selectedSlot)
            return;
        selectedSlot = CmpDungeonSlot.SetSelected(pages.Slots, slot.selectionIndex);
        SetInfo(slot);
    }

    void SetInfo(CmpDungeonSlot slot)
    {
        dungeonInfo.SetInfo(slot.currentDef, slot.currentInst, false);
        dungeonInfo.RequestRank();
        DungeonDist_UILabel.Text = $"{slot.currentMapArea?.mainPathDistance:n0}{Game.TEXT("ui_common_metre")}";
        DungeonLv_UILabel.Text = Game.TEXT("dungeon_level").Replace("{LEVEL}", $"{slot.currentDef!.MonsterLevel}");
    }

    public override bool CheckForNewNotifications() => PlayerManager.dungeonData.HasNewDungeon();

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        OrvLabel.RefreshAll(dungeonInfo.gameObject);
        if (selectedSlot is not null)
            SetInfo(selectedSlot);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        dungeonInfo.TickDungeon(dt);
    }

    void OnRefreshClick()
    {
        if (speedingUpCooldown)
            return;
        if (PlayerManager.Gems < DefManager.dungeonsDefFile.GemCost)
        {
            UI.ShowNotEnoughGems(true);
            return;
        }
        speedingUpCooldown = true;
        PlayerManager.SpeedUpDungeonCooldown(success =>
        {
            speedingUpCooldown = false;
            if (!success)
            {
                UI.Tell("ui_request_failed_title", "ui_request_failed_body");
                return;
            }
            OnClickReady();
            MetricManager.Submit(MetricType.NOT_USED_15);
        });
    }

    void OnClickReady()
    {
        if (startingDungeon)
            return;
        startingDungeon = SideModes.LaunchDungeon(dungeonInfo.dungeonDef!.dungeonId);
    }
}
