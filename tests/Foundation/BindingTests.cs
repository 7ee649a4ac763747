/*
 * Checks how parts of a scene tree are bound to fields by name, and how a singleton follows the
 * life of its object. DicAll collects the tree into a dictionary whose keys join a cleaned object
 * name, an underscore and a type. SetField looks up one key, and BindAll fills an owner's fields
 * and returns the names that found no part.
 */
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class BindingTests : FoundationTest
{
    /// <summary>
    /// The name loses everything from the first "(" to the last ")" and then its spaces, so "A (x)
    /// B (y)" becomes "A"; a tab stays.
    /// </summary>
    [Theory]
    [InlineData("Title", "Title")]
    [InlineData("Title (1)", "Title")]
    [InlineData("Title(Clone)", "Title")]
    [InlineData("Next Button", "NextButton")]
    [InlineData("Lbl (2) Extra", "LblExtra")]
    [InlineData("A (x) B (y)", "A")]
    [InlineData("(x)", "")]
    [InlineData("Tab\there", "Tab\there")]
    public void Object_names_become_binding_keys(string name, string key)
    {
        InstaFinderUtils.DicAll(new SceneObject(name), out var parts);
        Assert.Equal([key + "_T"], parts.Keys);
    }

    [Fact]
    public void Fields_are_bound_to_parts_by_name_and_type_even_if_inactive()
    {
        var root = Scene.Instantiate(
            MakeTemplate(
                """
                <Object name="Panel">
                  <Object name="Icon" active="false"><SpriteRenderer /></Object>
                  <Object name="Row"><Object name="Icon (1)"><SpriteRenderer /></Object></Object>
                </Object>
                """
            )
        );
        InstaFinderUtils.DicAll(root, out var parts);
        var last = root.Find("Row/Icon (1)")!;
        // Both icons give the same key, and the later one in the tree wins. The key holds the
        // exact type, so the part can be fetched as a Renderer but not under Icon_Renderer.
        Assert.Same(last.Get<SpriteRenderer>(), InstaFinderUtils.SetField<Renderer>("Panel", "Icon_SpriteRenderer", parts));
        Assert.Null(InstaFinderUtils.SetField<Camera>("Panel", "Icon_SpriteRenderer", parts));
        Assert.Null(InstaFinderUtils.SetField<Renderer>("Panel", "Icon_Renderer", parts));

        var owner = new Owner();
        Assert.Equal(["Missing_T"], InstaFinderUtils.BindAll(owner, root));
        Assert.Same(root.Transform, owner.Panel_T);
        Assert.Same(last.Get<SpriteRenderer>(), owner.Icon);
    }

    class OwnerBase
    {
        public Transform Panel_T = null!;
    }

    sealed class Owner : OwnerBase
    {
        public Transform? Missing_T = null;
        /// <summary>
        /// Bound although it is private and readonly, just as Panel_T is although it is inherited.
        /// </summary>
        readonly SpriteRenderer Icon_SpriteRenderer = null!;
        public Camera? notAPart = new();

        public SpriteRenderer Icon => Icon_SpriteRenderer;
    }

    [Fact]
    public void A_singleton_is_created_if_missing_and_forgotten_with_its_object()
    {
        var standing = new SceneObject("Standing").Add<Only>();
        Only.CreateInstance();
        Assert.Same(standing, Only.instance);
        standing.Object.DestroyNow();
        Assert.False(Only.InstanceExists);
        Only.CreateInstance();
        Assert.Equal("Only", Only.instance.Name);
    }

    sealed class Only : Singleton<Only>;
}
