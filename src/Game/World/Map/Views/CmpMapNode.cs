namespace Emberway;

/// <summary>An area on the map, with its state at the shown difficulty and its rewards. Only beaten areas and the next one can be chosen.</summary>
public sealed class CmpMapNode : OrvCmp
{
    public const string CMP_NAME = "CmpMapNode";

    public Transform Node_T = null!;
    public UIDragScrollView Node_UIDragScrollView = null!;
    UISprite Node_UISprite = null!;
    OrvButton Node_OrvButton = null!;
    OrvButton AbilityFrame_OrvButton = null!;
    OrvButton RelicFrame_OrvButton = null!;
    OrvButton ChestFrame_OrvButton = null!;
    Transform Boss_T = null!;
    UISprite Boss_UISprite = null!;
    Transform AbilityFrame_T = null!;
    UISprite AbilityIcon_UISprite = null!;
    Transform Relic_T = null!;
    UISprite Relic_UISprite = null!;
    Transform Chest_T = null!;
    public Transform Wall_T = null!;
    UISprite Wall_UISprite = null!;
    Action<CmpMapNode>? onClick;

    public MapZoneArea area = null!;
    public MapZoneDef zone = null!;
    public MapInfo.Area? completion;
    public bool isBossNode;
    public bool showWall;
    public bool hasCompletion;
    public bool hasCompletedDifficulty;
    public bool isSelected;
    public bool unlockAbilityNode;

    /// <summary>The relic in this area, until the player has it.</summary>
    public RelicOpportunity? ro;

    public static CmpMapNode Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMapNode>(CMP_NAME, parent)!;

    /// <param name="lastNode">The land ends here: a wall stands behind the node until it is beaten.</param>
    public void SetContent(MapZoneDef shownZone, MapZoneArea shownArea, Action<CmpMapNode>? clicked, bool lastNode, MapModeDifficulty difficulty)
    {
        (zone, area, onClick, isSelected) = (shownZone, shownArea, clicked, false);
        // What waits in the area is explained in its window.
        foreach (var button in (OrvButton[])[Node_OrvButton, AbilityFrame_OrvButton, RelicFrame_OrvButton, ChestFrame_OrvButton])
            button.clickCallback = ClickedNode;
        completion = PlatformManager.saveData?.playerData.mapCompletion.GetCompletedArea(area.id);
        hasCompletion = completion is not null;
        hasCompletedDifficulty = completion?.completions.Exists(record => record.difficulty == difficulty) == true;
        var level = difficulty switch
        {
            MapModeDifficulty.Hard => "hard",
            MapModeDifficulty.Heroic => "heroic",
            _ => "normal",
        };
        Node_UISprite.Sprite = hasCompletedDifficulty ? "map_marker_max" : "map_marker_incomplete_" + level;
        isBossNode = EndsWithBoss(area);
        Boss_UISprite.Sprite = "map_marker_boss_" + level;
        Boss_T.SetActive(isBossNode);
        showWall = area.showingWall = lastNode && !hasCompletedDifficulty;
        Wall_T.SetActive(false);
        ShowFinds(difficulty);
    }

    /// <summary>Doesn't change the waves of a run that may be in progress.</summary>
    static bool EndsWithBoss(MapZoneArea area)
    {
        var waves = new SpawnLogic();
        waves.Init(AI_DefManager.wavesData.waves, area.GetAreaWaves());
        return waves.hasBossWave;
    }

    public void ShowFinds(MapModeDifficulty difficulty)
    {
        var ability = DefManager.GetAbilityUnlock(difficulty, area.id);
        unlockAbilityNode = ability is not null && PlayerManager.CurrentClassInst?.GetAbilityInstance(ability.id) is null;
        AbilityFrame_T.SetActive(unlockAbilityNode);
        AbilityIcon_UISprite.Sprite = unlockAbilityNode ? ability!.IconSpriteName : "";
        ro = PlatformManager.saveData?.playerData.mapCompletion.GetRelicOpportunityForArea(difficulty, area.id);
        Relic_T.SetActive(ro is not null);
        if (ro is not null)
            Relic_UISprite.Sprite = DefManager.GetRelicDef(ro.relicId)?.Icon ?? "General/icon_relics";
        Chest_T.SetActive(area.slotsOpportunity && !PlayerManager.HasCollectedSlotsOpportunity(area.id));
    }

    /// <param name="localPos">Relative to the node.</param>
    public void SetWall(Vector2 localPos)
    {
        Wall_T.SetActive(showWall);
        if (!showWall)
            return;
        Wall_UISprite.Sprite = $"wall{zone.id + 1}";
        Wall_T.LocalPosition = new Vector3(localPos, 0);
    }

    public void SetSelected()
    {
        isSelected = true;
        Node_UISprite.Sprite = "map_marker_selected";
        Node_OrvButton.clickCallback = ClickedNode;
    }

    public void ClickedNode()
    {
        if (Game.inStartGameLaunchSequence || Game.startingGame)
            return;
        if (hasCompletedDifficulty || isSelected)
            onClick?.Invoke(this);
        else
            UI.ShowText(
                Game.TEXT(zone.Locked ? "ui_unlock_zone_requirement" : "ui_complete_previous_requirement"),
                UI.activeScreen!.Transform.Position,
                UILabelColorType.Red
            );
    }

    public override void Destroy()
    {
        base.Destroy();
        onClick = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
