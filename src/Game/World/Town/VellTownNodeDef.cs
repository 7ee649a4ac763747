namespace Emberway;

public class VellTownNodeDef
{
    public int id;
    public VellTownNodeType type = VellTownNodeType.None;
    public Character resident = Character.None;

    /// <summary>At home from the start, without having met the hero.</summary>
    public bool homeAtFirst;

    /// <summary>The dialogue on the first visit.</summary>
    public DialogueTreeId greeting;

    /// <summary>The dialogue on every visit; for residents without a shop.</summary>
    public DialogueTreeId talk;

    /// <summary>The service that a resident without a shop offers.</summary>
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

    /// <summary>The message that explains why the resident can't be visited.</summary>
    public string NotInTownMessage(NPCStateType state) => Game.TEXT($"velltown_location_{id}_{state.ToString().ToLowerInvariant()}");
}
