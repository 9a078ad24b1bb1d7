namespace Velto.Tests;

/// <summary>For tests that change what the whole process shares: while they run, no others do.</summary>
[CollectionDefinition(nameof(Alone), DisableParallelization = true)]
public class Alone;
