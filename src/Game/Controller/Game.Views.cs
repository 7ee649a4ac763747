namespace Emberway;

/// <summary>Sorts the bars above monsters: they follow their monsters, and nearer ones are drawn in front.</summary>
public sealed partial class Game
{
    static readonly List<Monster> byHeight = [];
    static readonly List<Rect> placedBars = [];

    static void UpdateEnemyBars()
    {
        for (var i = currentHPBars.Count - 1; i >= 0; i--)
        {
            if (!currentHPBars[i].dead)
            {
                currentHPBars[i].SetPosition();
                continue;
            }
            currentHPBars[i].Despawn();
            currentHPBars.RemoveAt(i);
        }
        for (var i = currentEnemyStatusEffectBars.Count - 1; i >= 0; i--)
        {
            if (!currentEnemyStatusEffectBars[i].dead)
            {
                currentEnemyStatusEffectBars[i].SetPosition();
                continue;
            }
            currentEnemyStatusEffectBars[i].Despawn();
            currentEnemyStatusEffectBars.RemoveAt(i);
        }
        SortEnemyBars();
    }

    static void SortEnemyBars()
    {
        if (currentHPBars.Count + currentEnemyStatusEffectBars.Count == 0)
            return;
        byHeight.AddRange(ActorFactory.activeMonsterList);
        byHeight.Sort(static (a, b) => b.Transform.Position.Y.CompareTo(a.Transform.Position.Y));
        var depth = 0;
        foreach (var monster in byHeight)
        {
            monster.hpBar?.SetDepth(ref depth);
            monster.statusEffectBar?.SetDepth(ref depth);
        }
        // The nearest bars keep their positions, the others move out of the way.
        var rows = 0;
        for (var i = byHeight.Count - 1; i >= 0; i--)
        {
            if (byHeight[i].hpBar is { IsShown: true } bar)
                bar.MakeRoom(placedBars);
            if (byHeight[i].statusEffectBar is { IsEmpty: false } row)
                row.MakeRoom(rows++);
        }
        byHeight.Clear();
        placedBars.Clear();
    }

    /// <summary>Removes the signs that ask for the way.</summary>
    static void UICleanup() => ScreenHUD.instance.OrNone()?.HideSigns();

    // The figures that show the hero in menus. Each stands far from the road in front of its own camera, which draws it into a texture.

    const float DISPLAY_CAMERA_X_START = 350;
    const float DISPLAY_CAMERA_X_OFFSET = 5;
    const float DISPLAY_CAMERA_Y_OFFSET = 0.383f;
    const float DISPLAY_CAMERA_Z_OFFSET = -10;
    const float FigureY = -0.6f;
    const int Figures = 3;
    const int FigureSize = 96;
    const float SwapTime = 0.2f;

    static readonly Vector3 monsterCameraPlace = new(300, 1.67f, DISPLAY_CAMERA_Z_OFFSET);

    static Camera? _displayCameraMonster;

    public static Camera DisplayCameraMonster => _displayCameraMonster.OrNone() ?? (_displayCameraMonster = MakeMonsterCamera());

    static Camera MakeMonsterCamera()
    {
        var camera = Scene.Instantiate(LoadRes<Camera>(Def.displayCameraMonster)!, monsterCameraPlace);
        camera.Object.Name = "DisplayCamMonster";
        return camera;
    }

    public static void CreateDisplayPlayersAndCameras()
    {
        if (Def.displayTextures.Count == 0)
            Def.displayTextures = [.. Enumerable.Range(0, Figures).Select(number => new RenderTexture($"DisplayPlayer{number}", FigureSize, FigureSize))];
        displayCameras = [.. Def.displayTextures.Select(MakeFigureCamera)];
        displayPlayers = [.. displayCameras.Select(MakeFigure)];
        (displayCamera, displayPlayer) = (displayCameras[0], displayPlayers[0]);
    }

    static Camera MakeFigureCamera(RenderTexture target, int number)
    {
        var place = new Vector3(DISPLAY_CAMERA_X_START + number * DISPLAY_CAMERA_X_OFFSET, DISPLAY_CAMERA_Y_OFFSET, DISPLAY_CAMERA_Z_OFFSET);
        var camera = Scene.Instantiate(
            LoadRes<Camera>(Def.displayCamera) ?? throw new ContentException("tuning/GameDef.json", 0, "the menu figures have no camera"),
            place
        );
        (camera.Target, camera.Mask) = (target, 1 << DisplayPlayer.LAYER);
        return camera;
    }

    static DisplayPlayer MakeFigure(Camera camera)
    {
        var figure = MakeFigureOfHero();
        figure.Transform.Position = FigurePlace(camera);
        return figure;
    }

    /// <summary>A figure that looks like the hero and has no behaviour.</summary>
    public static DisplayPlayer MakeFigureOfHero()
    {
        var figure = Scene.Instantiate(
            LoadRes<DisplayPlayer>(Def.displayPlayer) ?? throw new ContentException("tuning/GameDef.json", 0, "there is no menu figure")
        );
        figure.Init();
        return figure;
    }

    static Vector3 FigurePlace(Camera camera) => new(camera.Transform.Position.X, FigureY, 0);

    public static void ResetDisplayPlayerPosition() => displayPlayer.Transform.Position = FigurePlace(displayCamera);

    public static void ToggleDisplayPlayer(bool state)
    {
        foreach (var figure in displayPlayers)
            figure.Object.SetActive(state);
        foreach (var camera in displayCameras)
            camera.Object.SetActive(state);
    }

    /// <summary>Updates the appearance of the hero and of the hub's figure to the current gear.</summary>
    /// <param name="data">Null uses the profile's gear.</param>
    public static void UpdateDisplayPlayer(PlayerDisplayData? data = null, string? anim = null)
    {
        if (!player.Exists())
            return;
        player.RefreshEquipment();
        displayPlayer.OrNone()?.SetDisplayData(data ?? PlayerManager.displayData, anim ?? "FrontIdle", 1, false);
    }

    /// <summary>Replaces the dead hero by a figure in the same pose, which is visible over a black screen.</summary>
    public static void SwapInDisplayChar()
    {
        DelayedFunction(() => player.Object.SetActive(false), SwapTime);
        ToggleDisplayPlayer(true);
        ScreenHUD.instance.OrNone()?.ShowDisplayPlayer();
        var fall = player.Body_OrvAnimator.GetClip(Player.ANIM_DEATH);
        displayPlayer.SetDisplayDataAndSetFrame(PlayerManager.displayData, Player.ANIM_DEATH, (fall?.FrameLength ?? 1) - 1);
    }
}
