namespace Emberway;

/// <summary>An entrance to a side mode. Once the player has found it, a sign offers it; until then it is found by running down its path.</summary>
public sealed class GameModeChoiceNC : NodeComponent
{
    public GameModeChoice gameMode;
    public GameModeChoiceSignType signType;
    public MapPathType choicePathType;
    public MapPathType continuePathType;
    public DungeonId dungeonId;
    public int miniGameId;
    public string dialogDef = "";
    public int fishingNookId;

    public bool hasDiscovered;
    public bool disabledSplitPathChoice;

    public override void Reset() => disabledSplitPathChoice = false;

    public override bool CanSpawn()
    {
        var can = GenericCanSpawn();
        hasDiscovered = HaveDiscovered();
        if (visualMapSection.OrNone()?.currentNode is not { } node)
            return can;
        node.nodeType = hasDiscovered ? MapNodeType_NOT_USED.GameModeChoice : MapNodeType_NOT_USED.Normal;
        if (hasDiscovered && !disabledSplitPathChoice)
        {
            disabledSplitPathChoice = true;
            foreach (var choice in node.pathTriggers)
                choice.state = State.Dead;
        }
        return can;
    }

    public bool HaveDiscovered() =>
        gameMode switch
        {
            GameModeChoice.MiniGame => PlayerManager.minigameData.HasDiscoveredMinigame(miniGameId),
            GameModeChoice.Dungeon => PlayerManager.dungeonData.HasDiscoveredDungeon((int)dungeonId),
            _ => false,
        };

    public override SceneObject? Spawn()
    {
        var sign = Game.CreateGameModeChoiceSign(this, WorldPos);
        Game.currentStats!.currentMiniGameDef = null;
        sign.Show(hasDiscovered);
        return sign.Object;
    }

    public override void Tick(float dt)
    {
        var player = Game.player;
        if (hasDiscovered || !player.Exists() || player.Position.Y <= WorldPos.Y)
            return;
        state = State.Dead;
        if (player.onSection.OrNone()?.currentPath?.type == choicePathType)
            DiscoverTheGameMode();
    }

    public void DiscoverTheGameMode()
    {
        Game.nodeToWarpBackTo = Map.CurrentMap?.GetMapNode(mapNodeId);
        if (gameMode != GameModeChoice.MiniGame)
            return;
        if (DefManager.GetMiniGameDef(miniGameId) is not { } def)
        {
            Game.SkipCurrentDungeon(this);
            return;
        }
        PlayerManager.DiscoverMinigame(miniGameId, succeeded =>
        {
            if (succeeded)
                Game.currentStats!.currentMiniGameDef = def;
        });
    }

    /// <summary>Returns true when the player has chosen the side mode on the sign and a path of the section leads there.</summary>
    public bool EnterOnFoot()
    {
        if (visualMapSection.OrNone()?.TrySwitchPathByType(choicePathType) != true || !Map.SwapInNodeSectionOfType(choicePathType))
            return false;
        MadeEnterGameModeChoice();
        return true;
    }

    public void MadeEnterGameModeChoice()
    {
        Game.nodeToWarpBackTo = Map.CurrentMap?.GetMapNode(mapNodeId);
        if (gameMode == GameModeChoice.MiniGame)
            Game.currentStats!.currentMiniGameDef = DefManager.GetMiniGameDef(miniGameId);
    }

    /// <summary>Enters a side mode that isn't on the road: the hero is there when the transition ends, and returns to the sign afterwards.</summary>
    public void EnterAtOnce()
    {
        if (gameMode == GameModeChoice.MiniGame)
            SideModes.EnterMinigame(miniGameId);
        else if (gameMode == GameModeChoice.Dungeon)
            SideModes.EnterDungeon(dungeonId);
        else
            SideModes.EnterNook(fishingNookId);
    }
}
