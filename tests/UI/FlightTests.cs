using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

/// <summary>Objects that fly over the interface, and covers above it.</summary>
public sealed class FlightTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static List<SceneObject> Flying =>
        [.. UI.labelOverlay!.Object.GetAllInChildren<UIOrvAnimator>(false).Where(player => player.ActiveAndEnabled).Select(player => player.Object)];

    static Transform Place(float x, float y)
    {
        var place = new SceneObject("Counter", UI.labelOverlay!.Transform).Transform;
        place.LocalPosition = new Vector3(x, y, 0);
        return place;
    }

    [Fact]
    public void A_disabled_interface_trail_removes_only_its_own_particles()
    {
        var (sky, elsewhere) = (Place(0, 0), Place(0, 0));
        var trail = new SceneObject("Trail", Place(30, -20)).Add<TrailEmitter>();
        trail.Init(
            new()
            {
                isUITrail = true,
                uiParticleTypes = [UIAnimationType.TrashPoof],
                emitPosition = new(0, 5),
                depth = 7,
            },
            sky
        );

        trail.Dispense();
        var first = Assert.Single(sky.Object.GetAllInChildren<UISprite>(false));
        Assert.Equal((new Vector3(30, -15, 0), 7), (first.Transform.LocalPosition, first.Depth));
        game.Until(() => !first.Object.ActiveSelf);
        while (first.Transform.Parent != elsewhere)
            CmpParticle.Spawn(elsewhere, 0);
        trail.Object.SetActive(false);
        Assert.True(first.Object.ActiveSelf);

        trail.Object.SetActive(true);
        trail.Dispense();
        trail.Object.SetActive(false);
        Assert.Empty(sky.Object.GetAllInChildren<UISprite>(false));
    }

    [Fact]
    public void Flying_coins_reach_their_counter()
    {
        var (counter, other) = (Place(60, 130), Place(-60, 0));
        var arrived = 0;
        void Earn(CurrencyType type) => CmpUIAnim.MakeCurrencyCollectBurst(type, new Vector2(0, -0.8f), () => arrived++, other);

        CmpTopInfo.instance = null;
        Earn(CurrencyType.Gold);
        Earn(CurrencyType.None);
        Assert.Empty(Flying);
        CmpTopInfo.instance = new CmpTopInfo
        {
            Gold_T = counter,
            Gems_T = counter,
            Energy_T = counter,
        };
        Earn(CurrencyType.Gold);
        var last = Vector3.Zero;
        game.Until(
            () =>
            {
                if (arrived == 0)
                    last = Flying[0].Transform.Position;
                return arrived == 1;
            },
            2
        );
        Assert.True(Vector3.Distance(last, counter.Position) < 0.01f, $"It vanished at {last}");
        Assert.Empty(Flying);
        Assert.True(counter.LocalScale.X > 1);
        Earn(CurrencyType.Gift);
        game.Until(() => arrived == 2, 2);
        Assert.True(other.LocalScale.X > 1);
    }

    [Fact]
    public void Thrown_interface_objects_rise_fall_and_disappear()
    {
        foreach (var type in Enum.GetValues<CurrencyType>())
            CmpUIAnim.ShootCurrency(type, Vector2.Zero);
        CmpUIAnim.ShootWallPebble(Vector2.Zero);
        CmpUIAnim.ShootConfettiBall(Vector2.Zero);
        Assert.Equal(7, Flying.Count);
        game.Steps(10);
        Assert.All(Flying, item => Assert.True(item.Transform.Position.Y > 0));
        game.Until(() => Flying.Count == 0, 4);
    }

    [Fact]
    public void A_screen_wipe_covers_everything_and_calls_back_once()
    {
        var (calls, ready) = (0, false);
        CmpTransition.Spawn(0, null, () => calls++, () => ready);
        var second = 0;
        CmpTransition.Spawn(4, new Vector3(0.3f, -0.5f, 0), () => second++);
        game.Until(() => calls > 0, 3);
        Assert.All(Flying, cell => Assert.Equal("screen_transition_0_8", cell.Get<UISprite>()!.Sprite));
        var corners = new[] { new Vector2(-84, -149), new(84, -149), new(-84, 149), new(84, 149) };
        Assert.All(corners, corner => Assert.Contains(Flying, cell => cell.Get<UISprite>()!.Corners.In(UI.Main_T).Contains(corner)));
        game.Seconds(1);
        Assert.Equal((1, 0, true), (calls, second, CmpTransition.IsActive));
        ready = true;
        game.Until(() => second == 1, 4);
        game.Until(() => !CmpTransition.IsActive, 2);
        Assert.Equal((1, 0), (calls, Flying.Count));
    }

    [Fact]
    public void A_screen_wipe_ends_even_after_an_error()
    {
        CmpTransition.Spawn(
            new TransitionDef
            {
                CellSize = 60,
                CellDelay = 0.02f,
                CellSpeed = 1,
                ClipPath = "Animations/Effects/missing",
            },
            null,
            null,
            () => false
        );
        game.Seconds(5);
        Assert.True(CmpTransition.IsActive);
        Assert.All(Flying, cell => Assert.Equal("white", cell.Get<UISprite>()!.Sprite));
        game.Until(() => !CmpTransition.IsActive, 20);
        Assert.Contains(game.Complaints, line => line.Contains("stayed covered"));
        CmpTransition.Spawn(0, null, () => throw new InvalidOperationException("fault"));
        game.Until(() => !CmpTransition.IsActive, 4);
    }
}
