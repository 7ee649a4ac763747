namespace Emberway.Pilot;

/// <summary>How well a player fights. Times are in seconds, other values are fractions from 0 to 1.</summary>
/// <param name="Reaction">The time from seeing something to reacting to it.</param>
/// <param name="Pause">The time between two taps.</param>
/// <param name="Guards">The fraction of visible attacks that the player guards against.</param>
/// <param name="HealsAt">The fraction of full health below which the player drinks a potion.</param>
/// <param name="Charges">True to charge the weapon while no monster is in reach.</param>
/// <param name="UsesButtons">True to use abilities, items, the tool and the super form.</param>
/// <param name="Swings">False to fight with the buttons only.</param>
public sealed record Skill(string Name, float Reaction, float Pause, float Guards, float HealsAt, bool Charges, bool UsesButtons, bool Swings = true)
{
    /// <summary>Attacks whenever a monster is near, and does nothing else.</summary>
    public static readonly Skill Taps = new("taps", 0.35f, 0.2f, 0, 0, Charges: false, UsesButtons: false);

    /// <summary>Switches automatic play on and watches.</summary>
    public static readonly Skill Watches = new("watches", 1, 1, 0, 0, Charges: false, UsesButtons: false, Swings: false);

    /// <summary>Uses only the buttons, to show how strong they are by themselves.</summary>
    public static readonly Skill Casts = new("casts", 0.3f, 0.16f, 0, 0, Charges: false, UsesButtons: true, Swings: false);

    /// <summary>Uses everything from the tutorial, but seldom guards and drinks potions late.</summary>
    public static readonly Skill Novice = new("novice", 0.45f, 0.25f, 0.2f, 0.25f, Charges: false, UsesButtons: true);

    public static readonly Skill Decent = new("decent", 0.3f, 0.16f, 0.45f, 0.35f, Charges: true, UsesButtons: true);
    public static readonly Skill Good = new("good", 0.2f, 0.1f, 0.85f, 0.5f, Charges: true, UsesButtons: true);

    public static readonly Skill[] All = [Watches, Taps, Casts, Novice, Decent, Good];

    public static Skill Named(string name) =>
        All.FirstOrDefault(skill => skill.Name == name)
        ?? throw new ArgumentException($"Nobody plays {name}: {string.Join(", ", All.Select(skill => skill.Name))}");
}
