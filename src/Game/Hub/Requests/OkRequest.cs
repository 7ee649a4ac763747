namespace Emberway;

/// <summary>Something the player only has to know.</summary>
public sealed class OkRequest : ConfirmRequest
{
    public override ConfirmRequestType RequestType => ConfirmRequestType.OK;
}
