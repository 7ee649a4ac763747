namespace Emberway.Tests.Content.Rules;

/// <summary>Every news item has a text in each language; otherwise it would be empty there.</summary>
public sealed class NewsSpeakAllLanguages : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        DefManager
            .newsDataFile.newsTemplates.Where(news => !news.ValidLanguages())
            .Select(news => $"News {news.id} lack a language, or have one twice")
            .Concat(
                LiveCalendar
                    .At(new DateTime(2026, 1, 2))
                    .newsPosts.Where(post => post.titleToken == "" && post.text.DistinctBy(text => text.language).Count() != (int)LocalizedLanguage.Count)
                    .Select(post => $"The server's news {post.id} lack a language")
            );
}
