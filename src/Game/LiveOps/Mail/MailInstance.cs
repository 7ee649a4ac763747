/*
 * Keeps the state of one letter and derives its texts, icon and open action from the template that
 * defId names. Members marked JsonIgnore are computed or last only for the session.
 */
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

    /// <summary>The letter's rewards have been collected.</summary>
    public bool dataManaged;

    /// <summary>
    /// Mailbox.Deliver sets this again by comparing the creation time with the last visit to the
    /// mailbox.
    /// </summary>
    [JsonIgnore]
    public bool isNew;

    /// <summary>
    /// Since it isn't saved, a request cut off by quitting can't block the letter after a restart.
    /// </summary>
    [JsonIgnore]
    public bool makingServerRequest;

    MailDef? mailDef;

    /// <summary>
    /// Kept once found; an unknown id stays null and is looked up again on each read.
    /// </summary>
    [JsonIgnore]
    public MailDef? MailDef => mailDef ??= DefManager.GetMailDefById(defId);

    [JsonIgnore]
    public string Subject => FillMailTemplate(MailDef?.subjectToken);

    [JsonIgnore]
    public string Body => FillMailTemplate(MailDef?.bodyToken);

    /// <summary>True when there is a reward to collect or an invitation to answer.</summary>
    [JsonIgnore]
    public bool HasAction => !dataManaged && MailDef is { } def && (def.type == MailType.GuildInvite || def.rewards.Length > 0);

    [JsonIgnore]
    public string ItemIcon => MailDef?.iconName ?? "";

    [JsonIgnore]
    public UILabelColorType SubjectLabelColor => mailType == MailType.Admin ? UILabelColorType.Red : UILabelColorType.White;

    [JsonIgnore]
    public UILabelStrokeType SubjectStrokeColor => mailType == MailType.Admin ? UILabelStrokeType.Red : UILabelStrokeType.Brown;

    /// <summary>
    /// The name is filled in on each read, so old letters show the current one.
    /// </summary>
    static string FillMailTemplate(string? token) => token is null ? "" : Game.TEXT(token).Replace("{PLAYERNAME}", PlayerManager.displayData.name);
}
