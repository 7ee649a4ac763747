namespace Emberway;

/// <summary>
/// The developer's screen. It covers all other views, pauses a run and can change almost everything. Each tab of the template has its buttons in a
/// part of this class.
/// </summary>
public sealed partial class ScreenDebug : UIBase
{
    const int Tabs = 10;

    readonly Dictionary<string, SceneObject> parts = [];
    readonly List<(UILabel Label, Func<string> Text)> captions = [];
    readonly List<DebugTab> tabContents = [];

    /// <summary>Set in the settings file; players never have it.</summary>
    public static bool IsDeveloper { get; set; }

    /// <summary>The open tab, also for the next time.</summary>
    public static int currentSelectionIndex;

    [StaticReset]
    public static void Reset()
    {
        IsDeveloper = false;
        currentSelectionIndex = 0;
        ResetCheats();
    }

    protected override void OnMade()
    {
        foreach (var part in Object.GetAllInChildren<Transform>())
            parts.TryAdd(part.Name, part.Object);
        for (var i = 0; i < Tabs; i++)
        {
            if (!parts.TryGetValue($"TabContent_{i}", out var content))
                continue;
            tabContents.Add(new DebugTab(content, Part<UISprite>($"Tab_{i}_Select"), i));
            var index = i;
            OnClick($"Tab_{i}", () => Select(index));
        }
        OnClick("Close", Hide);
        SetUpCheats();
        SetUpProfile();
        SetUpGear();
        SetUpLists();
        SetUpAccount();
        SetUpViews();
        SetUpAttributes();
        SetUpDevice();
        Select(0);
    }

    T Part<T>(string name)
        where T : Component =>
        parts.GetValueOrDefault(name)?.Get<T>() ?? throw new ContentException("UI/Screens/ScreenDebug.xml", 0, $"{name} with its {typeof(T).Name} is missing");

    void OnClick(string button, Action action) => Part<OrvButton>(button).Subscribe(action);

    /// <summary>A button whose caption shows the current state.</summary>
    void OnClick(string button, Func<string> caption, Action action)
    {
        OnClick(button, action);
        captions.Add((Part<UILabel>(button + "_LBL"), caption));
    }

    static string OnOff(bool on) => on ? "(ON)" : "(OFF)";

    public void Select(int index)
    {
        currentSelectionIndex = index;
        foreach (var tab in tabContents)
            tab.Select(tab.selectionIndex == index);
    }

    /// <summary>Called by <see cref="UI.ShowDebugScreen"/>.</summary>
    public void Show(bool active)
    {
        Object.SetActive(active);
        if (!active)
        {
            GoOn();
            return;
        }
        Init();
        HoldRun();
        RefreshLiveOps();
        Refresh();
    }

    static void Hide() => UI.ShowDebugScreen(false);

    public override void Tick(float dt)
    {
        base.Tick(dt);
        Refresh();
        if (UIBackKey.UsePress())
            Hide();
    }

    void Refresh()
    {
        foreach (var (label, text) in captions)
            label.Text = text();
        ReadSliders();
    }

    sealed record DebugTab(SceneObject tabContent, UISprite buttonSelection, int selectionIndex)
    {
        public void Select(bool selected)
        {
            tabContent.SetActive(selected);
            buttonSelection.Object.SetActive(selected);
        }
    }
}
