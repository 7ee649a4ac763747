namespace Emberway;

public static class CharacterClassExtension
{
    public static string LocalizedName(this CharacterClass characterClass) => Game.TEXT($"character_class_name_{(int)characterClass}");

    public static string IconName(this CharacterClass characterClass) => $"class_icon_{characterClass.ToString().ToLowerInvariant()}";

    public static string SmallIconName(this CharacterClass characterClass) => characterClass.IconName() + "_sm";
}
