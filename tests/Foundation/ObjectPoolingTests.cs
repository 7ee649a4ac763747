using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class ObjectPoolingTests : FoundationTest
{
    readonly SpriteRenderer goblin = MakeTemplate("<Object name=\"Goblin\" pos=\"7 7\"><SpriteRenderer /></Object>").Get<SpriteRenderer>()!;

    sealed class Badge : OrvCmp;

    sealed class Banner : OrvCmp;

    [Fact]
    public void The_longest_waiting_pooled_object_is_reused_first()
    {
        var first = ObjectPooling.Spawn(goblin, Vector3.Zero)!;
        var second = ObjectPooling.Spawn(goblin, Vector3.One)!;
        Assert.Equal(("Goblin", Vector3.Zero), (first.Name, first.Transform.Position));
        ObjectPooling.Despawn(first);
        ObjectPooling.Despawn(second);
        ObjectPooling.Despawn(first);
        Assert.False(first.Object.ActiveSelf);

        var again = ObjectPooling.Spawn(goblin, new Vector3(3, 4, 0), 90)!;
        Assert.Same(first, again);
        Assert.Equal((new Vector3(3, 4, 0), 90, true), (again.Transform.Position, again.Transform.Rotation, again.Object.ActiveInTree));
        Assert.Same(second, ObjectPooling.Spawn(goblin, Vector3.Zero));
        Assert.NotSame(first, ObjectPooling.Spawn(goblin, Vector3.Zero));
    }

    [Fact]
    public void Destroyed_objects_are_never_spawned_from_a_pool()
    {
        var dead = ObjectPooling.SpawnFill(goblin, Vector3.Zero, 0, 2)[0];
        dead.Object.DestroyNow();
        Assert.True(ObjectPooling.Spawn(goblin, Vector3.Zero).Exists());

        var shadow = ObjectPooling.Spawn(goblin.Object, "Shadow", Vector3.Zero);
        ObjectPooling.Despawn(shadow, "Shadow");
        shadow.DestroyNow();
        Assert.True(ObjectPooling.Spawn(goblin.Object, "Shadow", Vector3.Zero).Exists());

        var badge = ObjectPooling.Spawn<Badge>("Badge")!;
        ObjectPooling.Despawn(badge, "Badge");
        badge.gameObject.DestroyNow();
        Assert.True(ObjectPooling.Spawn<Badge>("Badge")!.gameObject.Exists());
    }

    [Fact]
    public void A_pooled_object_is_placed_below_the_requested_parent()
    {
        var parent = new SceneObject("Parent") { Transform = { LocalPosition = new Vector3(10, 0, 0) } };
        var made = ObjectPooling.Spawn(goblin.Object, "Shadow", new Vector3(1, 2, 0), 0, parent.Transform);
        ObjectPooling.Despawn(made, "Shadow");
        var reused = ObjectPooling.Spawn(goblin.Object, "Shadow", Vector3.Zero);
        Assert.Same(made, reused);
        Assert.Null(reused.Transform.Parent);
        ObjectPooling.Despawn(made, "Shadow");
        ObjectPooling.Spawn(goblin.Object, "Shadow", new Vector3(1, 2, 0), 0, parent.Transform);
        Assert.Equal((parent.Transform, new Vector3(-9, 2, 0)), (made.Transform.Parent, made.Transform.LocalPosition));
    }

    [Fact]
    public void A_pool_does_not_spawn_a_widget_of_another_type()
    {
        var badge = ObjectPooling.Spawn<Badge>("Badge", goblin.Object)!;
        Assert.Equal("Goblin", badge.gameObject.Name);
        ObjectPooling.Despawn(badge, "Badge");
        Assert.Null(ObjectPooling.Spawn<Banner>("Badge"));
        Assert.NotSame(badge, ObjectPooling.Spawn<Badge>("Badge"));
    }

    [Fact]
    public void A_reference_or_delayed_despawn_does_not_affect_a_reused_object()
    {
        var spawned = ObjectPooling.Spawn(goblin, Vector3.Zero)!;
        var target = new Living<SpriteRenderer>(spawned);
        Assert.Same(spawned, target.Value);
        ObjectPooling.DespawnDelay(spawned, 0.5f);
        Steps(10);
        ObjectPooling.Despawn(spawned);
        Assert.False(target.Exists);
        Assert.Same(spawned, ObjectPooling.Spawn(goblin, Vector3.Zero));
        Assert.False(target.Exists);
        Steps(30);
        Assert.True(spawned.Object.ActiveSelf);

        ObjectPooling.DespawnDelay(spawned, 0.5f);
        Steps(29);
        Assert.True(spawned.Object.ActiveSelf);
        Steps(1);
        Assert.False(spawned.Object.ActiveSelf);
    }

    [Fact]
    public void Clearing_a_pool_destroys_only_matching_objects()
    {
        var waiting = ObjectPooling.SpawnFill(goblin, Vector3.Zero, 0, 3);
        waiting[1].Object.Tag = "keep";
        ObjectPooling.DestroyAll(component => component.Object.Tag != "keep");
        Steps(1);
        Assert.Equal([false, true, false], waiting.Select(one => one.Exists()));
        Assert.Same(waiting[1], ObjectPooling.Spawn(goblin, Vector3.Zero));
    }
}
