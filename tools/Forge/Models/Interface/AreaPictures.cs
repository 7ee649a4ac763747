/*
 * Draws nine landscapes, each as eight frames of a loop. Plan pairs a method that builds the still
 * view with a function that adds what moves, and Area turns each pair into sprites. The still view
 * is built once per area and copied for each frame. Within a view the order of calls matters: sky
 * and hills come first, then the ground, then rows of models from far to near in most cases. Air
 * sets a tint for the rows that follow, until another Air replaces it.
 */
using static System.MathF;
using static Emberway.Forge.Landmarks;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A view down the road of each area, shown before and after a run. Each picture is animated.</summary>
public sealed class AreaPictures : Atlas
{
    const int Frames = 8;

    /// <summary>
    /// Ground takes five colours and Road three. Some of these arrays serve several areas, so a
    /// changed colour shows in each of them. Mind the case of the names: wood and ruins are colours
    /// here, whereas Ruins is the class that builds pillars.
    /// </summary>
    static readonly uint[] meadow = [0x8fbe62, 0x6fa656, 0x569150, 0x47804a, 0x3a6b45];
    static readonly uint[] ruins = [0x969e6c, 0x808e60, 0x6a7a56, 0x5a6a4e, 0x4a5846];
    static readonly uint[] wood = [0x3a5a6c, 0x2f4c60, 0x283f58, 0x22344e, 0x1c2944];
    static readonly uint[] dirt = [0x7c5638, 0xa97c4c, 0xc39a62];
    static readonly uint[] paving = [0x565468, 0x83839a, 0xa0a2b0];
    static readonly uint[] dusk = [0x362d50, 0x5f5078, 0x7a688c];

    protected override void Plan()
    {
        Area(1, Lane, (v, t) => v.Motes(t, 6, 3, 0xfff0a0, 0xf6a8c0));
        // The mill turns, so it belongs to the motion and not to Rise. It therefore lands on top
        // of the finished still view, including its nearest rows. One loop turns it by 90 degrees,
        // 11.25 a frame: the last frame stands at -78.75, and the loop closes only if the mill
        // looks the same after a quarter turn.
        Area(2, Rise, (v, t) => v.Stand(92, 41, 1.05f, s => Mill(s, -90 * t)).Motes(t, 4, 2, 0xfff6d8, 0xffe08a));
        Area(3, Heath, (v, t) => v.Wind(t));
        Area(4, TollRoad, (v, t) => v.Motes(t, 7, 3, 0xd8b04c, 0xc87838));
        Area(5, Arcade, (v, t) => v.Motes(t, 8, 2, 0xfff0c8, 0xd8e0d0));
        Area(6, Court, (v, t) => v.Motes(t, 10, 3, 0xb8f070, 0x70c060));
        Area(7, LanternWood, (v, t) => v.Motes(t, 16, 3, 0xffe27a, 0x8ce0d0));
        Area(8, Orchard, (v, t) => v.Ripples(t).Motes(t, 6, 2, 0xc8f4ff, 0x8ce0d0));
        Area(9, LastMile, (v, t) => v.Motes(t, 14, 4, 0xffb040, 0xff6a3c));
    }

    void Area(int id, Func<Vista> still, Func<Vista, float, Vista> motion)
    {
        // Lazy builds the view when a frame first asks for it and then keeps it for the other
        // seven. Its default mode also lets just one thread build it, should frames be drawn in
        // parallel.
        var drawn = new Lazy<Vista>(still);
        for (var i = 0; i < Frames; i++)
        {
            // Declared inside the loop, so each function keeps its own t, from 0 to 0.875. A frame
            // at t = 1 would repeat the first one.
            var t = i / (float)Frames;
            // The motion draws into the view it is given. Without the copy, the motes of one frame
            // would stay in the next.
            Sprite($"area_{id}_{i}", () => motion(drawn.Value.Copy(), t).Picture);
        }
    }

    /// <summary>
    /// The far trees are tinted by Air to look distant, and Air(0, 0) ends the tint before the
    /// nearer rows. The scale grows with the row, from 0.2 at 39 to 0.7 at 66.
    /// </summary>
    static Vista Lane() =>
        new Vista(0x5aa2dc, 0x72b6e4, 0x92cbe8, 0xb6dfe6, 0xdcf0dc)
            .Sun(98, 10, 6, 0xfff8d0, 0xc8e4e4)
            .Cloud(44, 11, 15, 0xffffff, 0xd0e4f0)
            .Cloud(76, 20, 9, 0xffffff, 0xd0e4f0)
            .Hills(30, 6, 1, 0x8cbcb4)
            .Hills(35, 4, 4, 0x6ca880)
            .Ground(meadow)
            .Road(dirt, 8)
            .Flowers(0xffe08a, 0xf6f0e0, 0xf092ac)
            .Air(0x9ccab8, 0.4f)
            .Row(39, 0.2f, (s, i) => Oaks.Tree(s, i, 1, YoungLeaf), 28, 40, 50, 88, 99, 110)
            .Air(0, 0)
            .Row(47, 0.5f, (s, i) => Bushes.Bush(s, i, 1.4f, Leaf, Red), 36, 100)
            .Row(50, 0.7f, (s, _) => Fences.Signpost(s), 48)
            .Row(52, 0.62f, (s, i) => Oaks.Tree(s, i, 1, Leaf), 10, 128)
            .Row(66, 0.7f, (s, i) => Bushes.Bush(s, i, 1.4f, Leaf, Pink), 22, 116);

    /// <summary>
    /// The mill is missing here because Plan adds it to each frame.
    /// </summary>
    static Vista Rise() =>
        new Vista(0x4f92d8, 0x6eacdf, 0x9cc8dc, 0xd2dcc0, 0xf8e4a8)
            .Sun(40, 22, 7, 0xfff4c0, 0xf0e4b0)
            .Cloud(58, 8, 13, 0xfff8ec, 0xd8dce4)
            .Cloud(120, 13, 11, 0xfff8ec, 0xd8dce4)
            .Hills(31, 5, 3, 0xa4b89c)
            .Hills(36, 4, 0.5f, 0xb8b464)
            .Ground([0xe8cc6c, 0xd8b858, 0x9ca84c, 0x6f9a4e, 0x508448])
            .Road(dirt, -9)
            .Flowers(0xe85c4c, 0xf6f0e0, 0x7ca8f0)
            .Row(40, 0.22f, (s, i) => Pines.Tree(s, i, 1), 28, 36, 116)
            .Row(48, 0.5f, (s, _) => Fences.Hay(s), 36, 112)
            .Row(58, 0.62f, (s, i) => Oaks.Tree(s, i, 1, YoungLeaf), 6)
            .Row(64, 0.75f, (s, _) => Fences.Hay(s), 124);

    /// <summary>
    /// The second value given to a row's function is the model's column. It varies the boulders: 42
    /// % 3 gives 0 and 98 % 3 gives 2.
    /// </summary>
    static Vista Heath() =>
        new Vista(0x5c6cb4, 0x7c7cc0, 0xa48cc4, 0xd0a4c0, 0xf4c4b4)
            .Cloud(30, 9, 20, 0xe8d4e8, 0xb8a0cc)
            .Cloud(100, 15, 22, 0xf4dce0, 0xc8a8c8)
            .Hills(29, 8, 2, 0x9480b4)
            .Hills(35, 5, 5, 0x7a68a0)
            .Ground([0xb484b4, 0x9a70a4, 0x7c7880, 0x5e7c5c, 0x4a6a50])
            .Road(dirt, 11)
            .Flowers(0xf0a0d8, 0xd078c8, 0xf8d8f0)
            .Row(41, 0.42f, (s, i) => Rocks.Boulder(s, i, 1.4f, i % 3), 42, 98)
            .Row(45, 0.34f, (s, i) => Pines.Tree(s, i, 1), 114, 22)
            .Row(54, 0.95f, (s, i) => Rocks.Boulder(s, i, 1.5f, 1), 12)
            .Row(58, 0.66f, (s, i) => Pines.Tree(s, i, 1), 129)
            .Row(66, 0.6f, (s, i) => Bushes.Bush(s, i, 1.4f, Purple, Pink), 28, 108);

    /// <summary>
    /// Comparing the column with 68, the middle of the road, tells left from right. The pillar at
    /// 45 gets height 1.55 and true, the one at 92 gets 0.9 and false.
    /// </summary>
    static Vista TollRoad() =>
        new Vista(0x6c88a8, 0x8ca0b0, 0xb0b8b0, 0xd4cca8, 0xf0dca0)
            .Cloud(40, 8, 22, 0xe4e0d4, 0xb0b4b8)
            .Cloud(104, 14, 16, 0xece4d0, 0xbcbcb4)
            .Hills(30, 7, 6, 0x9ca49c)
            .Hills(35, 4, 2, 0x7c8c78)
            .Ground(ruins)
            .Road(paving, 0)
            .Flowers(0xd8b04c, 0xb8c48a, 0xd8e0d0)
            .Row(40, 0.22f, (s, i) => Oaks.Tree(s, i, 1, Ivy), 24, 36, 102, 114)
            .Row(43, 0.85f, (s, _) => TollBar(s), 68)
            .Row(45, 0.55f, (s, i) => Ruins.Pillar(s, i < 68 ? 1.55f : 0.9f, i < 68), 45, 92)
            .Row(56, 0.6f, (s, i) => Oaks.Tree(s, i, 1, Orange), 8, 130)
            .Row(64, 0.9f, Ruins.Rubble, 30, 108);

    static Vista Arcade() =>
        new Vista(0x4878b0, 0x6094bc, 0x88b4c0, 0xb8d0c0, 0xe8e8c4)
            .Sun(68, 24, 7, 0xfffbe0, 0xe0e8cc)
            .Cloud(18, 9, 14, 0xffffff, 0xc4d8e0)
            .Cloud(118, 7, 12, 0xffffff, 0xc4d8e0)
            .Hills(33, 5, 1.5f, 0x98b4ac)
            .Ground(ruins)
            .Road(paving, 0)
            .Flowers(0xd8b04c, 0xb8c48a, 0xd8e0d0)
            .Row(41, 0.62f, (s, i) => Archway(s, i > 68), 36, 100)
            .Row(45, 1.25f, (s, _) => Archway(s, false), 68)
            .Row(58, 0.85f, (s, i) => Ruins.Pillar(s, i < 68 ? 1.55f : 1, i < 68), 11, 124)
            .Row(64, 0.6f, (s, i) => Bushes.Bush(s, i, 1.4f, Ivy, Red), 26, 110);

    /// <summary>
    /// The throne precedes Air and keeps its full colours; the pillars and bushes after it are
    /// tinted. The low sun shares column 68 with the throne and so stands behind it.
    /// </summary>
    static Vista Court() =>
        new Vista(0x38305c, 0x583c6c, 0x8c4c70, 0xc86868, 0xf0a060)
            .Sun(68, 27, 15, 0xffd488, 0xe88c60)
            .Cloud(26, 14, 18, 0xb06078, 0x6c4470)
            .Cloud(112, 9, 16, 0xa05878, 0x603c6c)
            .Hills(34, 5, 3.4f, 0x5c3c60)
            .Ground([0x687050, 0x55644a, 0x445644, 0x36483e, 0x2a3a38])
            .Road(paving, 0)
            .Flowers(0x92bd64, 0x5a9350, 0xb8f070)
            .Row(42, 0.95f, (s, _) => Throne(s), 68)
            .Air(0x68345c, 0.35f)
            .Row(43, 0.45f, (s, _) => Ruins.Pillar(s, 1.55f, true), 44, 92)
            .Row(50, 0.64f, (s, i) => Ruins.Pillar(s, i < 68 ? 1 : 1.55f, i > 68), 27, 109)
            .Row(62, 0.95f, (s, _) => Ruins.Pillar(s, 1.55f, true), 5, 131)
            .Row(67, 0.7f, (s, i) => Bushes.Bush(s, i, 1.4f, Ivy, null), 18, 118);

    /// <summary>
    /// The pines are tinted and the lanterns are not, so Air is switched on and off between them.
    /// Each Glow comes after a row of pines and before its lantern, so that the light falls on the
    /// trees behind. The last lantern stands at row 54 but is drawn after the pines at 55.
    /// </summary>
    static Vista LanternWood() =>
        new Vista(0x121634, 0x182044, 0x203058, 0x2c446c, 0x3c5c7c)
            .Stars()
            .Sun(74, 11, 5, 0xf0ecd8, 0x34467a)
            .Hills(31, 6, 2.2f, 0x24385c)
            .Ground(wood)
            .Road(dusk, 9)
            .Flowers(0xffd45c, 0x8ce0d0, 0xc890e8)
            .Air(0x1c3058, 0.65f)
            .Row(40, 0.3f, (s, i) => Pines.Tree(s, i, 1), 22, 33, 44, 54, 92, 103, 114)
            .Glow(55, 28, 11)
            .Air(0, 0)
            .Row(46, 0.5f, (s, _) => Lantern(s), 49)
            .Air(0x101c40, 0.45f)
            .Row(55, 0.68f, (s, i) => Pines.Tree(s, i, 1), 8, 128)
            .Glow(106, 27, 15)
            .Air(0, 0)
            .Row(54, 0.75f, (s, _) => Lantern(s), 97);

    /// <summary>
    /// The ground is water here: it has no road or flowers, and Plan adds ripples to each frame.
    /// The tint weakens from 0.6 to 0.25 as the trees come nearer.
    /// </summary>
    static Vista Orchard() =>
        new Vista(0x14203c, 0x1a3050, 0x244864, 0x346878, 0x549490)
            .Stars()
            .Sun(68, 15, 8, 0xe4f8e8, 0x3c7084)
            .Hills(33, 5, 4.4f, 0x24485c)
            .Ground([0x5c9ca4, 0x407c94, 0x306084, 0x264a70, 0x1e385c])
            .Air(0x24506c, 0.6f)
            .Row(41, 0.28f, AppleTree, 30, 48, 90, 108)
            .Air(0x1c4060, 0.35f)
            .Row(47, 0.45f, AppleTree, 36, 104)
            .Air(0x102040, 0.25f)
            .Row(60, 0.68f, AppleTree, 7, 131);

    /// <summary>
    /// The castle is tinted less than the pines in front of it, 0.35 against 0.65, which keeps it
    /// apart from their dark shapes.
    /// </summary>
    static Vista LastMile() =>
        new Vista(0x1c1230, 0x341840, 0x5c2048, 0x94304c, 0xd0584c)
            .Stars()
            .Sun(68, 19, 17, 0xf8a070, 0xa83c50)
            .Hills(32, 7, 0.8f, 0x3c1c44)
            .Ground([0x4c3858, 0x3c3050, 0x302a48, 0x262440, 0x1c1c34])
            .Road(dusk, 0)
            .Flowers(0xff8a4c, 0x7a688c, 0xc890e8)
            .Air(0x4c1840, 0.35f)
            .Row(40, 0.44f, (s, _) => Castle(s), 68)
            .Air(0x28142c, 0.65f)
            .Row(43, 0.32f, (s, i) => Pines.Tree(s, i, 1), 22, 34, 102, 114)
            .Row(60, 0.68f, (s, i) => Pines.Tree(s, i, 1), 4, 132);

    /// <summary>
    /// Row passes the tree's column as the seed.
    /// </summary>
    static void AppleTree(Solids s, int seed)
    {
        Oaks.Tree(s, seed, 1, Ivy);
        for (var i = 0; i < 7; i++)
            s.Part().Ball(V(0.55f * Sin(i * 2.4f + seed), 1.35f + 0.3f * Cos(i * 1.7f), 0.95f), 0.11f, Red).Lit(0.15f);
    }
}
