namespace Emberway.Pilot;

/// <summary>The command line: a command, and options as pairs.</summary>
sealed class Request(string[] words)
{
    public const string Help = """
        Pilot PLAY [-option value ...]

          life       a new player's evening, from the story on         -minutes 60 -class Mage (as soon as he may)
          outing     from the hub into the first fights                -seconds 30
          road       one road, by a hero of its level                  -area 1 -difficulty Normal -class Adventurer -level N -gear ID -ability ID -times 5
          raid       the raid of the day, floor by floor               -floors 100 -class Adventurer -level 12 -later 10080 (minutes: the raid of a week later)
          rush       the race that is open, by a hero of that level    -class Adventurer -level 8 -times 3 -later 2880 (minutes: the other one)
          dungeon    one dungeon, by a hero whom it lets in            -name GoblinFortress|ForestTemple|DoomCastle -class Adventurer -level N -times 5
          tour       every area on every difficulty                    -lead 6 (levels ahead of the monsters)
          launches   out and back, again and again                     -times 200
          monkey     senseless taps and keys                           -minutes 30 -level N (a rich hero in place of a new one) -mode raid (only there)
          doors      every view that the hub leads to, and back        -level 20 -later 10080 (minutes: in a raid with a season)
          modes      one visit to each game, dungeon, pond and race    -level 50 -mode "dungeon 2"
          pond       how fish bite, and who gets away                  -nook 0 -rod WoodenRod -careful no (holds on) -times 100
          kills      a real process, killed and started again          -times 20

          -skill watches|taps|casts|novice|decent|good   -seed 1   -folder DIR (keeps the player)   -hero own (that player's, in road, raid, rush and dungeon)
          -window yes (watch him play)     -picture out.png (how it ended)     -diary yes (every press and view)
        """;

    /// <summary>The first option that doesn't exist; null when all do.</summary>
    public string? Misspelt => words.FirstOrDefault(word => word.StartsWith('-') && word.Length > 1 && !char.IsDigit(word[1]) && !Help.Contains($" {word} "));

    public string Play => words.ElementAtOrDefault(0) ?? "";

    public string? this[string option] => Array.IndexOf(words, "-" + option) is >= 0 and var index ? words.ElementAtOrDefault(index + 1) : null;

    public int Seed => Number("seed", 1);

    public Skill Skill => Skill.Named(this["skill"] ?? "decent");

    public int Number(string option, int usual) => this[option] is { } text ? int.Parse(text) : usual;

    public TimeSpan Minutes(double usual) => TimeSpan.FromMinutes(this["minutes"] is { } text ? double.Parse(text) : usual);

    public T Choice<T>(string option)
        where T : struct, Enum => this[option] is { } text ? Enum.Parse<T>(text, true) : default;
}
