using System.Globalization;

namespace Emberway;

/// <summary>One remark about content.</summary>
public class OrvDataMessage(eOrvDataMessageSeverity severity, string message)
{
    public eOrvDataMessageSeverity severity = severity;
    public string message = message;

    public OrvDataMessage(eOrvDataMessageSeverity severity, string format, params object[] texts)
        : this(severity, string.Format(CultureInfo.InvariantCulture, format, texts)) { }
}
