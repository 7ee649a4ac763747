/*
 * Checks the engine's collections and list helpers: a dictionary, a list of pairs, a cache of
 * lists, a heap, and random picks. Each test runs a sequence of changes and compares contents,
 * order or error texts. The list cache and the random generator are static, so tests set them up
 * with Init or Seed before they rely on them.
 */
using System.Collections;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class CollectionTests : FoundationTest
{
    [Fact]
    public void A_serializable_dictionary_keeps_its_order_and_survives_saving()
    {
        var table = new SerializableDictionary<string, int>
        {
            { "a", 1 },
            { "b", 2 },
            { "c", 3 },
            { "d", 4 },
        };
        table.Remove("b");
        table.Remove("c");
        table["x"] = 5;
        // The new key takes a slot freed by b or c, so it stands between a and d and not at the
        // end.
        Assert.Equal(["a", "x", "d"], table.Keys);
        Assert.Equal([1, 5, 4], table.Values);
        for (var i = 0; i < 500; i++)
            table[i.ToString()] = i;
        Assert.Equal((503, 499, false), (table.Count, table["499"], table.ContainsKey("b")));
        var read = Json.Read<SerializableDictionary<string, int>>(Json.Write(table), "test");
        Assert.Equal(table, read);
    }

    [Fact]
    public void A_serializable_dictionary_reports_misuse()
    {
        var table = new SerializableDictionary<string, string?> { { "a", "1" } };
        Assert.Equal("Key already exists: a", Assert.Throws<ArgumentException>(() => table.Add("a", "2")).Message);
        Assert.Equal("b", Assert.Throws<KeyNotFoundException>(() => table["b"]).Message);
        Assert.Throws<ArgumentNullException>(() => table.ContainsKey(null!));
        Assert.Throws<ArgumentOutOfRangeException>(() => new SerializableDictionary<string, int>(-1));
        Assert.Throws<ArgumentException>(() => table.CopyTo(new KeyValuePair<string, string?>[1], 1));
        Assert.Equal(("1", "none"), (table["a"], table["b", "none"]));

        // Adding the first pair made version 1, and Clear raises it to 2, which stops the open
        // enumerator. Clearing an empty table leaves the version alone, so the second enumerator
        // simply ends.
        var walk = table.GetEnumerator();
        table.Clear();
        Assert.Equal("Enumerator version 1 != Dictionary version 2", Assert.Throws<InvalidOperationException>(() => walk.MoveNext()).Message);
        walk = table.GetEnumerator();
        table.Clear();
        Assert.False(walk.MoveNext());
        table["n"] = null;
        Assert.True(table.ContainsValue(null));
        // The stored value is null, so the pair (n, x) is not in the table, yet removing it
        // succeeds, as removal goes by the key.
        Assert.DoesNotContain(new KeyValuePair<string, string?>("n", "x"), table);
        Assert.True(table.Remove(new KeyValuePair<string, string?>("n", "x")));
    }

    [Fact]
    public void A_list_of_pairs_keeps_its_order_and_rejects_duplicate_keys()
    {
        var list = new KVPList<string, int> { { "a", 1 }, { "b", 2 } };
        list.Insert("c", 3);
        list["d"] = 4;
        list["a"] = 10;
        // Insert puts c in front, setting the missing key d appends it, and setting a replaces its
        // value in place.
        Assert.Equal([new("c", 3), new("a", 10), new("b", 2), new("d", 4)], list);
        Assert.Equal("There's already a key `a` defined in the dictionary", Assert.Throws<ArgumentException>(() => list.Add("a", 0)).Message);
        Assert.Throws<ArgumentException>(() => list.SetKeyAt(0, "b"));
        list.SetKeyAt(0, "c");
        // With false the duplicate check is skipped, so a stands twice. Look-up and Remove take
        // the first, 10, and after that 5 is found.
        list.Add("a", 5, false);
        Assert.Equal((5, 10), (list.Count, list["a"]));
        Assert.True(list.Remove("a"));
        Assert.Equal(5, list["a"]);
        list.RemoveFirst();
        list.RemoveLast();
        Assert.Equal(["b", "d"], list.Keys);
        Assert.Equal(2, list.ToDictionary()["b"]);
        IDictionary untyped = list;
        Assert.Throws<InvalidCastException>(() => untyped.Add("e", "text"));
        list.Clear();
        Assert.Equal("i", Assert.Throws<IndexOutOfRangeException>(list.RemoveLast).Message);
    }

    [Fact]
    public void Cached_lists_are_empty_when_they_are_reused()
    {
        ListCache<int>.Init(2, 8);
        // Two lists are prepared, so the third is made on demand; giving it back leaves two of
        // three in use.
        var (first, second, third) = (ListCache<int>.GetList(), ListCache<int>.GetList(), ListCache<int>.GetList());
        first.AddRange(Enumerable.Range(0, 10));
        second.AddRange(Enumerable.Range(0, 30));
        ListCache<int>.RestoreList(third);
        Assert.Equal((2, 3, 320), (ListCache<int>.ReservedCount, ListCache<int>.TotalCount, ListCache<int>.GetApproxUsedSize()));
        ListCache<int>.Reset();
        // third was back before Reset took in the others, so it is handed out first. The ten
        // numbers put into first are gone when it is handed out again.
        Assert.Same(third, ListCache<int>.GetList());
        Assert.Same(first, ListCache<int>.GetList());
        Assert.Empty(first);
        Assert.Equal(3, ListCache<int>.TotalCount);
    }

    sealed class Item(int rank) : IHeapItem<Item>
    {
        public int Rank = rank;

        public int HeapIndex { get; set; }

        public int CompareTo(Item? other) => Rank.CompareTo(other!.Rank);
    }

    [Fact]
    public void A_heap_gives_the_greatest_first_whatever_the_order_of_adding()
    {
        Rng.Seed(7);
        var items = Enumerable.Range(0, 100).Select(_ => new Item(Rng.Range(0, 50))).ToList();
        var heap = new Heap<Item>(101);
        items.ForEach(heap.Add);
        var risen = items[60];
        risen.Rank = 99;
        // The heap does not notice a changed Rank by itself, so it must be told before the next
        // item is taken.
        heap.UpdateItem(risen);
        Assert.True(heap.Contains(items[3]));
        // A new item has HeapIndex 0, a place that is taken in this heap, so the index alone
        // cannot decide; the item at that place must be compared too.
        Assert.False(heap.Contains(new Item(0)));
        var taken = new List<Item>();
        while (heap.Count > 0)
            taken.Add(heap.RemoveFirst());
        Assert.Same(risen, taken[0]);
        Assert.Equal(items.Select(item => item.Rank).OrderDescending(), taken.Select(item => item.Rank));
    }

    [Fact]
    public void List_helpers_accept_null_lists_and_indexes_out_of_range()
    {
        List<string>? absent = null;
        string[] letters = ["a", "b", "c"];
        Assert.True(absent.IsNullOrEmpty());
        Assert.Null(absent.RandElement());
        Assert.Equal((0, 0), (absent.RandomIndex(), "a".Split('|').RandomIndex()));
        Assert.Equal(("c", "a", "none"), (letters.ClampedElement(7), letters.ClampedElement(-2), letters.GetValueOrDefaultAt(3, "none")));
        Assert.Equal("1. a\n2. b\n3. c\n", letters.Implode("\n", true));

        var seen = new List<string>();
        // The walk stops after the entry that meets the test, and that entry is still handled.
        letters.RunFuncOnAll(seen.Add, letter => letter == "b");
        Assert.Equal(["a", "b"], seen);

        List<string?>? sized = null;
        Utils.Lists.UpdateList(ref sized, 3);
        Utils.Lists.UpdateList(ref sized, 1);
        // A null list is created with three nulls and then cut to one.
        Assert.Equal([null], sized!);
        Assert.False(new List<int> { 1, 2, 1 }.IsUnique());
        // Texts are grouped by their first letter; a group is reported by its first text and the
        // indexes of its members.
        var (shared, places) = Assert.Single(new[] { "aa", "b", "ab" }.GetDuplicates(text => text[0]));
        Assert.Equal("aa", shared);
        Assert.Equal([0, 2], places);
    }

    [Fact]
    public void Weighted_picks_follow_their_weights_and_a_seed_repeats_a_shuffle()
    {
        Rng.Seed(1);
        var picks = new int[3];
        for (var i = 0; i < 4000; i++)
            picks[Utils.Array.Weights([1, 0, 3])]++;
        Assert.Equal(0, picks[1]);
        // Index 2 has 3 of 4 parts of the weight, so about 3000 of 4000 picks. The fixed seed
        // makes the count repeatable.
        Assert.InRange(picks[2], 2900, 3100);
        Assert.Equal(0, Utils.Array.Weights([0, 0]));
        Assert.DoesNotContain(Enumerable.Range(0, 500), _ => Utils.Random.PassesRandomRoll(0));
        Assert.True(Enumerable.Range(0, 500).All(_ => Utils.Random.PassesRandomRoll(100)));

        var first = Enumerable.Range(0, 20).ToArray();
        var second = first.GetClone();
        first.ShuffleArray(5);
        second.ShuffleArray(5);
        Assert.Equal(first, second);
        Assert.NotEqual(first.Order(), first);
    }
}
