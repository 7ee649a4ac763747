namespace Emberway;

public sealed partial class Monster
{
    /// <summary>The reaper marks weaker monsters and kills them to heal itself.</summary>
    sealed class Reaping : IDisposable
    {
        const float Time = 3;

        readonly Monster reaper;
        readonly List<Living<Monster>> victims;
        readonly List<Living<Monster>> marked = [];
        readonly List<Living<GenEffect>> flames = [];
        Living<GenEffect> vortex;
        bool atLocation;
        bool startVortex;
        bool consumeTimerOn;
        bool canConsume = true;
        float left = Time;

        public Reaping(Monster reaper, List<Monster> victims)
        {
            this.reaper = reaper;
            this.victims = victims.ConvertAll(victim => new Living<Monster>(victim));
            reaper.TryPlayAnimation(MonsterAnimations.WALK);
        }

        public bool Step(float dt)
        {
            if (!reaper.IsAlive() || victims.Count == 0)
                return false;
            reaper.optimalAttackPosition = reaper.InFrontOfHero(reaper.monsterDef.specialData.mainPosition.Y);
            reaper.AddMoveToForce(new Vector3(reaper.optimalAttackPosition, 0), Player.maxPlayerSpeed * dt, 0);
            victims.RemoveAll(victim => victim.Value?.IsAlive() != true);
            if (victims.Count == 0)
                return true;
            if (!atLocation && reaper.InOptimalAttackRange())
            {
                atLocation = true;
                reaper.PlaySpecial(() => startVortex = true);
            }
            if (startVortex)
                OpenVortex();
            if (consumeTimerOn)
                left -= dt;
            if (canConsume && left <= 0)
                Consume();
            return true;
        }

        void OpenVortex()
        {
            startVortex = false;
            var opening = Game.CreateGenEffect(reaper.Position.Vec2(), GenEffectType.ReaperVortex, followTransform: reaper.originTransform);
            vortex = opening;
            opening.OnStartIdle = () =>
            {
                opening.OnStartIdle = null;
                consumeTimerOn = true;
            };
            marked.AddRange(victims);
            foreach (var victim in victims)
                flames.Add(Mark(victim.Value!));
        }

        /// <summary>Stops the marked monster and puts a flame on it.</summary>
        Living<GenEffect> Mark(Monster victim)
        {
            victim.BreakOffSequence();
            victim.inSummonCycle = false;
            victim.currentAIType = MonsterAIType.None;
            victim.StopPathing();
            victim.PlayLoop(MonsterAnimations.IDLE);
            return victim.Carry(GenEffectType.PhantomFlame, reaper.monsterDef.specialData.offset1);
        }

        void Consume()
        {
            canConsume = false;
            var health = 0f;
            foreach (var victim in victims)
            {
                health += victim.Value!.CurHP;
                victim.Value.InstaKill();
            }
            PutOut();
            reaper.HealHP(health, true);
        }

        void PutOut()
        {
            GenEffect.IfNotNullKill(flames);
            GenEffect.IfNotNullKill(ref vortex);
        }

        /// <summary>Monsters that survive get their normal AI back.</summary>
        public void Dispose()
        {
            PutOut();
            foreach (var victim in marked)
            {
                if (victim.Value is { } spared && spared.IsAlive())
                    spared.currentAIType = spared.monsterDef.aiType;
            }
            reaper.inSpecial = false;
            reaper.DoneDoingAction();
        }
    }

    /// <summary>The point in the middle of the road, at that distance in front of the hero.</summary>
    Vector2 InFrontOfHero(float distance)
    {
        var y = (targetPlayer.OrNone()?.Transform.Position.Y ?? Position.Y) + distance;
        return new Vector2(LaneX(LanePosition.CenterLane, y), y);
    }

    /// <summary>Creates an effect that moves along with the monster.</summary>
    Living<GenEffect> Carry(GenEffectType type, Vector2 offset)
    {
        var place = stance.Position + new Vector3(offset, 0);
        var effect = Game.CreateGenEffect(place.Vec2(), type);
        effect.SetParentAndOffset(stance, place);
        return effect;
    }
}
