using System.Collections.Concurrent;

namespace Emberway.Forge;

public static partial class HeroMoves
{
    static readonly ConcurrentDictionary<HeroFrame, bool> InFront = new();

    /// <summary>
    /// Returns true when the weapon passes between the viewer and the hero. The game then draws its layer above the others, otherwise beneath them.
    /// </summary>
    public static bool IsWeaponInFront(HeroFrame frame) => !frame.Unarmed && InFront.GetOrAdd(frame, _ =>
        {
            var hero = new Hero(frame);
            var body = new Solids(frame.Turn);
            HeroBody.Build(body, hero, 0.03f);
            var blade = new Solids(frame.Turn);
            blade.Cone(hero.Rig.RightArm.End + hero.Rig.Grip * 0.1f, hero.Rig.RightArm.End + hero.Rig.Grip * 0.55f, 0.04f, 0.04f, Ramps.Steel);
            var (back, front) = (Measure(body), Measure(blade));
            int over = 0,
                under = 0;
            for (var i = 0; i < back.Length; i++)
            {
                if (!float.IsFinite(back[i]) || !float.IsFinite(front[i]))
                    continue;
                if (front[i] > back[i])
                    over++;
                else
                    under++;
            }
            return over > 3 && over > under;

            static float[] Measure(Solids solids) => Camera.Measure(solids, Hero.Size, Hero.Size, Hero.PivotX, Hero.PivotY);
        });
}
