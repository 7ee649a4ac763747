namespace Emberway.Engine;

/// <summary>Selects the child that a scroll view centres after a drag.</summary>
public interface IUICentering
{
    /// <summary>
    /// Called when the content has been released. An implementation that starts a movement calls <see cref="UIScrollView.Stop"/> first.
    /// </summary>
    void Recenter();
}
