namespace Emberway.Engine;

/// <summary>Selects the child that a scroll view centres after a drag.</summary>
public interface IUICentering
{
    /// <summary>
    /// Called when the content has been released. An implementation that starts a movement calls <see cref="UIScrollView.Stop"/> first.
    /// </summary>
    void Recenter();

    /// <summary>Centres the next child for 1 and the previous one for -1, if there is one.</summary>
    void Turn(int direction);
}
