namespace Emberway.Pilot;

/// <summary>Decides about finds that had no room in the bags: he sells what can be sold, and leaves the rest.</summary>
public sealed class Porter(Session session)
{
    readonly Walker walker = new(session);

    /// <summary>One decision.</summary>
    public void Decide()
    {
        if (Eyes.Button("InvSell", "Done") is not { } button)
            return;
        walker.Tap(button);
        if (Eyes.View is PopupConfirm)
            walker.Tap("Yes");
    }
}
