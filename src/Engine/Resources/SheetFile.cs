namespace Emberway.Engine;

/// <summary>The file beside a sheet's image that lists the area of each sprite. Pixels are counted from the top left.</summary>
public sealed class SheetFile
{
    public bool indexed;
    public string palette = "";
    public int[] frame = [];
    public int[] pivot = [];
    public List<Entry> sprites = [];

    public sealed class Entry
    {
        public string n = "";
        public int[] r = [];
        public int[] t = [0, 0];
        public int[] s = [];
        public int[] p = [];
        public int[] b = [0, 0, 0, 0];
    }
}
