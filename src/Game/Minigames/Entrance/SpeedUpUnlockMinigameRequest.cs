/*
 * A request that carries no fields beyond those of its authenticated base.
 */
namespace Emberway;

public sealed class SpeedUpUnlockMinigameRequest : AuthenticatedServerRequest;
