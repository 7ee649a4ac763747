/*
 * Ranks check messages; only Error makes OrvDataValidationResults invalid.
 */
namespace Emberway;

public enum eOrvDataMessageSeverity
{
    Info = 0,
    Warning = 1,
    Error = 2,
}
