namespace Emberway;

/// <summary>The older form of <see cref="SpecialCaseServerResponse"/>.</summary>
public sealed class ServerErrorResponse : BaseServerResponse
{
    public bool versionMismatch;
    public bool error;
    public bool localizedMessage;
    public string message = "";
}
