/*
 * Draws the curve of a planned cast through a line renderer and moves its object to one point of
 * that curve. ShowIndicator activates the object first, while RenderBezier redraws without
 * changing its visibility.
 */
namespace Emberway;

/// <summary>Shows where the bobber would land, and the arc of its flight.</summary>
public sealed class CastIndicator : Component
{
    LineRenderer CastIndicator_LineRenderer = null!;

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    public void ShowIndicator(Bezier2 bez, int iterations)
    {
        Object.SetActive(true);
        RenderBezier(bez, iterations);
    }

    public void RenderBezier(Bezier2 bez, int iterations)
    {
        Transform.Position = bez.C;
        bez.DrawUsingLineRenderer(CastIndicator_LineRenderer, iterations);
    }

    public void HideIndicator() => Object.SetActive(false);
}
