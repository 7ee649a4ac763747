namespace Emberway;

/// <summary>
/// Covers the whole picture with cells, ring by ring, lets something change behind them, and uncovers it from the other side.
/// One at a time: others wait for their turn. Whatever goes wrong meanwhile, the player sees the game again.
/// </summary>
public sealed partial class CmpTransition : OrvCmp
{
    /// <summary>Who is not ready behind the cells by then never will be.</summary>
    const float LongestWait = 20;
    const int CellDepth = 1000;

    static readonly Queue<CmpTransition> waiting = [];
    static CmpTransition? Instance;

    readonly TransitionDef Transition;
    readonly Vector3? worldPosition;
    readonly Action? OnBlackIn;
    readonly Func<bool>? BlackOutCondition;
    readonly List<GridCell> OpenList = [];
    TransitionGrid Grid = new(0, 0);

    CmpTransition(TransitionDef transition, Vector3? worldPosition, Action? onBlackIn, Func<bool>? blackOutCondition) =>
        (Transition, this.worldPosition, OnBlackIn, BlackOutCondition) = (transition, worldPosition, onBlackIn, blackOutCondition);

    public static bool IsActive => Instance is not null;

    /// <param name="transitionIndex">One of the settings' kinds; below 0 any of them.</param>
    /// <param name="worldPosition">Where it begins, and ends; otherwise as its kind says.</param>
    /// <param name="onBlackIn">Called once when nothing can be seen any more.</param>
    /// <param name="blackOutCondition">The picture stays covered until it holds.</param>
    public static CmpTransition Spawn(int transitionIndex, Vector3? worldPosition = null, Action? onBlackIn = null, Func<bool>? blackOutCondition = null) =>
        Spawn(UI.GetTransition(transitionIndex), worldPosition, onBlackIn, blackOutCondition);

    public static CmpTransition Spawn(TransitionDef transition, Vector3? worldPosition = null, Action? onBlackIn = null, Func<bool>? blackOutCondition = null)
    {
        var wipe = new CmpTransition(transition, worldPosition, onBlackIn, blackOutCondition);
        if (IsActive)
            waiting.Enqueue(wipe);
        else
            wipe.Start();
        return wipe;
    }

    void Start()
    {
        Instance = this;
        Spawn();
        gameObject.Name = nameof(CmpTransition);
        if (UI.labelOverlay is { } overlay)
        {
            transform.SetParent(overlay.Transform, false);
            BuildGrid();
        }
        Game.Run(Begin());
    }

    IEnumerator Begin()
    {
        yield return FillGrid(StartCell(Transition.StartPosition), false);
        Guard(OnBlackIn);
        var covered = 0f;
        while (!IsReady())
        {
            covered += Game.dt;
            if (covered > LongestWait)
            {
                Log.Error($"The picture stayed covered for {LongestWait} s and is uncovered now: {BlackOutCondition!.Method.Name} never held");
                break;
            }
            yield return null;
        }
        yield return FillGrid(StartCell(GetOppositePosition(Transition.StartPosition)), true);
        Destroy();
    }

    bool IsReady()
    {
        var ready = BlackOutCondition is null;
        Guard(() => ready = ready || BlackOutCondition!());
        return ready;
    }

    /// <summary>A fault of others must not leave the player before a black picture.</summary>
    static void Guard(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception fault)
        {
            Log.Error("What should have happened behind the covered picture failed", fault);
        }
    }

    public override void Destroy()
    {
        foreach (var cell in Grid.Cells)
            cell.Sprite?.Destroy();
        gameObject.Destroy();
        Instance = null;
        if (waiting.TryDequeue(out var next))
            next.Start();
    }

    public static void Reset()
    {
        Instance = null;
        waiting.Clear();
    }
}
