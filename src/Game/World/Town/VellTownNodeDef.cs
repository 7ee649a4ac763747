namespace Emberway;

public class VellTownNodeDef
{
    public int id;
    public VellTownNodeType type = VellTownNodeType.None;
    public Character resident = Character.None;

    /// <summary>Nobody has to be met first.</summary>
    public bool homeAtFirst;

    /// <summary>Said once, on the first visit.</summary>
    public DialogueTreeId greeting;

    /// <summary>Said whenever somebody comes; for those without a shop.</summary>
    public DialogueTreeId talk;

    /// <summary>What the residents without a shop help with.</summary>
    public TownService service;
    public string iconName = "";
    public KeyItemTypes requiresKeyItem = KeyItemTypes.None;
    public bool enabled = true;
    public bool noResidents;
    public Vector2 position;
    public Vector2 clickBounds;
    public Vector2 clickOffset;
    public Vector2 notificationPosition;
    public UIOrvAnimClip? idleClip;
    public int nodeId;
    public int defId;

    /// <summary>Why there is nobody to be visited.</summary>
    public string NotInTownMessage(NPCStateType state) => Game.TEXT($"velltown_location_{id}_{state.ToString().ToLowerInvariant()}");
}
