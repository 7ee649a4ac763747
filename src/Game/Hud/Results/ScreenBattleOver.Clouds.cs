namespace Emberway;

/// <summary>Clouds behind the results. They move in small steps, each at its own interval.</summary>
public sealed partial class ScreenBattleOver
{
    const int Clouds = 8;

    readonly UISprite[] cloudAnims = new UISprite[Clouds];
    readonly float[] cloudSpeeds = new float[Clouds];
    readonly float[] curCloudTicks = new float[Clouds];

    /// <summary>The longest interval in seconds; the shortest is half of it.</summary>
    public float cloudSpeed = 1;
    public float cloudMoveDirX = -0.5f;
    public float cloudMoveDirY = -1;

    void FindClouds()
    {
        for (var i = 0; i < Clouds; i++)
            cloudAnims[i] = Object.GetAllInChildren<UISprite>().First(sprite => sprite.Name == $"cloud_{i}");
    }

    void ShowClouds(bool shown)
    {
        for (var i = 0; i < Clouds; i++)
        {
            cloudAnims[i].Object.SetActive(shown);
            (cloudSpeeds[i], curCloudTicks[i]) = (Beat(), 0);
        }
    }

    float Beat() => Rng.Range(cloudSpeed / 2, cloudSpeed);

    void MoveClouds(float dt)
    {
        var picture = UI.FinalCamBounds();
        for (var i = 0; i < Clouds; i++)
        {
            curCloudTicks[i] += dt;
            if (curCloudTicks[i] <= cloudSpeeds[i])
                continue;
            (cloudSpeeds[i], curCloudTicks[i]) = (Beat(), 0);
            var cloud = cloudAnims[i];
            var place = cloud.Transform.LocalPosition + new Vector3(cloudMoveDirX, cloudMoveDirY, 0);
            if (place.Y + cloud.Height / 2 < picture.Min.Y)
                place = new Vector3(picture.Min.X + cloud.Width / 2, picture.Max.Y + cloud.Height / 2, 0);
            cloud.Transform.LocalPosition = place with { Z = 0 };
        }
    }
}
