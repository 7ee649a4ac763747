using Emberway.Engine;

namespace Emberway.Tests.Content;

public sealed class InputFilterTests : IDisposable
{
    public InputFilterTests() => GameContent.Open();

    public void Dispose() => EngineState.Reset();

    [Theory]
    [InlineData("", 0, 'a', true)]
    [InlineData("", 0, '-', false)]
    [InlineData("Ann", 3, ' ', true)]
    [InlineData("Ann", 0, '_', false)]
    [InlineData("Ann_", 4, '-', false)]
    [InlineData("Ann_", 4, '7', true)]
    [InlineData("Ann_Lee", 3, '.', false)]
    [InlineData("Ann_Lee", 5, '.', true)]
    [InlineData("Ann", 3, '!', false)]
    [InlineData("Ann", 1, '$', false)]
    public void A_separator_needs_letters_on_both_sides(string text, int place, char typed, bool accepted) =>
        Assert.Equal(accepted ? typed : '\0', InputFilter.ValidateInput(text, place, typed));

    [Theory]
    [InlineData("  Ann   Lee ", SubmitResult.Success, "Ann Lee")]
    [InlineData("Ann..", SubmitResult.Success, "Ann.")]
    [InlineData("Élodie 7", SubmitResult.Success, "Élodie 7")]
    [InlineData("   ", SubmitResult.InvalidInput, "")]
    [InlineData("A", SubmitResult.InvalidInput, "A")]
    [InlineData("1234", SubmitResult.InvalidInput, "1234")]
    [InlineData("H.i_T-leR", SubmitResult.ContainsDirty, "H.i_T-leR")]
    [InlineData("Scunthorpe", SubmitResult.ContainsDirty, "Scunthorpe")]
    [InlineData("Cassandra Dickens", SubmitResult.Success, "Cassandra Dickens")]
    public void A_submitted_name_is_trimmed_and_validated(string input, SubmitResult result, string tidied)
    {
        Assert.Equal(result, InputFilter.SubmitInput(input, out var output));
        Assert.Equal(tidied, output);
    }
}
