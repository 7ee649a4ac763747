using Emberway.Engine;

namespace Emberway.Tests.Views;

/// <summary>An exhibit that runs without a window, in the same way as <c>Look</c> shows it.</summary>
sealed class Showing : IGame, IDisposable
{
    static readonly string[] Kinds = ["view", "hub", "hud", "widget", "inventory", "flourish", "moment", "handbook"];

    readonly Exhibit exhibit;
    readonly ScriptedGame play;

    /// <param name="words">The same arguments as on Look's command line, without the language: "view PopupConfirm 2".</param>
    public Showing(string words, LocalizedLanguage language)
    {
        var said = words.Split(' ');
        GameContent.Open();
        exhibit = Exhibits().First(candidate => candidate.Kind == said[0] && candidate.Names.Contains(said[1]));
        play = new ScriptedGame(this);
        exhibit.Show(said[1], [language.ToString(), .. said[2..]]);
    }

    /// <summary>True for whole screens. Single widgets lie on a plain board, and not on the ground that they have in the game.</summary>
    public bool HasOwnGround => exhibit.Kind is "view" or "hub" or "hud" or "moment" or "handbook";

    /// <summary>Seconds until all animations have ended.</summary>
    float Length => exhibit.Moment + 2;

    /// <summary>Every exhibit that shows text, in each of its variants.</summary>
    public static List<string> All()
    {
        GameContent.Open();
        List<string> all =
        [
            .. from exhibit in Exhibits()
            from name in exhibit.Names
            from example in Examples(exhibit, name)
            select $"{exhibit.Kind} {name} {example}".TrimEnd(),
        ];
        EngineState.Reset();
        return all;
    }

    static IEnumerable<Exhibit> Exhibits() =>
        typeof(ViewExhibit)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Exhibit)) && !type.IsAbstract)
            .Select(type => (Exhibit)Activator.CreateInstance(type)!)
            .Where(exhibit => Kinds.Contains(exhibit.Kind));

    static IEnumerable<string> Examples(Exhibit exhibit, string name) =>
        exhibit switch
        {
            ViewExhibit => Enumerable.Range(0, ViewExhibit.Count(Enum.Parse<UISubType>(name))).Select(number => $"{number}"),
            HubExhibit => ["", "rich"],
            _ => [""],
        };

    /// <summary>The active labels that have a text.</summary>
    public static IEnumerable<UILabel> Labels =>
        Scene.Roots.SelectMany(root => root.GetAllInChildren<UILabel>(false)).Where(label => label.ActiveAndEnabled && label.Text != "");

    /// <summary>The label's name, after the name of the view or widget to which it belongs.</summary>
    public static string NameOf(UILabel label)
    {
        var owner = label.Transform;
        while (owner.Parent is { } parent && owner.Object.Get<UIBase>() is null && !owner.Name.StartsWith("Cmp", StringComparison.Ordinal))
            owner = parent;
        return $"{owner.Name}/{label.Name}";
    }

    /// <summary>Runs the exhibit, and returns the number of remaining steps after each step.</summary>
    public IEnumerable<int> Steps()
    {
        for (var left = (int)(Length / Clock.StepLength); left >= 0; left--)
        {
            play.Step();
            yield return left;
        }
    }

    public void Play() => play.Wait(Length);

    public void Tick(float dt) => exhibit.Tick(dt);

    public void LateTick(float dt) { }

    public void Dispose() => Launcher.Stop();
}
