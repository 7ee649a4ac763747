using System.Text.Json;
using Emberway.Engine;

namespace Emberway.Tests.Server;

/// <summary>The exact format of requests to the server.</summary>
public sealed class RequestFormatTests
{
    static string[] Keys(BaseServerRequest request)
    {
        using var json = JsonDocument.Parse(Json.Write<object>(request));
        return [.. json.RootElement.EnumerateObject().Select(field => field.Name)];
    }

    [Fact]
    public void Each_request_carries_its_envelope_and_nothing_of_its_callbacks()
    {
        var kinds = typeof(BaseServerRequest).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BaseServerRequest)) && !type.IsAbstract).ToList();
        Assert.True(kinds.Count > 60);
        foreach (var kind in kinds)
        {
            var keys = Keys((BaseServerRequest)Activator.CreateInstance(kind)!);
            string[] envelope = ["requestId", "function", "version"];
            if (kind.IsSubclassOf(typeof(AuthenticatedServerRequest)))
                envelope = [.. envelope, "playerId", "authToken"];
            Assert.True(envelope.All(keys.Contains), $"{kind.Name} lacks {string.Join(", ", envelope.Except(keys))}");
            Assert.DoesNotContain(keys, key => key is "inRequest" or "sendingRequest" or "onSuccess" or "completeCallback" or "errorCallback");
        }
        Assert.Equal("forGems", Keys(new RepairRodRequest())[^1]);
        Assert.Equal(Keys(new FishyRequest()), Keys(new RepairRodRequest())[..^1]);
    }
}
