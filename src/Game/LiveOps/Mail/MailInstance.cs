using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A letter that the player has received.</summary>
public sealed class MailInstance
{
    public long id;
    public int defId;
    public MailType mailType;
    public int createdAtUnixTimestamp;
    public string rawJSONAttachmentData = "";

    /// <summary>What lay in it has been taken.</summary>
    public bool dataManaged;

    [JsonIgnore]
    public bool isNew;

    [JsonIgnore]
    public bool makingServerRequest;
}
