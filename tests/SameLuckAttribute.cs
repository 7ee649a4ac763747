using System.Reflection;
using System.Runtime.CompilerServices;
using Emberway.Engine;
using Xunit.Sdk;

namespace Emberway.Tests;

/// <summary>Every test gets the same random numbers each time it runs. <c>EMBERWAY_LUCK=7 ./check</c> tries others.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class SameLuckAttribute : BeforeAfterTestAttribute
{
    [ModuleInitializer]
    internal static void Choose()
    {
        Rng.FirstSeed = int.TryParse(Environment.GetEnvironmentVariable("EMBERWAY_LUCK"), out var seed) ? seed : 1;
        Rng.Reset();
    }

    // Reset after the test and not before it, because the next test's constructor also uses random numbers.
    public override void After(MethodInfo methodUnderTest) => Rng.Reset();
}
