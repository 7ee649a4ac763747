namespace Emberway;

public sealed class LoadRuzadoDataRequest : AuthenticatedServerRequest;
