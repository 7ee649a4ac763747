namespace Emberway;

/// <summary>The chests that store the hero's loot.</summary>
public sealed class TrunkDefs : OrvData
{
    /// <summary>The template of all these chests.</summary>
    public Trunk? trunkTemplate;

    public float trunkOpenDistance = 5;
    public float trunkFillTime = 4;
    public float trunkOrbSpeed = 10;
    public Vector2 throwOrbOffset;
    public Curve trunkOrbCurve = Curve.Linear();
    public TrunkDef[] data = [];

    Dictionary<TrunkType, TrunkDef> table = [];

    public static TrunkDef? GetDef(TrunkType type) => Game.Def.trunkDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
