namespace Emberway;

/// <summary>A definition file as the content tools see it.</summary>
/// <param name="SaveFunc">Writes new data in place of the file.</param>
public sealed record AI_DefFile(Type Type, DefFileType TabType, object Data, Func<OrvDataValidationResults> ValidateFunc, Action<object> SaveFunc);
