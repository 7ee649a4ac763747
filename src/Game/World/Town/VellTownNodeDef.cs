namespace Emberway;

public class VellTownNodeDef
{
    public int id;
    public VellTownNodeType type = VellTownNodeType.None;
    public Character resident;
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
}
