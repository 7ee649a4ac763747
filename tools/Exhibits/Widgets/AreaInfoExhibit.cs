namespace Emberway;

/// <summary>The window with details of an area, after its opening animation.</summary>
public sealed class AreaInfoExhibit : WidgetExhibit
{
    protected override string Name => "areainfo";

    public override float Moment => 2.5f;

    protected override void Fill()
    {
        var zone = Game.Def.AdventureMap.mapZoneDefs[1];
        var panel = CmpMapNodeInfo.Spawn(Board);
        panel.SetContent(zone, zone.areas[2]);
        Game.StartCR(panel.ShowCR(Vector3.Zero));
    }
}
