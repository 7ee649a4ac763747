using System.Diagnostics.CodeAnalysis;
using System.Net.Http.Headers;
using System.Text;

namespace Emberway;

/// <summary>A request to a server, and its result. The caller checks once a step whether it has finished.</summary>
public sealed class WebCall
{
    const int LongestAnswer = 8 * 1024 * 1024;
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    // Redirects aren't followed, so that a server can't send players to another address.
    static readonly Lazy<HttpClient> client = new(() =>
        new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = Patience, MaxResponseContentBufferSize = LongestAnswer }
    );

    readonly Task<string> answer;

    WebCall(Task<string> answer) => this.answer = answer;

    public bool IsDone => answer.IsCompleted;

    /// <summary>Empty when the request has succeeded.</summary>
    public string Error => answer.IsCanceled ? "there was no answer in time" : answer.Exception?.GetBaseException().Message ?? "";

    public string Text => answer.IsCompletedSuccessfully ? answer.Result : "";

    public static WebCall Post(string address, string json) => IsSafe(address, out var uri) ? new(Send(uri, json)) : Failed($"{address} is no safe address");

    public static Task<byte[]> Download(string address) =>
        IsSafe(address, out var uri) ? client.Value.GetByteArrayAsync(uri) : Task.FromException<byte[]>(new IOException($"{address} is no safe address"));

    /// <summary>Only encrypted connections are used, and those to this computer.</summary>
    static bool IsSafe(string address, [NotNullWhen(true)] out Uri? uri) =>
        Uri.TryCreate(address, UriKind.Absolute, out uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);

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
