/*
 * Holds the sound sequence that NightmaresEmbrace plays when its door appears.
 */
namespace Emberway;

public class NightmaresEmbraceData
{
    public SoundSequenceType soundSequence;
}
