using System.Numerics;

namespace Velto.Tests;

public class TurnTests
{
    [Theory]
    [InlineData(0, 0, 90)]
    [InlineData(30, -70, 200)]
    [InlineData(-400, 91, 5000)]
    public void TurnsAreThoseOfTheRuntime(float x, float y, float z)
    {
        var expected = Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));
        Assert.InRange((expected - Turn.Degrees(x, y, z)).Length(), 0, 1e-4f);
    }
}
