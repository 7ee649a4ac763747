namespace Emberway;

/// <summary>One tile of a section as it was drawn.</summary>
/// <param name="On">What stands there; one of several is picked.</param>
public readonly record struct SectionCell(GroundDef Ground, SceneryDef[] On);
