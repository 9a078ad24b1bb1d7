using System.Runtime.CompilerServices;

namespace Velto.Tests;

/// <summary>The tests start as the programs do.</summary>
static class TestProcess
{
    [ModuleInitializer]
    internal static void Begin()
    {
        DeviceCulture.SetAside();
        // Each test holds a thread of the pool until it ends, and the pool is slow to add one: the services that run beside it would
        // answer seconds late, and connections be taken for dead.
        ThreadPool.SetMinThreads(8 * Environment.ProcessorCount, 8 * Environment.ProcessorCount);
    }
}
