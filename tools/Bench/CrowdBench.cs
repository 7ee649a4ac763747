/*
 * Measures the time and memory that a step and its picture take with a crowd on the screen, and
 * prints one line of results. The class is both the game and the graphics: the loop moves the
 * crowd through Tick, and Picture.Draw hands its finished list to Draw, which only counts it.
 * Measure builds the crowd, runs untimed frames, then timed ones.
 */
using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Bench;

/// <summary>As many animated figures, effects and colliders as the busiest moment of a run has: what a step and its picture cost without a graphics card.</summary>
sealed class CrowdBench : IGame, IGraphics
{
    const int Figures = 440;
    const int Steps = 3000;

    /// <summary>
    /// Shared by all queries, so that the benchmark adds no array of its own to the bytes it
    /// counts.
    /// </summary>
    readonly Collider2D[] hits = new Collider2D[100];
    readonly List<OrvAnimator> crowd = [];
    int pieces;

    public static void Run() => new CrowdBench().Measure();

    void Measure()
    {
        EngineState.Reset();
        GameContent.Open();
        new SceneObject("Camera").Add<Camera>();
        var walk = Resources.Load<OrvAnimationClip>("Animations/monsters/goblin/walk")!;
        for (var i = 0; i < Figures; i++)
        {
            var figure = new SceneObject("Figure");
            figure.Transform.Position = new Vector3(Rng.Range(-2.5f, 2.5f), Rng.Range(-4.5f, 4.5f), 0);
            figure.Add<SpriteRenderer>();
            figure.Add<CircleCollider2D>().Radius = 0.3f;
            var animator = figure.Add<OrvAnimator>();
            animator.clip = walk;
            animator.Play();
            crowd.Add(animator);
        }
        var loop = new GameLoop(this);
        var times = new double[Steps];
        // As many frames again without a clock, so that compilation and first-time allocations
        // stay out of the results.
        for (var i = 0; i < Steps; i++)
            Frame(loop);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Steps; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Frame(loop);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        // A whole-number division: 2999 bytes over all 3000 steps would be shown as 0.
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
        // Once sorted, an index is a rank: 1500 is the median, and 2970 is where the slowest
        // thirty begin.
        Array.Sort(times);
        Console.WriteLine($"crowd: {Figures} figures, {pieces} pieces, a step with its picture {times[Steps / 2]:0.00} ms, the slowest hundredth {times[Steps * 99 / 100]:0.00} ms, {bytes} bytes a step");
    }

    void Frame(GameLoop loop)
    {
        loop.Step();
        Picture.Draw(this);
    }

    void IGame.Tick(float dt)
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        for (var i = 0; i < crowd.Count; i++)
        {
            var place = crowd[i].Transform.Position;
            // Each figure sinks one unit a second and returns to 5 once it is below -5, so the
            // colliders keep moving and the crowd stays in view.
            place.Y = place.Y < -5 ? 5 : place.Y - dt;
            crowd[i].Transform.Position = place;
        }
        // Whole-number arithmetic lays 40 circles on a grid: x runs from -2 to 2 and y from -4 to
        // 3, so i = 39 gives (2, 3). Only the cost of the queries counts; their hits are not read.
        for (var i = 0; i < 40; i++)
            Physics.OverlapCircle(new Vector2(i % 5 - 2, i / 5 - 4), 0.5f, hits);
    }

    void IGame.LateTick(float dt) { }

    void IGraphics.Draw(DrawList list, Rect view, RenderTexture? target, Color background) => pieces = list.Count;

    void IGraphics.BeginFrame() { }

    void IGraphics.EndFrame() { }

    Pixels IGraphics.ReadScreen() => throw new NotSupportedException();

    Pixels IGraphics.Read(RenderTexture target) => throw new NotSupportedException();
}
