namespace Emberway;

/// <summary>A message with an OK button.</summary>
public sealed class OkRequest : ConfirmRequest
{
    public override ConfirmRequestType RequestType => ConfirmRequestType.OK;
}
