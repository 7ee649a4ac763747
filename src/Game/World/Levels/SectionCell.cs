namespace Emberway;

/// <summary>One tile of a section, as read from the section file.</summary>
/// <param name="On">The objects that can stand there; one is chosen.</param>
public readonly record struct SectionCell(GroundDef Ground, SceneryDef[] On);
