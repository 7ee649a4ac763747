using Emberway.Utils;

namespace Emberway;

/// <summary>A long text to read and scroll. The view that opened it may come back when it closes.</summary>
public sealed class PopupTextReader : UIBase
{
    UIWidget Main_UIWidget = null!;
    UILabel TitleLabel_UILabel = null!;
    OrvButton CancelButton_OrvButton = null!;
    UITextList MessageBody_UITextList = null!;
    UISprite BGDim_UISprite = null!;
    UIRequest? _returnTo;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.TopCenter;
        CancelButton_OrvButton.Subscribe(Close);
    }

    public override void SetContent(UIRequest request)
    {
        if (request is not UITextReaderRequest text)
            return;
        _returnTo = text.returnTo;
        TitleLabel_UILabel.Text = text.title;
        MessageBody_UITextList.Clear();
        foreach (var paragraph in Paragraphs(text.textAssetName))
            MessageBody_UITextList.Add(paragraph);
    }

    /// <summary>In the player's language where the text has been translated.</summary>
    static string[] Paragraphs(string name)
    {
        foreach (var language in (LocalizedLanguage[])[Game.gameSettings.selectedLanguage, LocalizedLanguage.English])
        {
            if (Resources.TryFind($"{name}.{language}.txt", out var file))
                return File.ReadAllLines(file);
        }
        Log.Warning($"There is no text {name} to read");
        return [Game.TEXT("ui_text_missing")];
    }

    public override void Init()
    {
        base.Init();
        UI.SetMaxDimensions(BGDim_UISprite);
        BGDim_UISprite.Alpha = Colors.BG_DIM_ALPHA;
        HoldRun();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        yield return TweenRoutines.Move(Main_UIWidget.Transform, new Vector3(TransInPos(), 0), mainPosition, windowTransSpeed, UI.curves.hugeOverShoot);
        yield return null;
    }

    protected override IEnumerator TransOutCR()
    {
        yield return TweenRoutines.Move(
            Main_UIWidget.Transform,
            Main_UIWidget.Transform.LocalPosition,
            new Vector3(TransOutPos(), 0),
            windowTransSpeed,
            UI.curves.transIn
        );
        yield return null;
    }

    public override void Cleanup()
    {
        if (_returnTo is { } request)
            (request.type == UIType.SubScreen ? UI.SubScreenRequests : UI.PopupRequests).Enqueue(request);
        _returnTo = null;
    }
}
