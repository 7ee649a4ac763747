/*
 * Pairs a text with its severity; formatted texts use the invariant culture, so numbers look the
 * same under every system language.
 */
using System.Globalization;

namespace Emberway;

/// <summary>One message of the content check.</summary>
public class OrvDataMessage(eOrvDataMessageSeverity severity, string message)
{
    public eOrvDataMessageSeverity severity = severity;
    public string message = message;

    public OrvDataMessage(eOrvDataMessageSeverity severity, string format, params object[] texts)
        : this(severity, string.Format(CultureInfo.InvariantCulture, format, texts)) { }
}
