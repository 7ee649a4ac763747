namespace Emberway;

public sealed class MapAreaDef : OrvData
{
    public const int VELL_TOWN_ID = 22;
    public const int FORGOTTEN_CAVES_ID = 8;

    const int MostSkulls = 5;

    public int id;
    public MapAreaType areaType;
    public int nodeCount;

    /// <summary>The recommended level of the hero.</summary>
    public int difficultyLevel;

    public MusicType music;
    public MapEnvironmentDef? environmentDef;
    public int startingNodeId;
    public List<int> loopingIds = [];
    public int endingNodeId;
    public float mainPathDistance;
    public Color visualColor = Color.Green;

    /// <summary>The duration of a good run in seconds, used for the grade.</summary>
    public float idealTime;

    public int goldReward;
    public bool usedInMapMode;
    public string animClipPath = "";

    /// <summary>The waves and difficulty for players who enter the area through a door or from the hub, not from the map.</summary>
    public readonly SideArea side;

    public MapAreaDef() => side = new SideArea(this);

    public string Name => AreasExtensions.Name(id);

    public string Desc => LocalizationManager.GetText($"area_desc_{id}");

    public string AssetName => $"Area_{id}";

    /// <summary>Returns null when the area has no picture.</summary>
    public UIOrvAnimClip? LoadPicture() => animClipPath == "" ? null : Game.LoadRes<UIOrvAnimClip>(animClipPath);

    public int GetSkullDifficulty(int playerLevel) => Math.Clamp((difficultyLevel - playerLevel) / Game.Def.skullsPerPlayerLvl, 0, MostSkulls);
}
