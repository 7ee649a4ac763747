namespace Emberway;

/// <summary>A skill of a class's tree, at the level the player has raised it to.</summary>
public sealed partial class SkillInst
{
    public int classDefId;
    public int skillDefId;
    public int level;
    public bool isNew;
}
