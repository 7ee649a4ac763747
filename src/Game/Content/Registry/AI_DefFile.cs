namespace Emberway;

/// <summary>A definition file as the content check sees it.</summary>
public sealed record AI_DefFile(DefFileType TabType, object Data, Func<OrvDataValidationResults> ValidateFunc);
