namespace Emberway;

/// <summary>A class that the player doesn't own yet, and one that is being switched to.</summary>
public sealed class ClassChangeExhibit : PodiumExhibit
{
    protected override string Name => "classchange";

    public override float Moment => 1.45f;

    protected override void Fill()
    {
        PlayerManager.AddClassInstance(new CharacterClassInst { classDefId = CharacterClass.Mage, level = 4 });
        Stage(CharacterClass.Rogue, 76);
        Stage(CharacterClass.Mage, 226).PlayClassSwitchEffect(CharacterClass.Mage);
    }
}
