using System.Runtime.CompilerServices;

namespace Velto.Tests;

/// <summary>The tests start as the programs do.</summary>
static class TestProcess
{
    [ModuleInitializer]
    internal static void Begin() => DeviceCulture.SetAside();
}
