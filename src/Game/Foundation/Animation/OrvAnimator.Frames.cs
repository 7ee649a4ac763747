/*
 * Puts a clip's frame on the object: position, rotation, flips, sprite, sound and camera shake.
 * SetFrame is the way in and runs Change on the followers and then on itself. Change raises the
 * exit event of the old frame, applies the new one in Reset and raises its enter event. The steps
 * share _frameIndex and currentFrame, which Reset sets.
 */
namespace Emberway;

/// <summary>Shows the frames of a clip.</summary>
public sealed partial class OrvAnimator
{
    /// <summary>Moves all followers to the frame, then the animator itself.</summary>
    public void SetFrame(int index)
    {
        // Calls Change rather than SetFrame, so a follower's own followers aren't moved.
        for (var i = 0; i < syncedAnimators.Count; i++)
            syncedAnimators[i].Change(index);
        Change(index);
    }

    void Change(int index)
    {
        // Has to run before Reset, which overwrites the index of the frame being left.
        OnExitFrame();
        Reset(index);
        OnEnterFrame();
    }

    void OnEnterFrame()
    {
        if (!HasFrames)
            return;
        // FrameNear clamps the index, but _frameIndex keeps the requested one: a follower with 4
        // frames that is sent to 6 shows frame 3 and reports 6.
        var frame = clip!.FrameNear(_frameIndex);
        frame.onShowCallback?.Invoke();
        onEnterFrame?.Invoke(clip, frame, _frameIndex);
    }

    void OnExitFrame()
    {
        // An index outside the clip raises no exit event, as for a follower whose clip is shorter.
        if (clip is not null && _frameIndex >= 0 && _frameIndex < clip.FrameLength)
            onExitFrame?.Invoke(clip, clip.frames[_frameIndex], _frameIndex);
    }

    void Reset(int index)
    {
        if (!HasFrames)
            return;
        _frameIndex = index;
        currentFrame = clip!.FrameNear(index);
        if (!clip.doesntEffectPosition)
            Place();
        // Either flip is enough; a flipped frame in a flipped animator stays mirrored and isn't
        // turned back.
        Transform.LocalScale = new Vector3(currentFrame.flipX || flipX ? -1 : 1, currentFrame.flipY || flipY ? -1 : 1, 1);
        if (SpriteRenderer is not { } renderer)
            return;
        // Hiding wins over the sheet, and the sheet over the frame's own sprite. Only the last
        // case, Show, plays sounds, shakes the camera and changes the alpha.
        if (clip.hideSprites)
            renderer.Sprite = null;
        else if (spriteSheet is not null)
            renderer.Sprite = spriteSheet.GetFrameIndex(currentFrame.frame);
        else
            Show(renderer);
    }

    void Place()
    {
        var offset = new Vector3(currentFrame.offset, 0);
        // With a parent the offset is relative to it; without one it is added to the stored
        // position, so repeated frames don't add up.
        Transform.LocalPosition = Transform.Parent is null ? _worldPosition + offset : offset;
        Transform.LocalRotation = currentFrame.rotation;
    }

    void Show(SpriteRenderer renderer)
    {
        var sound = currentFrame.soundEffect;
        // Footsteps in water sound only while there is a living player; other sounds have no such
        // condition.
        if (sound != SoundFXType.BattleFootstepsWater || Game.player.OrNone()?.IsAlive() == true)
            Audio.PlaySound(sound);
        CameraController.ScreenShake(currentFrame.camShakeType);
        renderer.Sprite = currentFrame.sprite;
        // The frame stores transparency, so 0.25 gives an opacity of 0.75.
        if (currentFrame.alpha >= 0)
            renderer.Color = renderer.Color.WithAlpha(1 - currentFrame.alpha);
    }

    /// <summary>The object's position when it has no parent; frames are placed relative to it.</summary>
    public void SetWorldPosition(Vector3 position)
    {
        _worldPosition = position;
        if (!HasFrames)
        {
            Transform.Position = position;
            return;
        }
        // Uses the first frame whatever frame is showing: position (10, 5) with a first offset of
        // (1, 0) gives (11, 5).
        var first = clip!.frames[0];
        Transform.Position = position + new Vector3(first.offset, 0);
        Transform.LocalRotation = first.rotation;
    }
}
