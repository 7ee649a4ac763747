using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

/// <summary>Vectors, boxes, circles and scene objects.</summary>
public sealed class PlaceTests : FoundationTest
{
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, 1, 90)]
    [InlineData(-1, 0, 180)]
    [InlineData(0, -1, 270)]
    [InlineData(1, -1e-9, 0)]
    public void Directions_have_angles_from_0_to_below_360(float x, float y, float angle) => Assert.Equal(angle, new Vector2(x, y).DirectionToAngle(), 0.001f);

    [Fact]
    public void Numbers_are_wrapped_rounded_and_formatted()
    {
        Assert.Equal((2, 9, 5), (12.WrapInt(0, 9), (-1).WrapInt(0, 9), 5.WrapInt(0, 9)));
        Assert.Equal([10, 20, -10, 20], new[] { 15f, 25, -15, 16 }.Select(value => value.RoundToInterval(10)));
        Assert.Equal((0, 180, 270), (45f.ClampAngle(90), 135f.ClampAngle(90), (-90f).WrapAngle()));
        Assert.True(Animator.StringToHash("walk").IsAnimatorName("walk"));
        Assert.Equal(("", "IV", "X+"), ((-3).ToRomanNumerals(), 4.ToRomanNumerals(), 500.ToRomanNumerals()));
        Assert.Equal(("FF8000", "-1,234,567"), (new Color(1, 0.5f, 0).RGBHex(), (-1234567).ToCommaString()));
        Assert.Equal((-80, 0), (0f.LinearToDBVolume(), 1f.LinearToDBVolume()));
        Assert.Equal((long.MaxValue, 3), (1e30f.ToInt64(), 2.6f.ToInt64()));
        Assert.Single(complaints);
    }

    [Fact]
    public void Field_of_view_and_radius_exclude_their_edges()
    {
        Assert.True(Vector2.Zero.IsInFieldOfViewVec2(new(1, 0.9f), Vector2.UnitX, 90));
        Assert.False(Vector2.Zero.IsInFieldOfViewVec2(new(-1, 0), Vector2.UnitX, 90));
        Assert.True(Vector2.One.IsInFieldOfViewVec2(Vector2.One, Vector2.UnitX, 1));
        Assert.False(new Vector2(2, 0).InRadius(Vector2.Zero, 2));
        Assert.True(new Vector2(0.3f, 0.7f).ApproxEqual(new(0.3f, 0.7f)));
        Assert.False(new Vector2(0.3f, 0.7f).ApproxEqual(new(0.3f, 0.71f)));
        var turned = Vector2.UnitX.RotateTowards(-Vector2.UnitY, 1);
        Assert.Equal(1, turned.Y, 0.001f);
    }

    [Fact]
    public void Bounds_clamp_scatter_and_transform_points()
    {
        var box = new Bounds(new(1, 1, 0), new(2, 1, 0));
        Assert.True(box.Contains2D(new(-1, 0, 9)));
        Assert.False(box.Contains2D(new(3, 0, 0)));
        Assert.Equal(new Vector2(2.5f, 1.9f), box.ClampedPositionInBounds(new(4, 1.9f), 0.5f));
        for (var i = 0; i < 50; i++)
        {
            Assert.InRange(box.RandomPointWithinUpperBounds().Y, 1, 2);
            Assert.InRange(box.RandomPointWithinLowerBounds().Y, 0, 1);
        }
        var transform = new SceneObject().Transform;
        transform.LocalPosition = new(10, 0, 0);
        transform.LocalRotation = 90;
        var world = new Bounds(Vector3.Zero, new(2, 1, 0)).TransformBounds(transform);
        Assert.Equal(10, world.Center.X, 0.001f);
        Assert.Equal(2, world.Extents.Y, 0.001f);
        Assert.Equal(0, world.InverseTransformBounds(transform).Center.X, 0.001f);
    }

    [Fact]
    public void A_collision_circle_is_hit_once_and_removed_from_its_list()
    {
        var hits = new List<int>();
        var list = new List<CircleCollisionObj>();
        foreach (var x in new[] { 0, 9, 1 })
            list.Add(new(1, new(x, 0), () => hits.Add(x), null, Vector2.Zero));
        Assert.False(list[0].CheckCollision(new(2, 0), 1));
        Assert.True(list[1].CheckCollisionBounds(new(new(7, 0, 0), new(1, 1, 0))));
        hits.Clear();
        CircleCollisionObj.ListCheck(list, Vector2.Zero, 1);
        Assert.Equal([1, 0], hits);
        Assert.Equal(9, Assert.Single(list).worldPos.X);
        var parent = new SceneObject().Transform;
        parent.LocalPosition = new(5, 5, 0);
        list[0].parent = parent;
        list[0].SetRadiusAndOffset(new(1, 0), 3);
        Assert.Equal(new Vector2(6, 5), list[0].worldPos);
    }

    [Fact]
    public void Scene_objects_are_moved_found_by_tag_and_cleared()
    {
        var root = Scene.Instantiate(
            MakeTemplate(
                """
                <Object name="Root" pos="3 4">
                  <Object name="Row"><Object name="Icon" tag="star"><SpriteRenderer /></Object></Object>
                  <Object name="Asleep" tag="star" active="false" />
                </Object>
                """
            )
        );
        var icon = root.Find("Row/Icon")!;
        Assert.Same(icon, root.GetChildWithTag("star"));
        Assert.Equal("Root.Row.Icon", icon.Transform.GetParentsString());
        Assert.NotNull(root.GetComponentInChild<SpriteRenderer>("Row/Icon"));
        icon.Transform.SetParentAndReset(root.Transform);
        Assert.Equal(root.Transform.Position, icon.Transform.Position);
        icon.Transform.LookAtOnY(new Vector3(4, 4, 0));
        Assert.Equal(1, icon.Transform.Up.X, 0.001f);
        icon.Transform.MoveTowards(new(3, 9), 100);
        Assert.Equal(new(3, 9, 0), icon.Transform.Position);
        root.DestroyAllChildren();
        Steps(1);
        Assert.Equal("Asleep", root.GetFirstChild()!.Name);
        root.GetFirstChild().Toggle();
        root.DestroyChildrenImmediate();
        Assert.Null(root.GetFirstChild());
    }

    [Fact]
    public void Points_scatter_over_a_grid_and_objects_snap_to_whole_positions()
    {
        Assert.Equal([new(0, 0, 0), new(0, 3, 0), new(0, 6, 0), new(5, 0, 0), new(5, 3, 0), new(5, 6, 0)], MiscUtils.ScatterPoints(0, 0, 10, 9, 3, 2, 0));
        var item = new SceneObject();
        item.Transform.LocalPosition = new(1.5f, 2.5f, -0.4f);
        MiscUtils.Snap(item);
        Assert.Equal(new Vector3(2, 2, 0), item.Transform.LocalPosition);
        Assert.Equal(("1023B", "1.00KB", "3.00GB"), (MiscUtils.GetSizeText(1023), MiscUtils.GetSizeText(1024), MiscUtils.GetSizeText(3L << 30)));
    }

    [Fact]
    public void A_quad_mesh_covers_its_area_and_faces_one_way()
    {
        var quad = Utils.Meshs.CreateQuad(2, 1);
        var area = quad
            .Triangles.Chunk(3)
            .Select(face => Vector3.Cross(quad.Vertices[face[1]] - quad.Vertices[face[0]], quad.Vertices[face[2]] - quad.Vertices[face[0]]).Length() / 2);
        Assert.Equal(8, area.Sum());
        Assert.All(quad.Normals, normal => Assert.Equal(-Vector3.UnitZ, normal));
        Assert.All(quad.Vertices.Zip(quad.UV), corner => Assert.Equal((corner.First.X > 0, corner.First.Y > 0), (corner.Second.X > 0, corner.Second.Y > 0)));
    }

    [Fact]
    public void Manifests_in_a_folder_are_searched_for_a_word()
    {
        var folder = Directory.CreateTempSubdirectory("manifests-");
        try
        {
            File.WriteAllText(Path.Combine(folder.CreateSubdirectory("lib").FullName, "AndroidManifest.xml"), "<a/>\n<Permission/>\n");
            File.WriteAllText(Path.Combine(folder.FullName, "other.xml"), "<permission/>");
            var found = MiscUtils.GetCombinedManifestContent("permission", folder.FullName);
            Assert.EndsWith("AndroidManifest.xml>>>\n<Permission/>\n\n", found);
            Assert.DoesNotContain("other", found);
        }
        finally
        {
            folder.Delete(true);
        }
    }
}
