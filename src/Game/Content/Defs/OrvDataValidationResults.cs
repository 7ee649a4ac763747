/*
 * Counts a file's messages by severity and builds the title and report from them. The constructor
 * does all of this once, so messages added to the list later change neither the counts nor the
 * texts.
 */
using System.Text;

namespace Emberway;

/// <summary>The results of a file's check, with a summary.</summary>
public sealed class OrvDataValidationResults
{
    public List<OrvDataMessage> _messages;
    public bool valid = true;
    public int infos;
    public int warnings;
    public int errors;
    public string message = "";
    public string title = "";

    public OrvDataValidationResults(List<OrvDataMessage> messages)
    {
        // Must be set before the calls to Section, which read it.
        _messages = messages;
        var errorSection = Section(eOrvDataMessageSeverity.Error, "--Errors--", out errors);
        var warningSection = Section(eOrvDataMessageSeverity.Warning, "--Warnings--", out warnings);
        var infoSection = Section(eOrvDataMessageSeverity.Info, "--Info--", out infos);
        // Warnings don't make a file invalid: two warnings and no error give valid = true with the
        // title "Verification Issues".
        valid = errors == 0;

        (title, var outcome) =
            errors > 0 ? ("Verification Errors", "Failed")
            : warnings > 0 ? ("Verification Issues", "Completed with Minor Issues")
            : ("Verification Complete", "Completed Successfully");
        // Without messages the report stays empty, but the title is still set.
        if (errors + warnings + infos > 0)
            message =
                $"Verification {outcome}: Errors[{errors}], Warnings[{warnings}], Info[{infos}]{Environment.NewLine}{errorSection}{warningSection}{infoSection}";
    }

    /// <summary>
    /// An empty group returns no text, so its heading is left out as well.
    /// </summary>
    string Section(eOrvDataMessageSeverity severity, string heading, out int count)
    {
        var lines = _messages.Where(line => line.severity == severity).ToList();
        count = lines.Count;
        if (count == 0)
            return "";
        var text = new StringBuilder().AppendLine(heading);
        foreach (var line in lines)
            text.AppendLine(line.message);
        return text.AppendLine().ToString();
    }
}
