namespace Velto.Tests;

public class CollectionTests
{
    [Fact]
    public void MissingListsAreBorne()
    {
        IList<string>? none = null;
        Assert.True(none.IsNullOrEmpty());
        Assert.Null(none.GetSafeValue(0));
        Assert.Equal("x", new List<string>().GetSafeValue(0, "x"));
        Assert.False(none.SafeAddRange(["a"]));
        Assert.Null(none.FindAll(_ => true));
        Assert.True(none.NullableSequenceEqual([]));
        Assert.False(new Dictionary<string, int>().SafeTryGetValue(null, out _));
    }

    [Fact]
    public void InsertingBehindTheLastIsRefused()
    {
        List<string> list = ["a"];
        Assert.False(list.SafeInsert(1, "b"));
        Assert.True(list.SafeInsert(0, "b"));
        Assert.Equal(["b", "a"], list);
    }

    [Fact]
    public void PairsKeepRepeatedElements()
    {
        int[] first = [1, 1, 2],
            second = [2];
        Assert.Equal([1, 1], first.Except(second, (a, b) => a == b));
        Assert.Equal([2], first.Intersect(second, (a, b) => a == b));
        Assert.Equal([1, 2], first.TakeLast(2));
        Assert.Empty(first.TakeLast(-1));
    }

    // The players of a shared battle draw from equal seeds.
    [Fact]
    public void AShuffleIsTheSameForEverybody()
    {
        List<int> list = [.. Enumerable.Range(0, 20)];
        var shuffled = list.Shuffle(new BattleRandom(3));
        Assert.Equal(shuffled, list.Shuffle(new BattleRandom(3)));
        Assert.NotEqual(list, shuffled);
        Assert.Equal(list, shuffled.Order());
        Assert.Equal(list, list.Shuffle((IRandom?)null));
    }

    [Fact]
    public void WidthCountsIdeographsTwice()
    {
        Assert.Equal(3, StringUtils.ASCIICount("漢A"));
        Assert.Equal(["ab", "cd"], StringUtils.SplitByASCIICount("abcd", 1));
        Assert.Equal(["a漢", "b"], StringUtils.SplitByASCIICount("a漢b", 1));
        Assert.Equal("x,y", StringUtils.AppendStringCommaSeparated("x", "", "y"));
        Assert.Equal(",x", StringUtils.AppendStringCommaSeparated("", "x"));
    }
}
