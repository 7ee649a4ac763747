namespace Emberway;

/// <summary>A definition file as a check of the content sees it.</summary>
public sealed record AI_DefFile(DefFileType TabType, object Data, Func<OrvDataValidationResults> ValidateFunc);
