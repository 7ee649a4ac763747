using System.Net.Http.Headers;
using System.Text;

namespace Emberway;

/// <summary>A question on its way to a server, and what has become of it. The caller checks once a step whether it is over.</summary>
public sealed class WebCall
{
    const int LongestAnswer = 8 * 1024 * 1024;
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    // A server that moves may not lead its players anywhere else.
    static readonly Lazy<HttpClient> client = new(() =>
        new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = Patience, MaxResponseContentBufferSize = LongestAnswer }
    );

    readonly Task<string> answer;

    WebCall(Task<string> answer) => this.answer = answer;

    public bool IsDone => answer.IsCompleted;

    /// <summary>Empty when all went well.</summary>
    public string Error => answer.IsCanceled ? "there was no answer in time" : answer.Exception?.GetBaseException().Message ?? "";

    public string Text => answer.IsCompletedSuccessfully ? answer.Result : "";

    /// <summary>Only over a connection that nobody else can read, or to this very machine.</summary>
    public static WebCall Post(string address, string json)
    {
        var isSafe =
            Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);
        return isSafe ? new(Send(uri!, json)) : Failed($"{address} is no safe address");
    }

    public static WebCall Failed(string error) => new(Task.FromException<string>(new IOException(error)));

    public static WebCall Answered(string text) => new(Task.FromResult(text));

    static async Task<string> Send(Uri address, string json)
    {
        using var body = new ByteArrayContent(Encoding.UTF8.GetBytes(json));
        body.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        using var reply = await client.Value.PostAsync(address, body).ConfigureAwait(false);
        reply.EnsureSuccessStatusCode();
        return await reply.Content.ReadAsStringAsync().ConfigureAwait(false);
    }
}
