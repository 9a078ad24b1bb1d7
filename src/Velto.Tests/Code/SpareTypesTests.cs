using Velto.Workshop;

namespace Velto.Tests;

public class SpareTypesTests
{
    [Fact]
    public void SpareTypesAreMarkedAndNoOthers() => Assert.Empty(SpareTypes.Faults(new Reach()));

    [Fact]
    public void SoAreMethodsThatDoNothing() => Assert.Empty(SpareTypes.HollowFaults(new Conventions()));
}
