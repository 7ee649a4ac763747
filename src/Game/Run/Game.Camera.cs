namespace Emberway;

public sealed partial class Game
{
    const string DefaultCamera = "World/MainCam";

    public static CameraController cameraController = null!;
    public static Camera mainCamera = null!;

    /// <summary>Device pixels of a world unit.</summary>
    public static float screenUnitsPerWorldUnit => Screen.Height / (2 * mainCamera.HalfHeight);

    static void CreateCamera()
    {
        var path = Def.CameraController != "" ? Def.CameraController : DefaultCamera;
        var template = LoadRes<CameraController>(path) ?? throw new ContentException(path + ".xml", 0, "there is no camera");
        cameraController = Scene.Instantiate(template);
        cameraController.Object.Name = "MainCam";
        mainCamera = cameraController.Object.GetInChildren<Camera>()!;
        Audio.listeningSource_T = mainCamera.Transform;
    }
}
