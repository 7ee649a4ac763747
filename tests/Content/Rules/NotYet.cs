namespace Emberway.Tests.Content.Rules;

/// <summary>Pictures of what no road leads to yet: fishing, the games, merchants, puzzles, the town. The list only gets shorter: a line that excuses nothing any more must go.</summary>
public static class NotYet
{
    public static readonly string[] Excused =
    [
        "Animations/fishing/",
        "Animations/minigames/minecart/",
        "Animations/monsters/goblin_porter/",
        "Animations/props/emberprint/",
        "Animations/props/merchants/",
        "Animations/props/signs/",
        "Animations/props/switches/",
        "Animations/props/triggers/",
        "Atlases/UI has no sprite \"stall_",
        "World/AreaSign",
        "World/Emberprint",
        "World/GameModeChoiceSign",
        "World/Merchant",
        "World/Switch",
        "World/Trigger",
        "World/WarpPortal",
        "there is no picture \"airship_",
        "there is no picture \"halmon_merchant_",
        "there is no picture \"load_character_",
        "there is no picture \"merchant_0_idle_",
        "there is no picture \"mixy_merchant_",
        "there is no picture \"moxy_merchant_",
        "there is no picture \"sydney_",
    ];

    public static bool Excuses(string fault) => Array.Exists(Excused, fault.Contains);

    public static IEnumerable<string> Done(IReadOnlyCollection<string> faults) => Excused.Where(line => !faults.Any(fault => fault.Contains(line)));
}
