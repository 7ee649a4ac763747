namespace Emberway;

/// <summary>The links below a news post. Links whose page can't be opened are left out.</summary>
public sealed class OrvLinks
{
    readonly List<CmpLink> links = [];

    public bool Any => links.Count > 0;

    public void Init(UIGrid grid, IEnumerable<LocalizedLink> wanted)
    {
        Clear();
        foreach (var link in wanted)
        {
            var isMeant = !link.usePlatform || link.platform == PlatformManager.GetPlatformType();
            if (isMeant && Uri.TryCreate(link.URL, UriKind.Absolute, out var page) && page.Scheme == Uri.UriSchemeHttps)
                links.Add(CmpLink.Spawn(grid.Transform, link));
        }
        grid.Reposition();
    }

    public void Clear() => UIComponents.CleanupOrvCmpList(links);
}
