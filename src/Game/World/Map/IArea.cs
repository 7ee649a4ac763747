namespace Emberway;

/// <summary>What a run needs to know about its area.</summary>
public interface IArea
{
    int GetId();

    MapAreaDef? GetMapAreaDef();

    List<IAreaWave> GetAreaWaves();

    float GetTotalDistanceTweak();

    void SetTotalDistanceTweak(float val);

    string GetName();
}
