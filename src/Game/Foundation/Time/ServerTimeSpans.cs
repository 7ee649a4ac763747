namespace Emberway;

public partial class ServerTimeSpans
{
    public List<ServerTimeSpan> timeSpans = [];
}
