using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

/// <summary>The two animation players and their different timing.</summary>
public sealed class SpritePlayerTests : IDisposable
{
    const float Eighth = 0.125f;

    readonly TestGame game = new();
    readonly SceneObject item;
    readonly UISprite sprite;

    public SpritePlayerTests()
    {
        // Under this parent, only the test updates the object.
        item = new SceneObject("Picture", UI.labelOverlay!.Transform);
        sprite = item.Add<UISprite>();
    }

    public void Dispose() => game.Dispose();

    static UIOrvAnimClip Clip(bool loop, float endDelay = 0) =>
        new()
        {
            Name = "clip",
            atlas = "Atlases/UIAnims",
            loop = loop,
            loopEndDelay = endDelay,
            frames =
            [
                new() { spriteName = "coin_0", time = 0.25f },
                new() { spriteName = "coin_1", time = 0.25f },
                new() { spriteName = "coin_2", time = 0.5f },
            ],
        };

    string Frames(UIOrvAnimator player, int ticks, float dt = Eighth)
    {
        var seen = "";
        for (var i = 0; i < ticks; i++)
        {
            player.Tick(dt);
            seen += sprite.Sprite[^1];
        }
        return seen;
    }

    [Fact]
    public void An_editor_plays_only_the_current_clip_of_an_interface_animator()
    {
        var player = item.Add<UIOrvAnimator>();
        player.clips.Add("other", Clip(true));
        player.clip = Clip(true);
        player.PlayFromEditor();
        Assert.Equal((true, "clip", 1), (player.IsPlaying, player.CurrentAnimationKey, player.clips.Count));
    }

    [Fact]
    public void Frames_of_an_interface_clip_last_their_time_also_in_reverse()
    {
        var player = item.Add<UIOrvAnimator>();
        var ends = 0;
        player.PlayOneShotAnim(Clip(false), 1, () => ends++);
        Assert.Equal("0011122222", Frames(player, 10));
        Assert.Equal((0, true), (ends, player.IsPlaying));
        Frames(player, 1);
        Assert.Equal((1, false, -1), (ends, player.IsPlaying, player.FrameIndex));
        Assert.Equal("coin_2", sprite.Sprite);

        player.reverse = true;
        player.PlayAnimationName("clip", true, 2);
        Assert.Equal("22110", Frames(player, 5));
        player.PlayOneShotAnim(Clip(false));
        Frames(player, 11);
        Assert.False(item.ActiveSelf);
    }

    [Fact]
    public void A_looping_interface_clip_waits_on_its_last_frame_and_a_queued_clip_for_its_end()
    {
        var player = item.Add<UIOrvAnimator>();
        player.PlayLoopAnim(Clip(true, 2));
        Frames(player, 10);
        var rest = Frames(player, 40);
        Assert.InRange(rest.IndexOf('0'), 10, 20);

        var next = Clip(false);
        next.Name = "next";
        player.AddClip("next", next);
        player.GetClip("clip")!.loop = false;
        Assert.Equal((next, null), (player.PlayQueuedAnimationName("next"), player.PlayQueuedAnimationName("none")));
        Frames(player, 20);
        Assert.Equal("next", player.CurrentAnimation);
        Assert.False(player.PlayAnimationName("none"));
    }

    OrvUIAnim Play(UIAnimationDef.FinishType finish, float delay = 0)
    {
        Game.Def.uiAnimations.animationDefs[UIAnimationType.Coin] = new()
        {
            animationName = "coin_",
            alternateAtlas = "Atlases/UIAnims",
            frameCount = 4,
            switchRate = 0.25f,
            finishType = finish,
            startDelay = delay,
        };
        var player = item.GetOrAdd<OrvUIAnim>();
        player.PlayAnimation(UIAnimationType.Coin);
        return player;
    }

    string Numbers(int ticks, float dt)
    {
        var seen = "";
        for (var i = 0; i < ticks; i++)
        {
            UIAnimationManager.Tick(dt);
            seen += sprite.Sprite == "" ? '-' : sprite.Sprite[^1];
        }
        return seen;
    }

    [Fact]
    public void Numbered_sprites_change_at_even_intervals()
    {
        Play(UIAnimationDef.FinishType.Loop);
        Assert.Equal("00011112222333300", Numbers(17, 0.0625f));
        Play(UIAnimationDef.FinishType.Loop, 1);
        Assert.Equal("00001230", Numbers(8, 0.3f));
        Play(UIAnimationDef.FinishType.Loop).SetFrame(99);
        Assert.Equal("3", Numbers(1, 0));
    }

    [Fact]
    public void Interface_animations_end_as_their_finish_type_says()
    {
        Play(UIAnimationDef.FinishType.FreezeFrame);
        Assert.Equal("123333", Numbers(6, 0.25f));
        Play(UIAnimationDef.FinishType.Hide);
        Assert.Equal("123---", Numbers(6, 0.25f));
        Play(UIAnimationDef.FinishType.QueuedAnimation).QueueAnimation(UIAnimationType.Gem);
        Numbers(4, 0.25f);
        Assert.Equal("gem_0", sprite.Sprite);
        Play(UIAnimationDef.FinishType.Disable);
        Numbers(4, 0.25f);
        Assert.False(item.ActiveSelf);
        Assert.DoesNotContain(UIAnimationManager.currentAnimations, animation => !animation.IsSeen);
        Play(UIAnimationDef.FinishType.Disable);
        Assert.True(item.ActiveSelf);
    }

    [Fact]
    public void An_interface_particle_returns_to_its_pool_after_playing()
    {
        var first = CmpParticle.Spawn(item.Transform, 1)!;
        first.PlayAnimation(UIAnimationType.TrashPoof);
        game.Until(() => !first.gameObject.ActiveSelf, 2);
        // The hub's own particles have been in the pool for longer.
        Assert.Contains(first, Enumerable.Range(0, 20).Select(_ => CmpParticle.Spawn(item.Transform, 1)));
    }
}
