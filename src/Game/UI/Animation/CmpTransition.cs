namespace Emberway;

/// <summary>
/// A full-screen transition: covers the screen with cells, ring by ring, lets something change behind them, and uncovers it from the other side. Only
/// one runs at a time, the others wait. Even after an error the screen is always uncovered again.
/// </summary>
public sealed class CmpTransition : OrvCmp
{
    /// <summary>Seconds after which the screen is uncovered, even if the content behind it isn't ready.</summary>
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

    /// <param name="transitionIndex">The index in the settings; below 0 picks a random one.</param>
    /// <param name="worldPosition">Where the transition begins and ends; by default the transition's definition decides.</param>
    /// <param name="onBlackIn">Called once, when the screen is completely covered.</param>
    /// <param name="blackOutCondition">The screen stays covered until this returns true.</param>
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
                Log.Error($"The screen stayed covered for {LongestWait} s and is uncovered now: {BlackOutCondition!.Method.Name} never held");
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

    /// <summary>An exception in a callback must not leave the screen covered.</summary>
    static void Guard(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error("The transition's callback threw", error);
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

    [StaticReset]
    public static void Reset()
    {
        Instance = null;
        waiting.Clear();
    }

    // The grid of cells, and how the transition spreads from one cell to all others.

    /// <summary>Seconds; longer than the slowest clip.</summary>
    const float LongestFilling = 4;

    /// <summary>Plain black, used when a clip is missing.</summary>
    static readonly UIOrvAnimClip plain = new()
    {
        atlas = "Atlases/UI",
        loop = false,
        frames = [new(), new() { spriteName = "white" }],
    };

    /// <summary>The cells, row by row from the top left.</summary>
    public sealed record TransitionGrid(int NumCols, int NumRows)
    {
        public readonly GridCell[] Cells = new GridCell[NumCols * NumRows];

        public GridCell? this[int x, int y] => x >= 0 && x < NumCols && y >= 0 && y < NumRows ? Cells[x + y * NumCols] : null;
    }

    public sealed record GridCell(int X, int Y)
    {
        public bool Visited;
        public CmpUIAnim? Sprite;

        /// <summary>The grid's bounds in the interface's world.</summary>
        public Bounds Bounds;

        public override string ToString() => $"[{X}, {Y}]";
    }

    /// <summary>Has one row and one column more than the screen needs, so that the cells extend beyond its edges.</summary>
    void BuildGrid()
    {
        var (size, picture) = (Transition.CellSize, UI.FinalSize());
        var clip = Game.LoadRes<UIOrvAnimClip>(Transition.ClipPath);
        if (clip is null)
            Log.Error($"There is no clip {Transition.ClipPath}");
        Grid = new TransitionGrid((int)MathF.Ceiling(picture.X / size) + 1, (int)MathF.Ceiling(picture.Y / size) + 1);
        for (var i = 0; i < Grid.Cells.Length; i++)
        {
            var cell = new GridCell(i % Grid.NumCols, i / Grid.NumCols);
            cell.Sprite = CreateCell(clip ?? plain, (cell.X - Grid.NumCols / 2) * size, (Grid.NumRows / 2 - cell.Y) * size, size);
            cell.Bounds = Bounds.FromSize(cell.Sprite?.transform.Position ?? default, new Vector3(UI.RootScaledX(size), UI.RootScaledY(size), 0));
            Grid.Cells[i] = cell;
        }
    }

    CmpUIAnim? CreateCell(UIOrvAnimClip clip, int x, int y, int size)
    {
        var cell = CmpUIAnim.Spawn(transform, Vector3.Zero, clip, CellDepth, playLoop: true);
        if (cell is null)
            return null;
        cell.transform.LocalPosition = new Vector3(x, y, 0);
        cell.Sprite.SetSize(size, size);
        if (clip == plain)
            cell.Sprite.Color = Color.Black;
        cell.gameObject.SetActive(false);
        return cell;
    }

    GridCell? StartCell(UIPosition position) =>
        worldPosition is { } place ? Array.Find(Grid.Cells, cell => cell.Bounds.Contains2D(place)) ?? Grid[0, 0] : GetPositionIndex(position);

    GridCell? GetPositionIndex(UIPosition position)
    {
        if (position is UIPosition.None or UIPosition.COUNT)
            return Grid[0, 0];
        var side = UI.SideOf(position);
        return Grid[Along(side.X, Grid.NumCols), Along(-side.Y, Grid.NumRows)];
    }

    static int Along(float side, int count) =>
        side < 0 ? 0
        : side > 0 ? count - 1
        : count / 2;

    static UIPosition GetOppositePosition(UIPosition position) =>
        position switch
        {
            UIPosition.BottomRight => UIPosition.TopLeft,
            UIPosition.TopLeft => UIPosition.BottomRight,
            UIPosition.BottomLeft => UIPosition.TopRight,
            UIPosition.TopRight => UIPosition.BottomLeft,
            UIPosition.BottomCenter => UIPosition.TopCenter,
            UIPosition.TopCenter => UIPosition.BottomCenter,
            UIPosition.MidLeft => UIPosition.MidRight,
            UIPosition.MidRight => UIPosition.MidLeft,
            _ => position,
        };

    /// <summary>Plays the cells ring by ring around the first one. Ends when the last cell has played its clip.</summary>
    IEnumerator FillGrid(GridCell? start, bool playInReverse)
    {
        foreach (var cell in Grid.Cells)
            cell.Visited = false;
        OpenList.Clear();
        Open(start);
        var playing = 0;
        while (OpenList.Count > 0)
        {
            var ring = OpenList.Count;
            for (var i = 0; i < ring; i++)
            {
                var cell = OpenList[i];
                if (Play(cell.Sprite, playInReverse, () => playing--))
                    playing++;
                Open(Grid[cell.X + 1, cell.Y]);
                Open(Grid[cell.X, cell.Y + 1]);
                Open(Grid[cell.X - 1, cell.Y]);
                Open(Grid[cell.X, cell.Y - 1]);
            }
            OpenList.RemoveRange(0, ring);
            yield return Wait.Seconds(Transition.CellDelay);
        }
        for (var time = 0f; playing > 0 && time < LongestFilling; time += Game.dt)
            yield return null;
    }

    void Open(GridCell? cell)
    {
        if (cell is not { Visited: false })
            return;
        cell.Visited = true;
        OpenList.Add(cell);
    }

    bool Play(CmpUIAnim? cell, bool playInReverse, Action finished)
    {
        if (cell is null)
            return false;
        cell.gameObject.SetActive(true);
        var animator = cell.Animator;
        (animator.speed, animator.reverse, animator.onFinished) = (Transition.CellSpeed, playInReverse, finished);
        animator.Play(true);
        return animator.IsPlaying;
    }
}
