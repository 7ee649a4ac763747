namespace Emberway;

/// <summary>A message without buttons, which stays until the game closes it.</summary>
public sealed class ErrorRequest : ConfirmRequest
{
    public override ConfirmRequestType RequestType => ConfirmRequestType.Error;
}
