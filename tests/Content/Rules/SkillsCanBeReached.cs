namespace Emberway.Tests.Content.Rules;

/// <summary>
/// A skill can be learnt only while its parent is at exactly the required level, so the player must not be able to raise the parent above that level
/// before the skill is available.
/// </summary>
public sealed class SkillsCanBeReached : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from tree in Enum.GetValues<CharacterClass>().Select(DefManager.GetSkillTree).OfType<SkillTreeDef>()
        from parent in tree.GetAllNodes()
        from child in parent.childSkills
        where child.parentSkillRequiredLevel > parent.MaxLevel || child.parentSkillRequiredLevel < parent.MaxLevel && child.requiredLevel > parent.requiredLevel
        select $"skill {child.skillDefId} of the {tree.classDefId} may never open below skill {parent.skillDefId}";
}
