using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>
/// A long day at a pond where the fish never run out and the rod never breaks: counts how each kind of fish bites, and which escape.
/// </summary>
public static class Pond
{
    /// <summary>One kind of fish and the results of its bites.</summary>
    public sealed class Tally
    {
        public int Landed;
        public readonly Dictionary<FleeingReason, int> Lost = [];
        public readonly Average Fight = new();

        public int Bites => Landed + Lost.Values.Sum();

        public override string ToString() =>
            $"{Landed, 3} of {Bites, 3} landed in {Fight.Value:0.0} s; lost: {string.Join(", ", Lost.Select(pair => $"{pair.Value} {pair.Key}"))}";
    }

    public static (SortedDictionary<int, Tally> Kinds, List<double> Waits) Play(Session session, int nook, int casts, bool careful, KeyItemTypes rod)
    {
        Visit(session, nook, rod);
        var angler = new Angler(session, careful);
        var kinds = new SortedDictionary<int, Tally>();
        var waits = new List<double>();
        var (castAt, bitAt) = (0.0, 0.0);
        Fish? hooked = null;
        while (angler.Casts < casts)
        {
            FishingManager.anglerData.rodDurability = FishingManager.MaxRodDurability;
            var before = angler.Casts;
            Act(session, angler);
            if (angler.Casts > before)
                castAt = Clock.Time;
            session.Wait(Clock.StepLength);
            var bobber = FishingManager.bobber;
            if (hooked is null && bobber.bite && bobber.currentOccupier is { } fish)
            {
                (hooked, bitAt) = (fish, Clock.Time);
                waits.Add(bitAt - castAt);
            }
            else if (hooked is not null && (hooked.state == FishBehavior.Fleeing || hooked.basedFish.caught))
            {
                var tally = kinds.TryGetValue(hooked.basedFish.defId, out var known) ? known : kinds[hooked.basedFish.defId] = new Tally();
                tally.Fight.Add(Clock.Time - bitAt);
                if (hooked.basedFish.caught)
                    tally.Landed++;
                else
                    tally.Lost[hooked.fledReason] = tally.Lost.GetValueOrDefault(hooked.fledReason) + 1;
                hooked = null;
            }
        }
        return (kinds, waits);
    }

    /// <summary>Fishes without end, with new fish and a repaired rod whenever they are needed.</summary>
    public static void Stay(Session session)
    {
        Visit(session, 0, KeyItemTypes.WoodenRod);
        for (var angler = new Angler(session, false); ; session.Wait(Clock.StepLength))
            Act(session, angler);
    }

    static void Act(Session session, Angler angler)
    {
        if (Eyes.Button("GemCostButton") is { } offer)
            session.Hand.Tap(offer);
        // The button stays dim until the player has touched nothing for a moment.
        else if (UI.activePopup is PopupGemsAdOrLeave)
            session.Hand.Lift();
        else if (UI.activePopupOrSubscreen)
            new Reader(session).Answer();
        else
            angler.Play();
    }

    static void Visit(Session session, int nook, KeyItemTypes rod)
    {
        new Walker(session).GoHome();
        PlayerManager.ModifyGems(1_000_000);
        for (var item = KeyItemTypes.WoodenRod; item <= rod; item++)
            PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)item });
        Game.InitiateGameLaunchSequence(new Road(1).Start, 0);
        session.Expect("The road", () => Eyes.IsOnRoad, 20);
        SideModes.EnterNook(nook);
        session.Expect("The pond", FishingManager.IsIdle, 30);
    }
}
