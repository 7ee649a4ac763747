namespace Emberway.Engine;

/// <summary>Chooses what a scroll view shows in its middle after a drag.</summary>
public interface IUICentering
{
    /// <summary>Called when the content has been let go. An implementation that starts a movement calls <see cref="UIScrollView.Stop"/> first.</summary>
    void Recenter();
}
