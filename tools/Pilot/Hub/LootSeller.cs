namespace Emberway.Pilot;

/// <summary>Decides about finds that had no room in the bags: sells what can be sold, and leaves the rest behind.</summary>
public sealed class LootSeller(Session session)
{
    readonly Walker walker = new(session);

    /// <summary>Decides about one find.</summary>
    public void Decide()
    {
        // Without this button something of the player's own is selected, or nothing yet, as for a moment after the screen has opened.
        if (!session.Until(() => Eyes.Button("Take") is not null, 2) || !Agrees("InvSell"))
            Agrees("Done");
    }

    /// <returns>False when there is no such button, or the game refuses.</returns>
    bool Agrees(string name)
    {
        if (Eyes.Button(name) is not { } button)
            return false;
        walker.Tap(button);
        if (Eyes.Button("Yes", "Ok") is not { } answer)
            return false;
        walker.Tap(answer);
        return answer.Name == "Yes";
    }
}
