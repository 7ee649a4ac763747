using System.Globalization;
using Emberway;
using Emberway.Engine;
using Emberway.Pilot;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
var skill = Skill.Named(args.ElementAtOrDefault(0) ?? "decent");
var area = int.Parse(args.ElementAtOrDefault(1) ?? "1");
var level = int.Parse(args.ElementAtOrDefault(2) ?? "1");
var times = int.Parse(args.ElementAtOrDefault(3) ?? "3");
for (var i = 0; i < times; i++)
{
    var folder = Directory.CreateTempSubdirectory("emberway-pilot-").FullName;
    using (var session = new Session(folder))
    {
        Rng.Seed(i + 1);
        session.Until(() => Game.loadComplete && UI.IsInScreenGame() && !UI.TransitionInProgress(), 30);
        PlatformManager.saveData!.finishedTutorial = true;
        Guest.Dress(level);
        var watch = System.Diagnostics.Stopwatch.StartNew();
        var run = Guest.Play(session, skill, area, 0);
        Console.WriteLine($"{skill.Name} area {area} level {run.Level}->{run.LevelAfter}: {run.End} by {run.KilledBy?.id} after {run.Seconds:0} s, {run.Distance} m, kills {run.Kills}, blows plain {run.PlainBlows} elite {run.EliteBlows} ({run.EliteBlows.Count}), crowd {run.UsualCrowd:0.0} most {run.MostAtOnce} empty {run.Empty:0%}, lost {run.Lost:0.0} least {run.LeastHealth:0%} potions {run.Potions} gold {run.Gold}; {run.Seconds / watch.Elapsed.TotalSeconds:0}x");
        if (run.End == RunEnd.Stuck)
        {
            var p = Game.player;
            Console.WriteLine($"  state {Game.state} anim {p.CurrentAnimation} pos {p.Transform.Position} v {p.finalVelocity} walk {p.walkVelocity} sec {p.onSection?.currentNode?.id} d {p.distanceOnSection}/{p.onSection?.totalDistance} alive {p.IsAlive()} popup {UI.activePopup?.subType} sub {UI.activePopupOrSubscreen} input {Game.playerCanUseInput} boss {Game.currentBoss} charging {p.specialAttack.active}/{p.specialAttack.inAction} paused {string.Join(',', Game.PausedBy)} brk {Game.BreakableSpeedModifier(p.Transform.Position.Vec2())} next {Map.nextSection} name {p.onSection?.Object.Name} {p.onSection?.currentNode?.GetType().GetFields().Select(f => f.Name + "=" + f.GetValue(p.onSection.currentNode)).Take(12).Aggregate("", (a, b) => a + " " + b)} force {typeof(Player).GetField("_sceneStoppingForce", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance)!.GetValue(p)} obst {Game.ObstacleSpeedModifier(p.Transform.Position.Vec2())} tile {Tile(p)} max {Player.maxPlayerSpeed} acc {p.currentAcceleration} inp {p.isSleepingOrStunned} special {p.OnSpecialNode} outpost {p.InOutpost} tt {p.state} monsters {string.Join(',', ActorFactory.activeMonsterList.Select(m => $"{m.monsterDef.id}@{m.Position}/{m.CurHP}/{m.currentNormalSlow}/{m.currentEngagementSlow}"))}");
        }
        foreach (var line in session.Complaints)
            Console.WriteLine("  " + line);
    }
    Directory.Delete(folder, true);
}

static string Tile(Player p)
{
    p.onSection!.GetTilesFromWorldPos(p.Transform.Position, out var ground, out _, out _, out _);
    return $"{ground} {MapSection.GetSpeedModifierFromTile(ground)} effects {string.Join(",", Enum.GetValues<StatusEffectType>().Where(t => p.HasStatusEffect(t)))}";
}
