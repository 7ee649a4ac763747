using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A record with an id, a working name and a switch. Off unless the content switches it on.</summary>
public abstract partial class OrvDefinition
{
    public int id;
    public string niceName = "";

    /// <summary>The record's own checks found nothing when it was last changed.</summary>
    public bool verified;

    public bool enabled;

    [JsonIgnore]
    public bool dirty;

    /// <summary>The record wants to hear of a new language.</summary>
    public virtual bool NotifyLOC => false;

    public virtual void OnLOCChanged()
    {
    }

    public virtual List<string> ErrorCheck() => [];

    public virtual bool IsEnabled() => verified && enabled;

    /// <summary>Checks a changed record that is switched on; any other says nothing and keeps its mark.</summary>
    public List<string> Verify()
    {
        if (!dirty || !enabled)
            return [];
        var faults = ErrorCheck();
        verified = faults.Count == 0;
        return faults;
    }

    public override string ToString() => ToStringIdName(id, niceName);

    public static string ToStringIdName(int id, string? name) => $"Id: {id} ({(string.IsNullOrEmpty(name) ? " <unnamed>" : name)})";
}
