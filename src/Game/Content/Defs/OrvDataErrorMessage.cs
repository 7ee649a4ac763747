namespace Emberway;

public sealed class OrvDataErrorMessage : OrvDataMessage
{
    /// <summary>
    /// A lone string binds here and isn't formatted, so braces in it are harmless.
    /// </summary>
    public OrvDataErrorMessage(string message)
        : base(eOrvDataMessageSeverity.Error, message) { }

    public OrvDataErrorMessage(string format, params object[] texts)
        : base(eOrvDataMessageSeverity.Error, format, texts) { }
}
