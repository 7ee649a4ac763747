/*
 * Combines the settings of one secret with its progress in the current run. SessionSecretDefs
 * raises the amount, decides on completion and selects the sound, text and icon from these fields.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A hidden goal of a run: interact with a given number of marked objects.</summary>
public sealed class SessionSecret
{
    public SessionSecretType type;
    public int requiredAmount;
    public string addProgressToken = "";
    public string completedToken = "";
    public bool hideProgressValue;
    public SoundFXType progressSFX;
    public SoundFXType completeSFX;
    public UIOrvAnimClip? progressIcon;
    public UIOrvAnimClip? completeIcon;
    public Palette? paletteSprite;
    public int paletteVariation;

    /// <summary>
    /// Progress belongs to a run, so it is kept out of the JSON data.
    /// </summary>
    [JsonIgnore]
    public int currentAmount;

    [JsonIgnore]
    public bool isComplete;

    public void Reset()
    {
        isComplete = false;
        currentAmount = 0;
    }
}
