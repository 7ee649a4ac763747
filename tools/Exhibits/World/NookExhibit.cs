namespace Emberway;

/// <summary>Moments at the fishing spots, in a real run: <c>Look nook fight -shots 6 out.png</c>.</summary>
public sealed class NookExhibit : LiveExhibit
{
    const float Lead = 0.9f;

    /// <summary>The fishing spot of each moment, and the event.</summary>
    static readonly Dictionary<string, (int Nook, Action<NookExhibit> Happen)> moments = new()
    {
        ["millpond"] = (0, _ => { }),
        ["cove"] = (1, _ => { }),
        ["aim"] = (0, exhibit => exhibit.Aim()),
        ["cast"] = (0, exhibit => exhibit.Cast()),
        ["float"] = (0, exhibit => exhibit.WaitForBite(false)),
        ["bite"] = (0, exhibit => exhibit.WaitForBite(true)),
        ["fight"] = (0, exhibit => exhibit.Fight()),
        ["night_fight"] = (1, exhibit => exhibit.Fight()),
        ["return"] = (0, _ => FishingManager.EndFishing(true)),
        ["restock"] = (0, _ => FishingManager.RestockRequest(false)),
    };

    ScriptedGame play = null!;

    public override string Kind => "nook";

    public override IEnumerable<string> Names => moments.Keys;

    public override float Moment => 0.1f;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        StandAlone(more);
        play = new ScriptedGame(loop.Step);
        // The player already owns the rod, so nothing has to be explained.
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.WoodenRod });
        Stock(moments[name].Nook, name.Contains("fight"));
        SideModes.EnterNook(moments[name].Nook);
        StepUntil(FishingManager.IsIdle);
        play.Wait(1);
        moments[name].Happen(this);
    }

    /// <summary>Adds one fish of each type at this spot, or several of the strongest, since a fish that is pulled out doesn't return.</summary>
    static void Stock(int nook, bool strongest)
    {
        var kinds = DefManager.GetFishingNookDefById(nook)!.fishWeights.Select(entry => DefManager.GetFishDefById(entry.fishId)!);
        if (strongest)
            kinds = Enumerable.Repeat(kinds.MaxBy(kind => kind.strength)!, 6);
        FishingManager.anglerData.nookInstances.Add(
            new FishNookInstance
            {
                id = nook,
                lastRestockUnixTimestamp = ServerManager.CurrentUnixTime,
                existingFish =
                [
                    .. kinds
                        .OrderByDescending(kind => kind.strength)
                        .Select(
                            (kind, place) =>
                                new FishInstance
                                {
                                    id = -1 - place,
                                    defId = kind.id,
                                    nookId = nook,
                                    randomRoll = 0.5f,
                                    secondaryRoll = 0.5f,
                                }
                        ),
                ],
            }
        );
    }

    static Vector2 InPicture(Vector2 place) =>
        (Game.mainCamera.WorldToViewport(new Vector3(place, 0)) - new Vector2(0.5f)) * new Vector2(Screen.ArtWidth, Screen.ArtHeight);

    void Aim()
    {
        var (from, to) = (
            InPicture(FishingManager.worldBounds.Center.Vec2() - new Vector2(0, 1.5f)),
            InPicture(Game.player.Position - new Vector2(0.4f, 0.4f))
        );
        play.Press(from);
        for (var i = 1; i <= 10; i++)
            play.Move(Vector2.Lerp(from, to, i / 10f));
    }

    void Cast()
    {
        var fish = FishingManager.Fishies[0].Transform;
        play.Tap(InPicture(FishingManager.worldBounds.ClampedPositionInBounds(fish.Position.Vec2() + fish.Right * Lead)));
    }

    void WaitForBite(bool bites)
    {
        for (var casts = 0; casts < 20; casts++)
        {
            StepUntil(FishingManager.IsIdle);
            Cast();
            StepUntil(() => FishingManager.bobber.inWater);
            play.Wait(bites ? 0 : 1);
            // A strong fish, which doesn't bite by itself.
            if (!bites || play.WaitUntil(() => FishingManager.bobber.bite, 30) && FishingManager.bobber.currentOccupier is { strengthCache: > 1 })
                return;
            FishingManager.bobber.PullIn();
        }
    }

    /// <summary>Reels in until the line is tight.</summary>
    void Fight()
    {
        WaitForBite(true);
        play.Wait(1);
        play.Press(new Vector2(0, -20));
        play.WaitUntil(() => FishingManager.bobber.TensionPercent > 0.6f, 6);
    }
}
