/*
 * Holds the music, timings, curves and entries that ScreenCreditRoll and CmpCredit read from
 * Game.Def.creditsData; the entries appear in list order, and the fade curves serve both screen
 * and entries.
 */
namespace Emberway;

/// <summary>The credits roll: who, in which order, to which music.</summary>
public class CreditsData : OrvData
{
    public MusicType music;
    public float waitTimeAtStart;
    public float waitTimeAtEnd;
    public float creditSequenceFadeInTime;
    public float creditSequenceFadeOutTime;
    public Curve? creditsInCurve;
    public Curve? creditsOutCurve;
    public float fadeInTime;
    public float fadeOutTime;
    public float thanksForPlayingFadeIn;
    public float thanksForPlayingWait;
    public float thanksForPlayingFadeOut;
    public List<CreditDef> credits = [];
}
