using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Emberway.Tests.Server;

/// <summary>A real server on this machine that sends the test's replies and records the requests.</summary>
sealed class LoopbackServer : IDisposable
{
    readonly HttpListener listener = new();
    readonly Queue<(int Status, byte[] Data)> replies = [];

    public LoopbackServer()
    {
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Url = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}";
        }
        listener.Prefixes.Add(Url + "/");
        listener.Start();
        _ = Task.Run(Serve);
    }

    public string Url { get; }

    /// <summary>Path, content type and body of each request.</summary>
    public List<(string Path, string? Type, string Body)> Asked { get; } = [];

    public void Reply(string text, int status = 200) => Reply(Encoding.UTF8.GetBytes(text), status);

    public void Reply(byte[] data, int status = 200)
    {
        lock (replies)
            replies.Enqueue((status, data));
    }

    async Task Serve()
    {
        while (listener.IsListening)
        {
            HttpListenerContext call;
            try
            {
                call = await listener.GetContextAsync();
            }
            catch (Exception end) when (end is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            using var reader = new StreamReader(call.Request.InputStream, Encoding.UTF8);
            var body = await reader.ReadToEndAsync();
            (int Status, byte[] Data) reply;
            lock (replies)
            {
                Asked.Add((call.Request.Url!.AbsolutePath, call.Request.ContentType, body));
                reply = replies.Count > 0 ? replies.Dequeue() : (200, """{"success":true}"""u8.ToArray());
            }
            call.Response.StatusCode = reply.Status;
            call.Response.OutputStream.Write(reply.Data);
            call.Response.Close();
        }
    }

    public void Dispose() => listener.Close();
}
