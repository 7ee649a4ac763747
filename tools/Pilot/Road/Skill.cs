namespace Emberway.Pilot;

/// <summary>How well a player fights. Times are seconds, the rest are parts of 1.</summary>
/// <param name="Reaction">From seeing something to the finger's answer.</param>
/// <param name="Pause">Between two taps.</param>
/// <param name="Guards">How many of the blows he sees coming he holds his guard against.</param>
/// <param name="HealsAt">Below that part of his health he drinks.</param>
/// <param name="Charges">Holds his finger down while nobody is in reach.</param>
/// <param name="UsesButtons">Abilities, items, his tool and his other form.</param>
/// <param name="Swings">False trusts in the buttons alone.</param>
public sealed record Skill(string Name, float Reaction, float Pause, float Guards, float HealsAt, bool Charges, bool UsesButtons, bool Swings = true)
{
    /// <summary>Swings whenever something is near, and knows nothing else.</summary>
    public static readonly Skill Taps = new("taps", 0.35f, 0.2f, 0, 0, false, false);

    /// <summary>Switches automatic play on and watches.</summary>
    public static readonly Skill Watches = new("watches", 1, 1, 0, 0, false, false, Swings: false);

    /// <summary>Shows what his buttons are worth by themselves.</summary>
    public static readonly Skill Casts = new("casts", 0.3f, 0.16f, 0, 0, false, true, Swings: false);

    /// <summary>Has been told everything once: he seldom guards, and drinks late.</summary>
    public static readonly Skill Novice = new("novice", 0.45f, 0.25f, 0.2f, 0.25f, false, true);

    public static readonly Skill Decent = new("decent", 0.3f, 0.16f, 0.45f, 0.35f, true, true);
    public static readonly Skill Good = new("good", 0.2f, 0.1f, 0.85f, 0.5f, true, true);

    public static readonly Skill[] All = [Watches, Taps, Casts, Novice, Decent, Good];

    public static Skill Named(string name) =>
        All.FirstOrDefault(skill => skill.Name == name)
        ?? throw new ArgumentException($"Nobody plays {name}: {string.Join(", ", All.Select(skill => skill.Name))}");
}
