namespace Emberway;

/// <summary>Requests go out one after another. Each is answered once, on a later step, by a reply or by an error.</summary>
public static partial class ServerManager
{
    /// <summary>None is a server that can't be reached.</summary>
    public static IGateway? gateway = new LocalGateway();

    static readonly Queue<BaseServerRequest> queuedRequests = [];
    static int currentRequestId;
    static bool answering;

    public static void SendRequest(BaseServerRequest request, Action<string>? completeCallback, Action<string>? errorCallback = null)
    {
        (request.completeCallback, request.errorCallback) = (completeCallback, errorCallback);
        queuedRequests.Enqueue(request);
        if (!answering)
            Game.StartCR(AnswerCR());
    }

    static IEnumerator AnswerCR()
    {
        answering = true;
        while (queuedRequests.Count > 0)
        {
            yield return null;
            var request = queuedRequests.Dequeue();
            (request.requestId, request.version) = (++currentRequestId, BuildVersion.VERSION);
            Process(request);
        }
        answering = false;
    }

    /// <summary>A fault on either side costs its own request only.</summary>
    static void Process(BaseServerRequest request)
    {
        try
        {
            var reply = gateway?.Answer(request);
            request.IsProcessed = true;
            if (reply is null)
            {
                request.errorCallback?.Invoke($"{request.function} was not answered");
                return;
            }
            reply.serverTime = CurrentUnixTime;
            request.completeCallback?.Invoke(Json.Write((object)reply));
        }
        catch (Exception fault)
        {
            Log.Error($"{request.function} failed", fault);
            if (!request.IsProcessed)
                request.errorCallback?.Invoke(fault.Message);
        }
    }

    public static bool GetResponseOfType<T>(string response, out T responseObj) where T : BaseServerResponse, new()
    {
        try
        {
            responseObj = Json.Read<T>(response, typeof(T).Name);
            return true;
        }
        catch (ContentException fault)
        {
            Log.Error("The server's answer can't be read", fault);
            responseObj = new T();
            return false;
        }
    }

    public static void ForgetRequests()
    {
        queuedRequests.Clear();
        (currentRequestId, answering, gateway) = (0, false, new LocalGateway());
    }
}
