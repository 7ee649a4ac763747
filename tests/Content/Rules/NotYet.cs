namespace Emberway.Tests.Content.Rules;

/// <summary>Templates of what no road leads to yet: merchants, signs, puzzles. The list only gets shorter: a line that excuses nothing any more must go.</summary>
public static class NotYet
{
    public static readonly string[] Excused = ["World/Merchant"];

    public static bool Excuses(string fault) => Array.Exists(Excused, fault.Contains);

    public static IEnumerable<string> Done(IReadOnlyCollection<string> faults) => Excused.Where(line => !faults.Any(fault => fault.Contains(line)));
}
