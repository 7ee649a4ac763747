namespace Emberway;

/// <summary>A monster of the run.</summary>
public partial class Monster : Actor;
