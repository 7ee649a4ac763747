namespace Emberway;

public abstract partial class BattleSuperAbility
{
    /// <summary>Every class has a form of its own.</summary>
    static readonly Dictionary<CharacterClass, Func<Player, BattleSuperAbility>> forms = [];

    public static BattleSuperAbility? Create(CharacterClass ofClass, Player player) => forms.GetValueOrDefault(ofClass)?.Invoke(player);
}
