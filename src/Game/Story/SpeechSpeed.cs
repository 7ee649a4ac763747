namespace Emberway;

/// <summary>The speed of speech, in letters a second.</summary>
public enum SpeechSpeed
{
    Slowest = 5,
    Slow = 15,
    Medium = 20,
    Fast = 30,
    Fastest = 50,
}
