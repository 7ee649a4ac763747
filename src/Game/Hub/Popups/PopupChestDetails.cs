/*
 * Fills a window about one chest from a request and keeps its lock state current while it is open.
 * SetContent stores the request and calls Refresh, which writes the fixed texts and sprites, has
 * ListContents build one row per kind of reward, and ends with ShowActions. Tick then passes the
 * same chest to TickState on every call, so shown is what ties the two together. The spawned rows
 * are held in rewards and given up in Cleanup.
 */
namespace Emberway;

/// <summary>A chest: what may lie in it, how long its lock holds, and what it costs not to wait.</summary>
public sealed partial class PopupChestDetails : UIWindow
{
    UISprite Frame_UISprite = null!;
    UISprite Icon_UISprite = null!;
    OrvUIAnim UnlockedIconOverlay_OrvUIAnim = null!;
    OrvLabel Name_OrvLabel = null!;
    UILabel Level_UILabel = null!;
    UILabel Area_UILabel = null!;
    UILabel GearContents_UILabel = null!;
    UIGrid OtherContentsGrid_UIGrid = null!;
    OrvButton CloseButton_OrvButton = null!;

    readonly List<CmpChestReward> rewards = [];
    UIChestDetailsRequest? shown;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        CloseButton_OrvButton.Subscribe(Close);
        BindButtons();
    }

    public override void SetContent(UIRequest request)
    {
        // A request of another type, or one without a chest, is ignored and leaves the earlier
        // content standing.
        if (request is not UIChestDetailsRequest { chest: not null } details)
            return;
        shown = details;
        Refresh();
    }

    void Refresh()
    {
        if (shown?.chest is not { ChestDef: { } def } chest)
            return;
        Frame_UISprite.Sprite = def.rarity.GetRarityFrameName();
        Icon_UISprite.Sprite = def.IconSpriteName;
        Icon_UISprite.MakePixelPerfect();
        Name_OrvLabel.label.Text = def.LocalizedName;
        Name_OrvLabel.SetColorAndStroke(def.rarity.GetRarityColorType(), def.rarity.GetRarityStrokeType());
        Level_UILabel.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{chest.level}");
        // Area ids count from 0, so only a negative id hides the line.
        Area_UILabel.Object.SetActive(chest.areaId >= 0);
        Area_UILabel.Text = Game.TEXT("ui_chest_panel_details_found_in").Replace("{AREA_NAME}", AreasExtensions.Name(chest.areaId));
        GearContents_UILabel.Text = Game.TEXT("ui_chest_details_guarenteed_gear")
            .Replace("{COLOR}", $"[{Colors.ColorToHex(def.rarity.GetRarityColor())}]").Replace("{RARITY}", def.rarity.LocalizedName());
        ListContents(def, chest);
        ShowActions(chest);
    }

    void ListContents(ChestDef def, ChestInst chest)
    {
        // Refresh can run again on the same window, so the old rows go first; otherwise they would
        // pile up in the grid.
        UIComponents.CleanupOrvCmpList(rewards);
        foreach (var (icon, (min, max)) in new[]
        {
            ("icon_loot_gold", def.GoldRange(chest.level)),
            ("icon_loot_gem", def.GemRange(chest.level)),
            ($"orb_mini_{((CharacterClass)chest.classDefId).ToString().ToLowerInvariant()}", def.OrbRange(chest.level)),
        })
        {
            // Only the upper bound decides: a range of 0 to 3 still gets a row, a range of 0 to 0
            // gets none.
            if (max <= 0)
                continue;
            var line = CmpChestReward.Spawn(OtherContentsGrid_UIGrid.Transform);
            line.SetContent(icon, min, max);
            rewards.Add(line);
        }
        OtherContentsGrid_UIGrid.Reposition();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (shown?.chest is { } chest)
            TickState(chest);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(rewards);
    }
}
