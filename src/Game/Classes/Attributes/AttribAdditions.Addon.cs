namespace Emberway;

public static partial class AttribAdditions
{
    /// <summary>How one attribute is written.</summary>
    public sealed class Addon
    {
        public Color color;
        public Type attribType;

        /// <summary>The number's format, standard numeric.</summary>
        public string modifier = "";

        public Addon(Type type) : this(GREEN, type) { }

        public Addon(Color color, Type type = Type.FlatNoD)
        {
            (this.color, attribType) = (color, type);
            SetModifer();
        }

        public Addon(Color color, Type type, string modifier) => (this.color, attribType, this.modifier) = (color, type, modifier);

        void SetModifer() => modifier = attribType switch
        {
            Type.FlatTwoD or Type.SecondsTwoD => "0.00",
            Type.FlatNoD or Type.SecondsNoD => "0",
            Type.Percent100OneD or Type.Percent1OneD => "P1",
            Type.Percent100NoD or Type.Percent1NoD => "P0",
            Type.Percent1TwoD => "P2",
            _ => "0.0",
        };
    }
}
