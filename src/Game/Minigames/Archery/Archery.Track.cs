namespace Emberway;

public sealed partial class Archery
{
    /// <summary>A track for targets. Row 0 is the lowest.</summary>
    public sealed class Track
    {
        readonly ArcheryTrackDef curTrackDef;
        Living<GenEffect> visual;

        public readonly int index;

        /// <summary>The positions at which targets appear and disappear.</summary>
        public readonly Vector2 leftSpawnPos;
        public readonly Vector2 rightSpawnPos;

        public Track(Archery game, ArcheryTrackDef trackDef, int index)
        {
            (curTrackDef, this.index) = (trackDef, index);
            var range = game.archeryDef;
            var row = index / MathF.Max(1, range.archeryTracks.Count - 1);
            var place = game.Origin + new Vector2(range.trackXOffSet, float.Lerp(range.trackMinY, range.trackMaxY, row));
            var effect = Game.CreateGenEffect(place, GenEffectType.archery_track);
            visual = effect;
            var bounds = effect.SpriteRenderer.Bounds;
            leftSpawnPos = new Vector2(bounds.Min.X, bounds.Min.Y + game.curDataFile.trackSlideY);
            rightSpawnPos = new Vector2(bounds.Max.X, leftSpawnPos.Y);
        }

        public float RowMultiplier => curTrackDef.rowMultiplier;

        public bool CanSpawnRarityType(ArcheryTargetRarity rarity) => curTrackDef.targetTypes.Contains(rarity);

        public void Cleanup() => GenEffect.IfNotNullKill(ref visual);
    }
}
