namespace Emberway;

/// <summary>
/// The folder of the player's saves, locked by one game at a time: if two games wrote to it, the last one to close would overwrite the other's
/// progress. The system releases the lock when the process ends, however it ends.
/// </summary>
sealed class SaveFolder : IDisposable
{
    readonly FileStream hold;

    SaveFolder(string path, FileStream hold) => (Path, this.hold) = (path, hold);

    public string Path { get; }

    /// <exception cref="SaveFolderException">Another game has it, or it can't be written. Nothing in it was changed.</exception>
    public static SaveFolder Take()
    {
        try
        {
            var path = Game.GetSaveLocation();
            Directory.CreateDirectory(path);
            return new SaveFolder(path, new FileStream(System.IO.Path.Combine(path, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (UnauthorizedAccessException error)
        {
            throw new SaveFolderException($"Emberway can't write its saves.\n\n{error.Message}\n\nAllow writing there, and start the game again.");
        }
        catch (IOException error) when (IsHeldByAnother(error))
        {
            throw new SaveFolderException("Emberway is already running.\n\nTwo games at once would overwrite each other's progress.");
        }
        catch (IOException error)
        {
            throw new SaveFolderException(
                $"Emberway can't use the folder of its saves.\n\n{error.Message}\n\nMake sure that this folder can be made and written to, and start the game again."
            );
        }
    }

    /// <summary>The system's error codes for a file that another process has locked: a sharing violation on Windows, "try again" elsewhere.</summary>
    static bool IsHeldByAnother(IOException error) => error.HResult is unchecked((int)0x80070020) or 11 or 35;

    public void Dispose() => hold.Dispose();
}

sealed class SaveFolderException(string message) : Exception(message);
