using System.Text;

namespace Emberway;

/// <summary>
/// The cloud on a desktop: a folder beside the player's data, which the user may synchronise. It has to work without that data, so it also holds the
/// key for its copy.
/// </summary>
public sealed class CloudFolder(string fileName) : ICloudSlot
{
    public static string Location => Game.GetSaveLocation().TrimEnd('/', '\\') + ".cloud";

    string Slot => Path.Combine(Location, fileName);

    string Notes => Path.ChangeExtension(Slot, ".json");

    public bool IsEmpty => !SafeFile.Copies(Slot).Any();

    public void Read(Action<CloudCopy?> answer)
    {
        var newest = SafeFile.Copies(Slot).FirstOrDefault();
        answer(newest is null ? null : new CloudCopy(Encoding.UTF8.GetBytes(SafeFile.Read(newest)), TimeSpan.FromSeconds(ReadNotes().playedSeconds)));
    }

    CloudNotes ReadNotes()
    {
        try
        {
            return File.Exists(Notes) ? Json.Read<CloudNotes>(SafeFile.Read(Notes), Notes) : new CloudNotes();
        }
        catch (ContentException error)
        {
            Log.Warning($"The notes beside the cloud's copy can't be read, so its playing time counts as 0: {error.Message}");
            return new CloudNotes();
        }
    }

    public void Write(CloudCopy copy, bool keepOld)
    {
        if (keepOld && File.Exists(Slot))
            SafeFile.Keep(Slot, "replaced");
        CipherSettings.Current.KeepIn(Location);
        SafeFile.Write(Slot, Encoding.UTF8.GetString(copy.Data));
        SafeFile.Write(Notes, Json.Write(new CloudNotes { playedSeconds = (int)copy.PlayedTime.TotalSeconds, description = copy.Description }, true));
    }
}
