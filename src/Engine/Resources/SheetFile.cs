namespace Emberway.Engine;

/// <summary>What stands beside a sheet's picture: which part of it is which sprite. Pixels count from the top left.</summary>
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
