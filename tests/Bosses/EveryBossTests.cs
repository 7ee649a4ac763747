using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Bosses;

/// <summary>Tests every boss in the real game, from the hero's arrival on. For a new boss, only its number has to be added here.</summary>
public sealed class EveryBossTests : BossFightTest
{
    public static TheoryData<int> Bosses => [87, 73, 74, 10, 78, 75, 76, 156, 77, 70, 71, 79, 80, 81, 82, 119];

    static readonly SoundFXType[] lastCries =
    [
        SoundFXType.BossDeath,
        SoundFXType.BossNagaDeath,
        SoundFXType.BossNecroDeath,
        SoundFXType.BossKoroKingDie,
        SoundFXType.BossZaruDragonRoar,
    ];

    static void SetPhase(BossHandler boss, int phase) =>
        boss.monster.GetAttributes().SetBaseValue(Attrib.CurrentHealth, boss.monster.MaxHP * (1 - (phase + 0.5f) / boss.currentBossPhases.Length));

    /// <summary>The positions of everything that moves in the arena.</summary>
    static List<Vector3> Places(BossHandler boss) =>
        [
            boss.monster.Position,
            .. Game.currentGenEffects.Where(effect => !effect.dying).Select(effect => effect.Transform.Position),
            .. EnemyProjectileManager.currentProjectiles.Select(shot => shot.Transform.Position),
        ];

    [Theory]
    [MemberData(nameof(Bosses))]
    public void Every_boss_state_stops_while_paused_and_ends_by_itself(int id)
    {
        var boss = Meet(id);
        foreach (var state in boss.currentBossStates.Where(state => state.name != "DEATH"))
        {
            boss.SetStateToSpecific(state.stateId, forced: true);
            Assert.Equal(state.name, boss.currentState?.name);
            game.Seconds(1.3f);
            using (Game.Pause("test"))
            {
                game.Steps(2);
                var places = Places(boss);
                game.Seconds(1.5f);
                Assert.True(places.SequenceEqual(Places(boss)), $"{state.name} goes on in a pause");
            }
            // The phase may also choose the same state again.
            var left = state.curTimeLeft;
            game.Until(() => boss.currentState != state || state.curTimeLeft > left || (left = state.curTimeLeft) < 0, state.maxTime + 15);
            Assert.True(boss.monster.Transform.LocalScale == Vector3.One, $"{state.name} leaves the boss in another size");
        }
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Damage_numbers_do_not_cover_a_status_effect_name()
    {
        var place = Meet(87).monster.HPBarPosition with { Y = Hero.HeadPos.Y };
        Game.CreateDamageLabel(place, 120, DamageFontType.Normal);
        FXManager.SpawnCrowdLabel(UI.WorldToUI(place).ModY(0.1f), "Poisoned");
        Game.CreateDamageLabel(place, 340, DamageFontType.Normal);
        var word = ScreenHUD.instance!.Object.GetAllInChildren<UILabel>(false).Single(label => label.Text == "Poisoned");
        for (var step = 0; step < 20; step++)
        {
            game.Steps(1);
            var digits = ScreenHUD.instance.Object.GetAllInChildren<UISprite>(false).Where(sprite => sprite.Object.Name == "Digit").ToList();
            Assert.Equal(6, digits.Count);
            Assert.DoesNotContain(digits, digit => Area(digit.Transform, new(digit.Width, digit.Height)).Overlaps(Area(word.Transform, word.PrintedSize)));
        }

        static Rect Area(Transform shown, Vector2 size) => Rect.FromCenter(shown.Position.Vec2(), (size - Vector2.One) / 150);
    }

    [Fact]
    public void One_new_status_effect_is_named_and_the_others_show_their_icons()
    {
        var boss = Meet(87).monster;
        foreach (var type in new[] { StatusEffectType.Bleed, StatusEffectType.Slow })
            Assert.True(boss.AddStatusEffect(new StatusEffect(type, Hero, 1)));
        game.Steps(1);
        var words = ScreenHUD
            .instance!.Object.GetAllInChildren<UILabel>(false)
            .Where(label => label.Object.Name.StartsWith("FXLabel", StringComparison.Ordinal));
        Assert.Equal("Bleeding", Assert.Single(words).Text);
        var icons = Assert.Single(Game.currentEnemyStatusEffectBars).gameObject.GetAllInChildren<UISprite>(false);
        Assert.Equal(2, icons.Count);
        Assert.Equal(DefManager.GetStatusEffect(StatusEffectType.Slow)!.Icon, Assert.Single(icons, icon => icon.Alpha > 0).Sprite);
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void Every_boss_phase_reaches_all_its_states_and_continues_after_a_revive(int id)
    {
        var boss = Meet(id);
        for (var phase = 0; phase < boss.currentBossPhases.Length; phase++)
        {
            var left = boss.currentBossPhases[phase].stateChoices.Where(choice => choice.weight > 0).Select(choice => choice.stateId).ToHashSet();
            game.Until(
                () =>
                {
                    SetPhase(boss, phase);
                    left.Remove(boss.currentState?.stateId ?? -1);
                    return left.Count == 0;
                },
                // Long enough for the state with the lowest chance, whatever the random numbers are.
                3000
            );
            Assert.Equal(phase, boss.currentPhaseIndex);

            Hero.Invincible = false;
            Hero.AddStatusEffect(new StatusEffect(StatusEffectType.Life, Hero, 1));
            Hero.SetCurrentHP(0);
            game.Until(() => Hero.state == PlayerState.Alive && Hero.GetCurrentHP() > 0 && !Hero.inRefillLife, 20);
            Hero.Invincible = true;
            game.Until(() => boss.currentState is not null, 10);
            game.Until(() => boss.monster.TakeDamage(new DamageData { amount = 1 }, null), 40);
        }
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void Every_boss_death_ends_the_run_and_an_abandoned_fight_leaves_nothing_behind(int id)
    {
        var boss = Meet(id);
        game.Until(() => boss.currentState is not null, 10);
        game.Seconds(2);
        Launch(FirstArea());
        Assert.Equal((true, null), (Game.playerCanUseInput, Game.currentBoss));
        Assert.Empty(EnemyProjectileManager.currentProjectiles);

        boss = Meet(id);
        game.Seconds(1);
        var end = new DamageData
        {
            amount = boss.monster.MaxHP * 10,
            ignoresDefense = true,
            source = Hero,
        };
        // Some bosses are out of reach for a while.
        game.Until(() => boss.monster.TakeDamage(end, null) || !boss.monster.IsAlive(), 40);
        var sounds = new SoundLog();
        SoundSource.Device = sounds;
        var cries = lastCries
            .Append(boss.bossDef.lastCry)
            .Append(boss.bossDef.call)
            .Where(cry => cry != SoundFXType.None)
            .SelectMany(cry => Audio.data.soundFx[cry].clipPaths)
            .Select(Path.GetFileName)
            .ToHashSet();
        Listen(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 45);
        Assert.Single(sounds.Begun, cries.Contains);
        Assert.True(Game.playerCanUseInput);
        Assert.Empty(game.Complaints);
    }

    /// <summary>A chain of swings only continues when it hits, so a weapon whose first swing is too short never hurts the boss.</summary>
    [Theory]
    [MemberData(nameof(Bosses))]
    public void Every_kind_of_weapon_hurts_every_boss_by_taps_alone(int id)
    {
        var boss = Meet(id);
        var hits = 0;
        boss.monster.OnTakeDamage += hit => hits += hit.fromPlayerWeapon ? 1 : 0;
        var weapons = DefManager
            ._gearDefs.Values.Where(def => def is { type: GearType.Weapon, attackChainIds.Length: 1 })
            .DistinctBy(def => (def.subtype, def.attackChainIds[0].id))
            .ToList();
        weapons.ForEach(def => PlayerManager.AddGearInstance(new GearInstance { gearDefId = def.id, level = 1 }));
        foreach (var def in DefManager._classDefs.Values)
        {
            PlayerManager.AddClassInstance(new CharacterClassInst { classDefId = def.id });
            PlayerManager.TrySwitchCharacter(def.id);
            foreach (var weapon in weapons)
            {
                PlayerManager.CurrentClassInst!.Equip(EquipSlotType.Weapon, 0, weapon.id);
                Hero.RefreshEquipment();
                hits = 0;
                for (var taps = 0; hits < 3; taps++)
                {
                    Assert.True(taps < 600, $"{def.id} with {weapon.niceName} has hit {hits} times");
                    game.Swing();
                    game.Steps(10);
                    SetPhase(boss, 0);
                }
            }
        }
    }
}
