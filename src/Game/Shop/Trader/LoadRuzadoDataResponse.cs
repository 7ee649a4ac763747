namespace Emberway;

public sealed class LoadRuzadoDataResponse : BaseServerResponse
{
    public bool success;
    public RuzadoInstData ruzadoData = new();
}
