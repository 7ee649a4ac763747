using System.Reflection;
using System.Runtime.CompilerServices;
using Emberway.Engine;
using Xunit.Sdk;

namespace Emberway.Tests;

/// <summary>Every test meets the same chances each time it runs. <c>EMBERWAY_LUCK=7 ./check</c> tries others.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class SameLuckAttribute : BeforeAfterTestAttribute
{
    [ModuleInitializer]
    internal static void Choose()
    {
        Rng.FirstSeed = int.TryParse(Environment.GetEnvironmentVariable("EMBERWAY_LUCK"), out var seed) ? seed : 1;
        Rng.Reset();
    }

    // Afterwards and not before, since the next test's constructor rolls too.
    public override void After(MethodInfo methodUnderTest) => Rng.Reset();
}
