using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class PathTests : FoundationTest
{
    static Bezier2DSpline Climb()
    {
        var spline = new Bezier2DSpline(Vector3.Zero, new Vector3(0, 10, 0));
        spline.AddCurve(new Vector3(0, 14, 0));
        return spline;
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 5)]
    [InlineData(10, 10)]
    [InlineData(12, 12)]
    [InlineData(99, 14)]
    public void A_distance_along_a_spline_gives_its_place(float distance, float height)
    {
        var spline = Climb();
        spline.EvaluateDist(distance, out var place, out var progress);
        Assert.Equal(height, place.Y, 0.01f);
        Assert.Equal(distance / 14, progress, 0.001f);
        Assert.Equal(distance < 9.99f ? 0 : 1, spline.curIndex);
    }

    [Fact]
    public void Height_progress_and_distance_of_a_spline_agree()
    {
        var spline = Climb();
        Assert.Equal(12, spline.LocalPosFromY(new Vector3(3, 12, 0), out var progress).Y, 0.1f);
        Assert.Equal(0.75f, progress, 0.02f);
        spline.EvaluateDistFromProgress(progress, out var distance);
        Assert.Equal(12, distance, 0.1f);
        Assert.Equal(new Vector3(0, 14, 0), spline.LocalPosFromY(new Vector3(3, 15, 0), out _));
        Assert.Equal(Vector3.Zero, spline.LocalPosFromY(new Vector3(3, -1, 0), out progress));
        Assert.Equal(0, progress);

        spline.Segment(4);
        Assert.Equal(10, spline.SegmentPoints.Count);
        Assert.Equal(4, spline.ClosestSegmentIndex(new Vector3(1, 10, 0)));
        spline.RemoveCurve();
        spline.RemoveCurve();
        Assert.Equal(3, spline.Count);
    }

    [Fact]
    public void Lengths_of_curved_tiny_and_huge_Beziers_are_found_in_finite_time()
    {
        Assert.Equal(16.232f, Utils.Math.Bezier2DLength(new(0, 10, 0), new(10, 10, 0), new(10, 0, 0)), 0.01f);
        Assert.Equal(0, Utils.Math.Bezier2DLength(Vector3.One, new(50, 0, 0), Vector3.One));
        Assert.Equal(1e6f, Utils.Math.Bezier2DLength(Vector3.Zero, new(5e5f, 0, 0), new(1e6f, 0, 0)), 1e3f);
        var point = new Bezier2DSpline(Vector3.One, Vector3.One);
        point.EvaluateDist(1, out var place, out _);
        Assert.Equal(Vector3.One, place);
    }

    [Fact]
    public void The_halves_of_a_split_cubic_Bezier_lie_on_it()
    {
        var curve = new Bezier3(Vector3.Zero, new(0, 4, 0), new(4, 4, 0), new(4, 0, 0));
        var halves = curve.SplitAt(0.5f);
        Assert.Equal(curve.P(0.25f), halves[0].P(0.5f));
        Assert.Equal(curve.P(0.75f), halves[1].P(0.5f));
        Assert.Equal(curve.P(0.5f), new Bezier2(curve.A, curve.Q, curve.D).Evaluate(0.5f));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void A_path_follower_reports_its_arrival_once_at_any_speed(float apexSpeed)
    {
        var stone = new SceneObject("Stone").Transform;
        var follower = new BezierPathFollow();
        var arrivals = 0;
        follower.onBezierPathFinished = () => arrivals += follower.followsBezierPath ? 100 : 1;
        follower.SetFollowBezier(
            new()
            {
                transform = stone,
                speed = 6,
                controlPoint = new(1, 4),
                endPosition = new(2, 0),
                apexSpeedMod = apexSpeed,
            }
        );
        var highest = 0f;
        for (var i = 0; i < 1000; i++)
        {
            follower.FollowBezierPath(1 / 60f);
            highest = MathF.Max(highest, stone.Position.Y);
        }
        Assert.Equal((1, new Vector3(2, 0, 0)), (arrivals, stone.Position));
        Assert.Equal(2, highest, 0.05f);
    }
}
