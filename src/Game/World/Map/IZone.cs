namespace Emberway;

/// <summary>The zone of a run: a zone of the map, or one created by live operations.</summary>
public interface IZone
{
    object GetSceneObject();

    int GetId();

    IArea? GetCurrentIArea();
}
