using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An owned chest that is still shut. It takes a place in the gear inventory.</summary>
public sealed partial class ChestInst
{
    public long id = -1;
    public int defId;
    public int areaId;
    public int level;
    public int classDefId;
    public int createdAtUnixTime;

    /// <summary>-1 while locked, else the second after which it is open.</summary>
    public int openedAfterUnixTime = -1;

    public bool isNew;
    public bool fromLevelUp;

    [JsonIgnore] public bool hasPendingRequest;
}
