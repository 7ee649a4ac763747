namespace Emberway;

/// <summary>All monsters, five to a page, and the details of the selected one. Monsters that the player has never met are hidden.</summary>
public sealed partial class InnerScreenBook
{
    const int MonstersAPage = 5;
    const int CellSize = 32;
    const int LastListedId = 999;
    const float CentringDelay = 0.1f;

    readonly List<CmpMiniSelection> miniSelectionBeastiary = [];
    readonly List<CmpGrid> beastPages = [];
    readonly List<CmpBeastSlot> beastSlots = [];
    readonly List<CmpBeastMastery> masterySlots = [];
    readonly List<CmpMonsterWeakness> strengthsWeakness = [];
    MonsterDef[] filteredMonsters = [];
    MonsterDef? selectedMonsterDef;

    UIScrollView Beastiary_BeastPages_UIScrollView = null!;
    UIGrid Beastiary_BeastGrid_UIGrid = null!;
    UICenterOnChild Beastiary_BeastGrid_UICenterOnChild = null!;
    UIGrid Beastiary_MiniSelectionGrid_UIGrid = null!;
    UILabel Beastiary_PageCount_UILabel = null!;
    UISprite Beastiary_MonsterFrame_UISprite = null!;
    UISprite Beastiary_MonsterIcon_UISprite = null!;
    OrvButton Beastiary_MonsterIcon_OrvButton = null!;
    UILabel Beastiary_MonsterName_UILabel = null!;
    UILabel Beastiary_MonsterSubtitle_UILabel = null!;
    UILabel Beastiary_MonsterDesc_UILabel = null!;
    UILabel Beastiary_MonsterKillsVal_UILabel = null!;
    UILabel Beastiary_MonsterKilledByVal_UILabel = null!;
    UILabel Beastiary_MonsterScore_UILabel = null!;
    UILabel Beastiary_FoundInVal_UILabel = null!;
    UILabel Beastiary_MasteryTitle_UILabel = null!;
    UIGrid Beastiary_MasteryGrid_UIGrid = null!;
    Transform Beastiary_MonsterStrongVs_T = null!;
    Transform Beastiary_MonsterWeakVs_T = null!;
    UIGrid Beastiary_MonsterStrongGrid_UIGrid = null!;
    UIGrid Beastiary_MonsterWeakGrid_UIGrid = null!;

    void ListMonsters()
    {
        CmpBeastMastery.Populate(masterySlots, Beastiary_MasteryGrid_UIGrid.Transform, MonsterMastery.MAX_MONSTER_MASTERY_TIERS - 1);
        Beastiary_MasteryGrid_UIGrid.Reposition();
        filteredMonsters =
        [
            .. Game.Def.MonsterDefs.monsterDefs.Where(def => def is { id: <= LastListedId, hideInBeastiary: false }).OrderBy(def => def.sortOrder),
        ];
        var pages = filteredMonsters.Chunk(MonstersAPage).ToArray();
        if (pages.Length > 1)
            CmpMiniSelection.Populate(miniSelectionBeastiary, Beastiary_MiniSelectionGrid_UIGrid, pages.Length);
        foreach (var (number, monsters) in pages.Index())
            AddPage(number, monsters);
        Beastiary_BeastGrid_UIGrid.Reposition();
        Beastiary_BeastPages_UIScrollView.ContentSource = WholePages;
        OnBeastClick(0);
        Game.DelayedFunction(
            () =>
            {
                CenterOnBeastPage(0);
                CenterOnMonsterSlot(0);
            },
            CentringDelay
        );
    }

    /// <summary>Makes the last page as wide as the others, even with fewer monsters, so that it can be centred too.</summary>
    Rect WholePages()
    {
        var (width, height) = (Beastiary_BeastGrid_UIGrid.CellWidth, Beastiary_BeastGrid_UIGrid.CellHeight);
        return new(-width / 2f, Beastiary_BeastGrid_UIGrid.Transform.LocalPosition.Y - height / 2f, width * beastPages.Count, height);
    }

    void AddPage(int number, MonsterDef[] monsters)
    {
        var page = CmpGrid.Spawn(Beastiary_BeastGrid_UIGrid.Transform, $"monsterPage_{number}", monsters.Length, CellSize, CellSize, UIPivot.Center)!;
        beastPages.Add(page);
        foreach (var monster in monsters)
        {
            var index = beastSlots.Count;
            var slot = CmpBeastSlot.Spawn(page.transform);
            slot.SetContent(index, monster, () => OnBeastClick(index));
            beastSlots.Add(slot);
        }
        page.grid.Reposition();
        page.AddBackgroundFrame(1);
    }

    public void OnBeastClick(int index)
    {
        foreach (var slot in beastSlots)
            slot.SetSelected(slot.selectionIndex == index, false);
        if (filteredMonsters.ElementAtOrDefault(index) is not { } chosen)
            return;
        selectedMonsterDef = chosen;
        SetBeastInfo();
    }

    public void CenterOnMonsterSlot(int slotIndex) => OnBeastClick(slotIndex);

    public void CenterOnBeastPage(int pageIndex)
    {
        if (beastPages.ElementAtOrDefault(pageIndex) is { } page)
            Beastiary_BeastGrid_UICenterOnChild.CenterOn(page.transform);
    }

    /// <summary>The counter shows the number of the last monster on the visible page.</summary>
    void OnBeastPageCenter(SceneObject? centeredPage)
    {
        var page = Math.Max(0, beastPages.FindIndex(each => each.gameObject == centeredPage));
        foreach (var dot in miniSelectionBeastiary)
            dot.SetSelected(dot.index == page);
        Beastiary_MiniSelectionGrid_UIGrid.Reposition();
        Beastiary_PageCount_UILabel.Text = $"{Math.Min((page + 1) * MonstersAPage, beastSlots.Count)}/{beastSlots.Count}";
    }

    void RefreshBeastiarySlots()
    {
        foreach (var slot in beastSlots)
            slot.Refresh();
    }

    void SetBeastInfo()
    {
        if (selectedMonsterDef is not { } monster)
            return;
        var mastery = PlayerManager.monsterMastery;
        var known = mastery.HasSeenMonster(monster.id);
        var mystery = Game.TEXT("ui_common_mystery");
        Beastiary_MonsterKillsVal_UILabel.Text = mastery.GetKillCount(monster.id).ToCommaString();
        Beastiary_MonsterKilledByVal_UILabel.Text = mastery.GetKilledByCount(monster.id).ToCommaString();
        Beastiary_MonsterScore_UILabel.Text = $"{mastery.GetMonsterMasteryPoints()}";
        Beastiary_FoundInVal_UILabel.Text = known ? monster.FoundIn : mystery;
        var level = mastery.GetMasteryLevel(monster);
        Beastiary_MasteryTitle_UILabel.Text = $"{Game.TEXT("ui_common_mastery")} {(level < 1 ? "" : level.ToRomanNumerals())}";
        Beastiary_MonsterIcon_UISprite.Sprite = monster.IconLarge;
        Beastiary_MonsterIcon_UISprite.Color = known ? Colors.WHITE : Colors.MASSIVELY_DISABLED_COLOR;
        Beastiary_MonsterIcon_OrvButton.clickCallback = known ? ShowCurrentMonsterPreview : null;
        Beastiary_MonsterFrame_UISprite.Sprite = FrameOf(monster) ?? Beastiary_MonsterFrame_UISprite.Sprite;
        Beastiary_MonsterName_UILabel.Text = known ? monster.Name : mystery;
        Beastiary_MonsterSubtitle_UILabel.Text = known ? monster.SubTitle : mystery;
        Beastiary_MonsterDesc_UILabel.Text = known ? monster.Description : Game.TEXT("ui_beast_unseen");
        foreach (var entry in masterySlots)
            entry.SetInfo(monster, entry.index + 1);
        SetStrengthsAndWeaknesses(monster, mastery.HasKilledMonster(monster.id));
    }

    static string? FrameOf(MonsterDef monster) =>
        monster.rarity switch
        {
            MonsterRarity.Basic => "monster_portrait",
            MonsterRarity.Elite or MonsterRarity.Rare or MonsterRarity.Unique => "monster_portrait_elite",
            _ => monster.subtype == MonsterSubType.Boss ? "monster_portrait_boss" : null,
        };

    /// <summary>Known once the player has defeated the monster.</summary>
    void SetStrengthsAndWeaknesses(MonsterDef monster, bool known)
    {
        UIComponents.CleanupOrvCmpList(strengthsWeakness);
        foreach (var modifier in monster.damageModifiers)
        {
            var icon = CmpMonsterWeakness.Spawn((modifier.amount < 0 ? Beastiary_MonsterStrongGrid_UIGrid : Beastiary_MonsterWeakGrid_UIGrid).Transform);
            icon.SetContent(modifier, !known);
            strengthsWeakness.Add(icon);
        }
        Beastiary_MonsterStrongVs_T.SetActive(monster.damageModifiers.Exists(modifier => modifier.amount < 0));
        Beastiary_MonsterWeakVs_T.SetActive(monster.damageModifiers.Exists(modifier => modifier.amount >= 0));
        Beastiary_MonsterStrongGrid_UIGrid.Reposition();
        Beastiary_MonsterWeakGrid_UIGrid.Reposition();
    }

    void ShowCurrentMonsterPreview()
    {
        if (selectedMonsterDef is { } monster)
            UI.ShowMonsterPrevPopup(monster);
    }
}
