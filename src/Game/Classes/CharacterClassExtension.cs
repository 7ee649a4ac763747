namespace Emberway;

public static class CharacterClassExtension
{
    public static string LocalizedName(this CharacterClass characterClass) => Game.TEXT($"character_class_name_{(int)characterClass}");

    /// <summary>The sprite of the hero's face in that class.</summary>
    public static string FaceName(this CharacterClass characterClass) => $"class_face_{characterClass.ToString().ToLowerInvariant()}";

    public static string IconName(this CharacterClass characterClass) => $"class_icon_{characterClass.ToString().ToLowerInvariant()}";

    public static string SmallIconName(this CharacterClass characterClass) => characterClass.IconName() + "_sm";
}
