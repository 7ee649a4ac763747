using System.Numerics;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Look;

/// <summary>How much of the lanes the interface covers in a run: the middle of the road, from the hero's head to the top bar.</summary>
static class Lanes
{
    const int Width = 96;
    const int TopBar = 30;
    const float HeroHeight = 0.95f;

    /// <param name="seen">The picture with the interface.</param>
    public static float Covered(RaylibGraphics graphics, Pixels seen)
    {
        foreach (var camera in Camera.Active.Where(IsWorld).OrderBy(camera => camera.Depth))
            Picture.Draw(camera, graphics);
        var bare = graphics.ReadScreen();
        var head = Camera
            .Active.First(camera => IsWorld(camera) && camera.Target is null)
            .WorldToViewport(Game.player.Transform.Position + new Vector3(0, HeroHeight, 0));
        var pixel = (float)seen.Width / Screen.ArtWidth;
        var (left, right) = ((int)((Screen.ArtWidth - Width) / 2 * pixel), (int)((Screen.ArtWidth + Width) / 2 * pixel));
        var (top, bottom) = ((int)(TopBar * pixel), (int)((1 - head.Y) * seen.Height));
        var covered = 0;
        for (var y = top; y < bottom; y++)
        {
            for (var x = left; x < right; x++)
            {
                var place = (y * seen.Width + x) * 4;
                if (!seen.Data.AsSpan(place, 3).SequenceEqual(bare.Data.AsSpan(place, 3)))
                    covered++;
            }
        }
        return (float)covered / ((right - left) * (bottom - top));
    }

    static bool IsWorld(Camera camera) => camera.Mask != 1 << Layer.Interface;
}
