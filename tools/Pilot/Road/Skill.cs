namespace Emberway.Pilot;

/// <summary>How well a player fights. Times are seconds, the rest are parts of 1.</summary>
/// <param name="Reaction">From seeing something to the finger's answer.</param>
/// <param name="Pause">Between two taps.</param>
/// <param name="Guards">The part of the visible attacks that are guarded against.</param>
/// <param name="HealsAt">The part of full health below which a potion is drunk.</param>
/// <param name="Charges">Charges while no monster is in reach.</param>
/// <param name="UsesButtons">Abilities, items, the tool and the super form.</param>
/// <param name="Swings">False trusts in the buttons alone.</param>
public sealed record Skill(string Name, float Reaction, float Pause, float Guards, float HealsAt, bool Charges, bool UsesButtons, bool Swings = true)
{
    /// <summary>Swings whenever something is near, and knows nothing else.</summary>
    public static readonly Skill Taps = new("taps", 0.35f, 0.2f, 0, 0, Charges: false, UsesButtons: false);

    /// <summary>Switches automatic play on and watches.</summary>
    public static readonly Skill Watches = new("watches", 1, 1, 0, 0, Charges: false, UsesButtons: false, Swings: false);

    /// <summary>Shows what the buttons are worth by themselves.</summary>
    public static readonly Skill Casts = new("casts", 0.3f, 0.16f, 0, 0, Charges: false, UsesButtons: true, Swings: false);

    /// <summary>Knows everything from the tutorial: seldom guards, and drinks late.</summary>
    public static readonly Skill Novice = new("novice", 0.45f, 0.25f, 0.2f, 0.25f, Charges: false, UsesButtons: true);

    public static readonly Skill Decent = new("decent", 0.3f, 0.16f, 0.45f, 0.35f, Charges: true, UsesButtons: true);
    public static readonly Skill Good = new("good", 0.2f, 0.1f, 0.85f, 0.5f, Charges: true, UsesButtons: true);

    public static readonly Skill[] All = [Watches, Taps, Casts, Novice, Decent, Good];

    public static Skill Named(string name) =>
        All.FirstOrDefault(skill => skill.Name == name)
        ?? throw new ArgumentException($"Nobody plays {name}: {string.Join(", ", All.Select(skill => skill.Name))}");
}
