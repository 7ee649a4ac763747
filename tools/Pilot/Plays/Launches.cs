namespace Emberway.Pilot;

/// <summary>Starts runs and quits each one after a random time.</summary>
public static class Launches
{
    const float LongestStay = 7;

    public static void Play(Session session, int times)
    {
        var walker = new Walker(session);
        for (var i = 0; i < times; i++)
        {
            walker.GoHome();
            Guest.Rest();
            walker.SetOut(new Road(1));
            new Fighter(session, Skill.Taps).Run(LongestStay * session.Luck.NextSingle());
            walker.Leave();
        }
    }
}
