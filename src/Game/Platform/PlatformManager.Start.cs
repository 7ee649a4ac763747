namespace Emberway;

public static partial class PlatformManager
{
    /// <summary>From here on this is the record that the process lives on.</summary>
    public static void Initialize(PlatformSaveData save) => saveData = save;
}
