/*
 * Asks the server for a dungeon speed-up, adding no fields to its base.
 */
namespace Emberway;

public sealed class SpeedUpUnlockDungeonRequest : AuthenticatedServerRequest;
