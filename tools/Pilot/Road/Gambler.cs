using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>
/// Plays Ludvig's games: shoots and jumps at any time, and opens any chest, unless the player has followed the chest with the coin.
/// </summary>
/// <param name="attention">How often the player follows the right chest, from 0 to 1.</param>
public sealed class Gambler(Session session, float attention)
{
    const float Pause = 0.4f;
    const float Press = 0.25f;

    double restsUntil;
    double letsGo;

    static double Now => Clock.Time;

    public void Play()
    {
        if (session.Hand.IsDown)
        {
            if (Now >= letsGo)
                session.Hand.Lift();
            return;
        }
        if (Now < restsUntil)
            return;
        restsUntil = Now + Pause + session.Luck.NextDouble();
        if (Game.currentMinigame is ChooseChestMinigame chests)
        {
            if (Choose(chests) is { } chest)
                session.Hand.Tap(chest);
            return;
        }
        session.Hand.Hold(Vector2.Zero);
        letsGo = Now + Press;
    }

    Vector2? Choose(ChooseChestMinigame game)
    {
        var closed = game.Info.state == ChooseChestState.Ready ? game.Chests.Where(chest => chest.Closed).ToList() : [];
        if (session.Luck.NextDouble() < attention && closed.FindAll(chest => chest.Content == ChestContentType.Coin) is { Count: > 0 } followed)
            closed = followed;
        return closed.Count == 0
            ? null
            : Eyes.PlaceInWorld(closed[session.Luck.Next(closed.Count)].WorldPosition + Game.Def.chooseChestVisualDefs.chestColliderOffset);
    }
}
