namespace Velto.Tests;

public class CircularBufferTests
{
    [Fact]
    public void BehavesLikeAListWhateverIsDoneToIt()
    {
        var random = new BattleRandom(7);
        var buffer = new CircularBuffer<int>(4);
        var list = new List<int>();
        for (var i = 0; i < 2000; i++)
        {
            var at = list.Count == 0 ? 0 : random.Next(0, list.Count);
            switch (random.Next(0, 7))
            {
                case 0 or 1:
                    buffer.InsertFirst(i);
                    list.Insert(0, i);
                    break;
                case 2 or 3:
                    buffer.InsertLast(i);
                    list.Add(i);
                    break;
                case 4:
                    buffer.Insert(at, i);
                    list.Insert(at, i);
                    break;
                case 5 when list.Count > 0:
                    buffer.Erase(at);
                    list.RemoveAt(at);
                    break;
                case 6 when list.Count > 0:
                    buffer.EraseFirst();
                    list.RemoveAt(0);
                    break;
            }
            Assert.Equal(list, buffer);
            Assert.Equal(list.Count, buffer.Count);
        }
        buffer.Clear();
        Assert.Empty(buffer);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 4)]
    [InlineData(256, 256)]
    [InlineData(257, 512)]
    public void RoundsUpToAPowerOfTwo(uint n, int expected) => Assert.Equal(expected, CircularBuffer<int>.Pow2(n));
}
