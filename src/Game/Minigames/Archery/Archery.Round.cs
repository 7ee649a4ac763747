namespace Emberway;

public sealed partial class Archery
{
    /// <summary>
    /// A round with a fixed number of targets that appear one after another. It ends when all of them have been hit and have disappeared.
    /// </summary>
    public sealed class Round
    {
        readonly Archery game;
        readonly ArcheryRoundDef currentRoundDef;
        float curSpawnTime;
        int spawnedTargets;

        public readonly int roundIndex;
        public readonly List<Target> targets = [];

        /// <summary>Bonus targets stay for the next rounds, and a round can end without them.</summary>
        public readonly List<Target> bonusTargets;
        public bool dead;

        public Round(Archery game, int roundIndex, List<Target> bonusTargets)
        {
            (this.game, this.roundIndex, this.bonusTargets) = (game, roundIndex, bonusTargets);
            currentRoundDef = game.archeryDef.rounds[roundIndex];
            curSpawnTime = currentRoundDef.spawnRate;
            game.currentRound = this;
            Audio.PlaySound(SoundFXType.MinigameStart);
            Game.StartRunCR(game.EndRoundCR(game.BeginRound));
        }

        public float MoveSpeedMod => currentRoundDef.targetMoveSpeedMod;

        public int GetTargetsLeftOnScreen() => targets.Count(target => !target.offScreen) + bonusTargets.Count(target => !target.offScreen);

        public void Tick(float dt)
        {
            if (!game.info.inRoundTransition && spawnedTargets < currentRoundDef.spawnCount && Game.DecrementTimer(ref curSpawnTime, dt))
            {
                curSpawnTime = currentRoundDef.spawnRate;
                SpawnRandTarget();
            }
            TickAll(targets, dt);
            dead |= targets.Count == 0 && spawnedTargets == currentRoundDef.spawnCount;
            TickAll(bonusTargets, dt);
        }

        static void TickAll(List<Target> list, float dt)
        {
            for (var i = list.Count - 1; i >= 0; i--)
            {
                list[i].Tick(dt);
                if (!list[i].dead)
                    continue;
                list[i].Cleanup();
                list.RemoveAt(i);
            }
        }

        void SpawnRandTarget()
        {
            var rarity = ArcheryTargetRarity.Basic;
            ArcheryTargetDef? def = null;
            if (currentRoundDef is { useIdWeights: true, idWeights: { Count: > 0 } ids })
                def = game.curDataFile.GetTargetDef(ids[Utils.Array.Weights([.. ids.Select(entry => entry.weight)])].id);
            else if (currentRoundDef is { useIdWeights: false, targetWeights: { Count: > 0 } weights })
                rarity = weights[Utils.Array.Weights([.. weights.Select(entry => entry.weight)])].rarity;
            def ??= game.GetRandTargetDefOfRarity(rarity);
            if (def is null || game.GetRandomTrackOfRarity(rarity) is not { } track)
                return;
            NewTarget(def, track, bonusTarget: false);
            spawnedTargets++;
        }

        public void NewTarget(ArcheryTargetDef targetDef, Track track, bool bonusTarget)
        {
            (bonusTarget ? bonusTargets : targets).Add(new Target(game, targetDef, track));
            if (bonusTarget)
                Audio.PlaySound(SoundFXType.MinigameBonus);
        }

        public void Cleanup()
        {
            foreach (var target in targets.Concat(bonusTargets))
                target.Cleanup();
            targets.Clear();
            bonusTargets.Clear();
        }
    }
}
