namespace Emberway;

/// <summary>Nothing goes on until this is over: it has no button.</summary>
public sealed class ErrorRequest : ConfirmRequest
{
    public override ConfirmRequestType RequestType => ConfirmRequestType.Error;
}
