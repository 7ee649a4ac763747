namespace Emberway;

/// <summary>For developers' tools, which send requests without a running game: they have a queue and an address of their own.</summary>
public static partial class OrvApiServer
{
    static readonly Queue<BaseServerRequest_V3> queuedToolsRequests = [];
    static string _toolGatewayUrl = "";
    static Action<SpecialCaseServerResponse_V3>? _toolServerErrorCallback;
    static BaseServerRequest_V3? _currentToolsRequestData;
    static WebCall? _currentToolsWebRequest;

    public static void InitializeForTools(string toolUrl, Action<SpecialCaseServerResponse_V3>? toolServerErrorCallback) =>
        (_toolGatewayUrl, _toolServerErrorCallback) = (toolUrl.TrimEnd('/'), toolServerErrorCallback);

    public static void SendRequestFromTools(string endpoint, BaseServerRequest_V3 request, Action<string>? completeCallback, Action<WebCall>? errorCallback)
    {
        InitializeRequest(endpoint, request, completeCallback, errorCallback);
        queuedToolsRequests.Enqueue(request);
        TrySendingToolsRequest();
    }

    static void TrySendingToolsRequest()
    {
        if (_currentToolsRequestData is not null || !queuedToolsRequests.TryDequeue(out _currentToolsRequestData))
            return;
        Sign(_currentToolsRequestData);
        _currentToolsWebRequest = WebCall.Post($"{_toolGatewayUrl}/{_currentToolsRequestData.endpoint}", Json.Write<object>(_currentToolsRequestData));
    }

    /// <summary>The tool calls this again and again until its callbacks have run.</summary>
    public static void UpdateToolsRequests()
    {
        if (_currentToolsWebRequest is not { IsDone: true } call || _currentToolsRequestData is not { } request)
            return;
        (_currentToolsWebRequest, _currentToolsRequestData) = (null, null);
        ProcessResponse(call, request);
        TrySendingToolsRequest();
    }
}
