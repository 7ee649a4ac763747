/*
 * Asks for the player's rush state, with no fields of its own.
 */
namespace Emberway;

public sealed class GetPlayerRushRequest : AuthenticatedServerRequest;
