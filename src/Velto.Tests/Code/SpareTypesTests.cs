using Velto.Workshop;

namespace Velto.Tests;

public class SpareTypesTests
{
    [Fact]
    public void SpareTypesAreMarkedAndNoOthers() => Assert.Empty(SpareTypes.Faults(new Reach()));
}
