namespace Emberway;

/// <summary>The data that a run needs about its area.</summary>
public interface IArea
{
    int GetId();

    MapAreaDef? GetMapAreaDef();

    List<IAreaWave> GetAreaWaves();

    float GetTotalDistanceTweak();

    void SetTotalDistanceTweak(float val);

    string GetName();
}
