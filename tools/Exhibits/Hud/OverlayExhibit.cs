namespace Emberway;

/// <summary>The overlay effects of actors, a dozen on each page, and the texts that fly above them.</summary>
public sealed class OverlayExhibit : Exhibit
{
    const int Columns = 3;
    const int Rows = 4;
    const float Round = 1.5f;

    static readonly EffectType[] all =
    [
        .. Enum.GetValues<EffectType>()
            .Where(type =>
                type is not (EffectType.None or EffectType.WalkPuff or EffectType.Count) && !type.ToString().StartsWith("UNUSED", StringComparison.Ordinal)
            ),
    ];

    Action begin = () => { };
    float left;

    public override string Kind => "overlay";

    public override float Moment => 0.1f;

    public override IEnumerable<string> Names => Enumerable.Range(0, (all.Length - 1) / (Columns * Rows) + 1).Select(page => $"page{page}").Append("words");

    public override void Show(string name, IReadOnlyList<string> more)
    {
        Game.state = GameState.Playing;
        var camera = new SceneObject("Camera").Add<Camera>();
        (camera.Background, camera.Mask) = (Color.FromBytes(88, 130, 72), ~(1 << Layer.Interface));
        begin = name == "words" ? ShowWords() : () => ShowOverlays(int.Parse(name[4..]));
    }

    static void ShowOverlays(int page)
    {
        EffectManager.Initialize();
        var shown = all.Skip(page * Columns * Rows).Take(Columns * Rows).ToArray();
        for (var i = 0; i < shown.Length; i++)
            EffectManager.PlayFgEffect(shown[i], new Vector3(1.75f * (i % Columns - 1), 2.4f - 2.3f * (i / Columns), 0), null);
    }

    static Action ShowWords()
    {
        var root = new SceneObject("UIRoot").Add<UIRoot>();
        var eye = new SceneObject("UICamera", root.Transform).Add<Camera>();
        (eye.HalfHeight, eye.Depth, eye.Mask) = (1, 1, 1 << Layer.Interface);
        FXManager.FXInit(new SceneObject("Panel", root.Transform).Add<UIPanel>().Transform);
        return () =>
        {
            for (var type = UIInGameLabelType.Normal; type <= UIInGameLabelType.BrokeShield; type++)
                FXManager.SpawnScrollLabel(new Vector3(0, 0.7f - 0.17f * (int)type, 0), type.ToString(), type);
        };
    }

    public override void Tick(float dt)
    {
        Game.dt = dt;
        OrvAnimator.UpdateActiveAnimators(dt);
        EffectManager.Tick(dt);
        FXManager.Tick(dt);
        left -= dt;
        if (left > 0)
            return;
        left = Round;
        begin();
    }
}
