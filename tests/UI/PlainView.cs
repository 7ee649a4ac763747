using System.Collections;

namespace Emberway.Tests.Views;

/// <summary>A view that takes ten steps to open and to close, pauses the run, closes on Escape, and records its events.</summary>
public sealed class PlainView : UIBase
{
    public const int Steps = 10;

    public List<string> Happened { get; } = [];

    public UIRequest? Request { get; private set; }

    public override void SetContent(UIRequest request)
    {
        Request = request;
        HoldRun();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            Close();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        Happened.Add("cleaned");
    }

    protected override IEnumerator TransInCR()
    {
        Happened.Add("comes");
        for (var i = 0; i < Steps; i++)
            yield return null;
        Happened.Add("is there");
    }

    protected override IEnumerator TransOutCR()
    {
        Happened.Add("goes");
        for (var i = 0; i < Steps; i++)
            yield return null;
    }
}
