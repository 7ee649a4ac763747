namespace Emberway.Tests.Content.Rules;

/// <summary>A skill opens only while its parent stands at exactly the level it asks for. The player must not be able to raise the parent past that too early.</summary>
public sealed class SkillsCanBeReached : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from tree in Enum.GetValues<CharacterClass>().Select(DefManager.GetSkillTree).OfType<SkillTreeDef>()
        from parent in tree.GetAllNodes()
        from child in parent.childSkills
        where child.parentSkillRequiredLevel > parent.MaxLevel || child.parentSkillRequiredLevel < parent.MaxLevel && child.requiredLevel > parent.requiredLevel
        select $"skill {child.skillDefId} of the {tree.classDefId} may never open below skill {parent.skillDefId}";
}
