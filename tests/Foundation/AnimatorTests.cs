/*
 * Drives an animator by hand and compares the events it raises with an expected list. The
 * constructor hooks three handlers that append short texts to the shared list seen, tests play
 * clips made by Clip, and Ticks moves the static animator update on in steps of 0.05 s. xUnit
 * builds a new instance for each test, so seen starts empty.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class AnimatorTests : FoundationTest
{
    readonly List<string> seen = [];
    readonly SceneObject wearer = new("Renderer", new SceneObject("Goblin").Transform);
    readonly SpriteRenderer renderer;
    readonly OrvAnimator animator;

    public AnimatorTests()
    {
        renderer = wearer.Add<SpriteRenderer>();
        animator = wearer.Add<OrvAnimator>();
        // "+a1" means that frame 1 of the clip named a was entered, "-a1" that it was left. The
        // clip's name may differ from its key.
        animator.onEnterFrame += (clip, _, index) => seen.Add($"+{clip.Name}{index}");
        animator.onExitFrame += (clip, _, index) => seen.Add($"-{clip.Name}{index}");
        animator.onFinishedPlayingClip += (name, key) => seen.Add($"end {name} as {key}");
    }

    /// <summary>
    /// A clip with frames of 0.1 s; each lasts three ticks of 0.05 s, because a frame ends only when more than its time has passed.
    /// </summary>
    static OrvAnimationClip Clip(string name, int frames = 2, bool loop = false) =>
        new()
        {
            Name = name,
            loop = loop,
            frames =
            [
                .. Enumerable
                    .Range(0, frames)
                    .Select(i => new OrvAnimationFrame
                    {
                        time = 0.1f,
                        alpha = -1,
                        frame = i,
                    }),
            ],
        };

    void Ticks(int count)
    {
        for (var i = 0; i < count; i++)
            OrvAnimator.UpdateActiveAnimators(0.05f);
    }

    [Fact]
    public void Animation_frames_last_their_time_and_the_queued_clip_follows()
    {
        animator.AddClip("hit", Clip("a"));
        animator.AddClip("b", Clip("b"));
        Assert.True(animator.PlayAnimationName("hit"));
        Assert.NotNull(animator.PlayQueuedAnimationName("b"));
        Ticks(2);
        Assert.Equal(["+a0"], seen);
        Ticks(1);
        Assert.Equal(["+a0", "-a0", "+a1"], seen);
        seen.Clear();
        Ticks(3);
        // The queued clip enters its first frame before the finish event is raised, so the event
        // at the end of a carries the name and key of b.
        Assert.Equal(["-a1", "+b0", "end b as b"], seen);
        Ticks(6);
        Assert.Equal((false, -1), (animator.IsPlaying, animator.FrameIndex));
        Assert.Null(animator.PlayQueuedAnimationName("none"));
        Assert.Single(complaints);
    }

    [Fact]
    public void An_editor_plays_only_the_current_clip_of_an_animator()
    {
        animator.PlayFromEditor();
        Assert.False(animator.IsPlaying);
        animator.AddClip("hit", Clip("a"));
        animator.AddClip("b", Clip("b"));
        animator.PlayAnimationName("hit");
        Ticks(3);
        animator.PlayFromEditor();
        // Three ticks had reached frame 1. Playing from the editor goes back to frame 0, drops
        // both added keys and uses the clip's own name, a, as the key.
        Assert.Equal(("a", 0, false, false), (animator.CurrentAnimationKey, animator.FrameIndex, animator.HasClip("hit"), animator.HasClip("b")));
    }

    [Fact]
    public void A_clip_that_holds_its_last_frame_ends_once_and_can_be_played_again()
    {
        var held = Clip("a", 1);
        held.holdLastFrame = true;
        animator.AddClip("a", held);
        animator.PlayAnimationName("a");
        Ticks(9);
        // The single frame is over at the third tick, and the six ticks after it raise nothing
        // more. A held frame is not left, so there is no "-a0".
        Assert.Equal(["+a0", "end a as a"], seen);
        Assert.True(animator.IsPlaying);
        Assert.True(animator.PlayAnimationName("a", flipOnX: true));
        Ticks(3);
        // Playing the held clip again without force restarts its time, so it ends a second time,
        // but frame 0 is neither left nor entered.
        Assert.Equal(["+a0", "end a as a", "end a as a"], seen);
        Assert.True(animator.PlayAnimationName("a", force: true, speedMultiplier: 2));
        Assert.Equal(["-a0", "+a0"], seen[3..]);
        // At double speed a tick counts as 0.1 s: the first just reaches the frame time, the
        // second passes it.
        Ticks(2);
        Assert.Equal("end a as a", seen[^1]);
    }

    [Fact]
    public void A_looping_clip_waits_on_its_last_frame_for_its_delay()
    {
        var idle = Clip("a", 2, true);
        idle.loopEndDelay = 1;
        animator.AddClip("a", idle);
        animator.PlayAnimationName("a");
        Ticks(3);
        var last = 0;
        while (animator.FrameIndex == 1)
        {
            Ticks(1);
            last++;
        }
        // One second is 20 ticks, and the delay must be exceeded, which takes 21. The finish event
        // is repeated whenever the frame's own time has passed, every three ticks, hence 21 / 3 =
        // 7 below.
        Assert.Equal(21, last);
        Assert.Equal(7, seen.Count(line => line.StartsWith("end", StringComparison.Ordinal)));
        Ticks(3);
        for (last = 0; animator.FrameIndex == 1; last++)
            Ticks(1);
        Assert.InRange(last, 10, 21);
    }

    [Fact]
    public void Synced_animators_change_frames_together_with_their_leader()
    {
        ComponentTypes.Register(typeof(Game).Assembly);
        var helmet = Scene.Instantiate(MakeTemplate("<Object><OrvAnimator syncedWithOtherAnimator=\"true\" /></Object>")).Get<OrvAnimator>()!;
        helmet.AddClip("a", Clip("h", 3));
        // The helmet starts before its handler is attached, so the "+h0" in the list comes from
        // the leader starting it again. The follower reports each frame before its leader.
        helmet.PlayAnimationName("a");
        helmet.onEnterFrame += (clip, _, index) => seen.Add($"+{clip.Name}{index}");
        animator.AddAnimatorsToSyncWith([helmet]);
        animator.AddClip("a", Clip("a", 3));
        animator.PlayAnimationName("a");
        Ticks(3);
        Assert.Equal(["+h0", "+a0", "+h1", "-a0", "+a1"], seen);
    }

    [Fact]
    public void An_alternate_clip_plays_while_its_condition_holds()
    {
        var run = Clip("run", 1, true);
        run.alternateAnimationCheck = () => true;
        run.alternateAnimation = () => "stunned";
        animator.AddClip("run", run);
        Assert.True(animator.PlayAnimationName("run"));
        // The condition already holds, but no clip has the key stunned yet, so run itself plays.
        Assert.Same(run, animator.clip);
        animator.AddClip("stunned", Clip("stunned"));
        animator.PlayAnimationName("run");
        Assert.Equal(("stunned", "run"), (animator.CurrentAnimation, animator.CurrentAnimationKey));
        Assert.True(animator.PlayAnimationName("run", out var chosen, ignoreAlternate: true));
        Assert.Same(run, chosen);
        Assert.False(animator.PlayAnimationName("none"));
        Assert.Same(run, animator.clip);
    }

    [Fact]
    public void An_animation_frame_sets_offset_rotation_flip_and_alpha()
    {
        var clip = Clip("a");
        clip.frames[0] = new OrvAnimationFrame
        {
            time = 1,
            alpha = 0.25f,
            flipX = true,
            offset = new Vector2(0.5f, 1),
            rotation = 90,
        };
        clip.frames[1] = new OrvAnimationFrame { time = 1, alpha = -1 };
        animator.AddClip("a", clip);
        animator.PlayAnimationName("a", flipOnX: true);
        // A frame's alpha is taken away from 1, so 0.25 gives 0.75. The flips of the frame and of
        // the call together give a scale of -1 and leave the offset unmirrored.
        Assert.Equal(
            (new Vector3(0.5f, 1, 0), 90, new Vector3(-1, 1, 1), 0.75f),
            (wearer.Transform.LocalPosition, wearer.Transform.LocalRotation, wearer.Transform.LocalScale, renderer.Color.A)
        );
        animator.SetFrame(99);
        Assert.Equal((99, 0.75f, Vector3.Zero), (animator.FrameIndex, renderer.Color.A, wearer.Transform.LocalPosition));

        wearer.Transform.SetParent(null);
        animator.SetWorldPosition(new Vector3(3, 4, 5));
        // The offset of frame 0 is added to the given position: (3 + 0.5, 4 + 1, 5). Frame 1 has
        // none, so setting it brings back the plain position.
        Assert.Equal(new Vector3(3.5f, 5, 5), wearer.Transform.Position);
        animator.SetFrame(1);
        Assert.Equal(new Vector3(3, 4, 5), wearer.Transform.Position);
    }

    [Fact]
    public void An_inactive_animator_stops_and_restarts_at_its_first_frame()
    {
        animator.AddClip("a", Clip("a", 3, true));
        animator.PlayAnimationName("a");
        Ticks(3);
        seen.Clear();
        wearer.SetActive(false);
        Ticks(5);
        wearer.SetActive(true);
        // The restart raises no event, and the time starts at zero too: frame 0 needs three full
        // ticks again.
        Assert.Empty(seen);
        Assert.Equal(0, animator.FrameIndex);
        Ticks(3);
        Assert.Equal(["-a0", "+a1"], seen);
    }
}
