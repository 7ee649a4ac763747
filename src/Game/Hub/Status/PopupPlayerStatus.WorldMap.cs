/*
 * Builds and runs the map tab of the status window. The first visit creates chunks, places and
 * clouds under the bottom left corner and keeps them in WorldMap; later visits reuse them and just
 * reset the clouds, the marker, the scroll position and the header. While the tab is selected, the
 * window's Tick drifts the clouds and starts a routine for those that pass the right edge.
 * Positions are in map pixels, with X and Y growing from that corner, and the map is one chunk
 * wide and ChunkCount chunks high.
 */
using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>The world map: a tall scrollable picture with icons for places and drifting clouds.</summary>
public sealed partial class PopupPlayerStatus
{
    /// <summary>
    /// Places count down from 100 and clouds from 3000, with the marker fixed between them. With up
    /// to 1000 clouds, the rearmost gets 2001 and is still above the marker.
    /// </summary>
    const int PlaceDepth = 100;
    const int MarkerDepth = 2000;
    const int CloudDepth = 3000;
    const float HeaderStay = 2;
    const float FadeTime = 1;
    const float CloudStray = 0.4f;

    UIWorldMap? WorldMap;
    Routine? HeaderFadeCR;

    UIScrollView MapPanel_UIScrollView = null!;
    Transform BottomLeft_T = null!;
    Transform MapPlayerMarker_T = null!;
    UISprite MapPlayerMarkerIcon_UISprite = null!;
    UIWidget ZavuzHeader_UIWidget = null!;

    static WorldMapDef MapDef => Game.Def.WorldMap;

    static UIMapCloudLayer CloudLayer => MapDef.Clouds[0];

    /// <summary>Called each time the tab is selected.</summary>
    void WorldMapRefreshTab()
    {
        // Objects are made once per window; populating needs them, so this comes first.
        if (WorldMap is null)
            WorldMapInit();
        WorldMapPopulate();
        // Reads the marker, so it must follow WorldMapPopulate, which places or hides it.
        ScrollToHero();
        // A fade left from an earlier visit would go on lowering the alpha that is set back to 1
        // here.
        HeaderFadeCR?.Stop();
        ZavuzHeader_UIWidget.Alpha = 1;
        HeaderFadeCR = StartMotion(TweenRoutines.Fade(ZavuzHeader_UIWidget, 1, 0, FadeTime, startDelay: HeaderStay));
    }

    void WorldMapInit()
    {
        WorldMap = new UIWorldMap();
        // The scroll view takes its bounds from the map's fixed size, so clouds that drift past
        // the edge don't widen the area that can be scrolled.
        MapPanel_UIScrollView.ContentSource = WorldMapGetScrollBounds;
        MapPlayerMarkerIcon_UISprite.Depth = MarkerDepth;
        for (var i = 0; i < MapDef.ChunkCount; i++)
            WorldMap.Chunks.Add(MakeChunk(i));
        foreach (var def in MapDef.Nodes.Where(def => !def.IsDisabled))
            WorldMap.Nodes.Add(MakePlace(def));
        // Waits until the places have their position, picture and size, because the sort reads the
        // corners of the sprites.
        SortSpritesByMinY(WorldMap.Nodes.Select(place => place.ImageIcon), PlaceDepth);
        for (var i = 0; i < MapDef.ChunkCount; i++)
        {
            // Picked once per chunk, so the clouds of a chunk share a clip. Without clips they
            // keep what the template shows.
            var clip = CloudLayer.Clips.Count == 0 ? null : Game.LoadRes<UIOrvAnimClip>(CloudLayer.Clips.RandElement()!);
            for (var n = 0; n < CloudLayer.CloudCount; n++)
                WorldMap.Clouds.Add(MakeCloud(i, clip));
        }
        // Bounds worked out before the map was built would no longer fit it.
        MapPanel_UIScrollView.ForgetBounds();
    }

    /// <summary>Scrolls the map to the hero's position.</summary>
    void ScrollToHero()
    {
        // Centres the marker as far as the map's ends allow. With three chunks of 200 and 240 in
        // sight, room is 360; a marker at Y 300 gives low 180 and a position of 0.5. A marker at Y
        // 50 gives -70, which is clamped to 0 and becomes 1, the bottom of the map. A hidden
        // marker leads to the bottom too.
        var seen = MapPanel_UIScrollView.Panel.ClipArea.Height;
        var room = MapDef.ChunkSize * MapDef.ChunkCount - seen;
        var low = MapPlayerMarker_T.Object.ActiveSelf ? MapPlayerMarker_T.LocalPosition.Y - seen / 2 : 0;
        MapPanel_UIScrollView.Position = new Vector2(0, 1 - Math.Clamp(low / room, 0, 1));
    }

    SceneObject Make(string template, Vector2 place)
    {
        var made = Scene.Instantiate(UIComponents.GetTemplateOfName(template)!, parent: BottomLeft_T);
        made.Transform.LocalPosition = new Vector3(place, 0);
        return made;
    }

    UIMapChunk MakeChunk(int index)
    {
        var size = MapDef.ChunkSize;
        // Half a chunk is added because the position is the picture's centre: with a size of 200,
        // chunk 1 sits at Y 300 and reaches from 200 to 400.
        var made = Make("CmpWorldMapChunk", new Vector2(size / 2f, (index + 0.5f) * size));
        UI.MakeSVItem(made, MapPanel_UIScrollView);
        var picture = made.Get<UISprite>()!;
        picture.SetSize(size, size);
        picture.Sprite = $"world_map_{index}";
        return new UIMapChunk(made, picture);
    }

    UIMapPlace MakePlace(UIMapNode def)
    {
        var made = Make("CmpWorldMapNode", def.Position);
        made.Find("NotifIcon")?.SetActive(false);
        var icon = made.Find("ImageIcon")!;
        var place = new UIMapPlace(def, made, icon.Get<UISprite>()!);
        // The handler holds the place itself, so a tap reads that place's own definition and
        // position.
        icon.Get<OrvButton>()!.Subscribe(() => WorldMapNodeClicked(place));
        PlayIdle(icon, Game.LoadRes<UIOrvAnimClip>(def.AnimClipPath));
        place.ImageIcon.Color = def.IsLocked ? Colors.DISABLED_COLOR : Colors.WHITE;
        UI.MakeSVItem(icon, MapPanel_UIScrollView);
        return place;
    }

    UIMapCloud MakeCloud(int chunk, UIOrvAnimClip? clip)
    {
        var made = Make("CmpWorldMapCloud", Vector2.Zero);
        var picture = made.Find("Renderer")!;
        PlayIdle(picture, clip);
        return new UIMapCloud
        {
            ChunkIndex = chunk,
            Object = made,
            Image = picture.Get<UISprite>()!,
        };
    }

    static void PlayIdle(SceneObject item, UIOrvAnimClip? clip)
    {
        // Without a clip the template's picture and size are left alone.
        if (clip is null)
            return;
        var animator = item.Get<UIOrvAnimator>()!;
        animator.ClearClips();
        animator.AddClip("Idle", clip);
        animator.PlayAnimationName("Idle");
        // Sized after the clip has started, so that the size fits the clip's picture and not the
        // template's.
        item.Get<UISprite>()!.MakePixelPerfect();
    }

    /// <summary>Sprites that are lower on the screen are drawn in front.</summary>
    static void SortSpritesByMinY(IEnumerable<UISprite> sprites, int depth)
    {
        // The lowest bottom edge comes first and keeps the full depth. From 100, sprites with
        // bottoms at -5, 10 and 30 get 100, 99 and 98.
        foreach (var (i, sprite) in sprites.OrderBy(sprite => sprite.Corners.BottomLeft.Y).Index())
            sprite.Depth = depth - i;
    }

    void WorldMapPopulate()
    {
        RepositionClouds();
        // Shown by default, so a run whose node has no map position (zero) keeps the marker where
        // it last stood. A run without a current node hides it.
        MapPlayerMarker_T.SetActive(true);
        if (Game.focus == GameFocus.AdventureMode)
        {
            if (Map.currentMapNode is not { } node)
                MapPlayerMarker_T.SetActive(false);
            else if (node.uiMapPos != Vector2.Zero)
                MapPlayerMarker_T.LocalPosition = new Vector3(node.uiMapPos, 0);
            return;
        }
        // Disabled places were never added to the list, so a disabled town is not found and the
        // marker is hidden.
        var town = WorldMapGetNode(place => place.Def.Type == UIMapNodeType.VellTown);
        MapPlayerMarker_T.SetActive(town is not null);
        if (town is not null)
            MapPlayerMarker_T.LocalPosition = town.Object.Transform.LocalPosition;
    }

    UIMapPlace? WorldMapGetNode(Predicate<UIMapPlace> match) => WorldMap!.Nodes.Find(match);

    /// <summary>Spreads the clouds over each chunk of the map again.</summary>
    void RepositionClouds()
    {
        var size = MapDef.ChunkSize;
        // The smallest square grid with room for the clouds: 5 clouds give a root of about 2.24,
        // so 3 by 3 points.
        var side = (int)MathF.Ceiling(MathF.Sqrt(CloudLayer.CloudCount));
        foreach (var ofChunk in WorldMap!.Clouds.GroupBy(cloud => cloud.ChunkIndex))
        {
            // Starts 15% into the chunk from the left and from below: with a size of 200, chunk 1
            // starts at (30, 230).
            var start = new Vector2(0.15f * size, (ofChunk.Key + 0.15f) * size);
            var places = MiscUtils.ScatterPoints(start.X, start.Y, size, 0.9f * size, side, side, CloudStray);
            foreach (var (i, cloud) in ofChunk.Index())
            {
                // If there are fewer points than clouds, the remaining clouds share the last
                // point.
                cloud.Object.Transform.LocalPosition = places[Math.Min(i, places.Count - 1)];
                (cloud.Image.Alpha, cloud.wraps) = (1, false);
            }
        }
        // The clouds have moved, so their order from front to back is worked out again.
        SortSpritesByMinY(WorldMap.Clouds.Select(cloud => cloud.Image), CloudDepth);
    }

    void WorldMapTick(float dt)
    {
        // Scaled by the step's length, so the speed doesn't depend on the frame rate.
        var drift = new Vector3(CloudLayer.Direction * CloudLayer.Speed * dt, 0);
        foreach (var cloud in WorldMap!.Clouds)
        {
            cloud.Object.Transform.LocalPosition += drift;
            // The flag keeps a cloud that is still beyond the edge while it fades from starting
            // another routine on the next step.
            if (!cloud.wraps && cloud.Object.Transform.LocalPosition.X > MapDef.ChunkSize)
                StartMotion(OnCloudReachedEdge(cloud));
        }
    }

    IEnumerator OnCloudReachedEdge(UIMapCloud cloud)
    {
        cloud.wraps = true;
        yield return TweenRoutines.Fade(cloud.Image, 1, 0, FadeTime);
        // Moved while it can't be seen. Subtracting the width keeps the drift made during the
        // fade: with a width of 200, a cloud at 212 goes on at 12.
        cloud.Object.Transform.LocalPosition -= new Vector3(MapDef.ChunkSize, 0, 0);
        yield return TweenRoutines.Fade(cloud.Image, 0, 1, FadeTime);
        cloud.wraps = false;
    }

    static void WorldMapNodeClicked(UIMapPlace place)
    {
        // Locked places, drawn in the disabled colour, don't answer a tap.
        if (!place.Def.IsLocked)
            UI.ShowText(Game.TEXT(place.Def.InfoToken), place.Object.Transform.Position, UILabelColorType.White);
    }

    /// <summary>The bounds in the panel's local pixels.</summary>
    Rect WorldMapGetScrollBounds()
    {
        var corner = BottomLeft_T.LocalPosition;
        return new Rect(corner.X, corner.Y, MapDef.ChunkSize, MapDef.ChunkSize * MapDef.ChunkCount);
    }
}
