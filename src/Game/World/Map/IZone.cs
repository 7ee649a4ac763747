namespace Emberway;

/// <summary>The zone of a run: one of the map, or one that live operations put together.</summary>
public interface IZone
{
    object GetSceneObject();

    int GetId();

    IArea? GetCurrentIArea();
}
