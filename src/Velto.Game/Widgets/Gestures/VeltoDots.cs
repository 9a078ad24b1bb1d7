namespace Velto;

/// <summary>The row of dots that tells which page is shown.</summary>
public class VeltoDots : CommonUIBase
{
    const int MAX_DOT = 20;

    [Scene]
    Template<VeltoDot> _dotTemplate;
    readonly List<VeltoDot> _dotList = [];

    public void Setup(int maxDot)
    {
        if (maxDot is 0 or > MAX_DOT)
            Log.Error("DOT SETUP ERROR");
        Reset();
        for (var i = 0; i < maxDot; i++)
            _dotList.Add(_dotTemplate.Create(Object));
    }

    public void Reset()
    {
        foreach (var dot in _dotList)
            dot.Object.Destroy();
        _dotList.Clear();
    }

    /// <summary>Counted from 1.</summary>
    public void SwitchDot(int num)
    {
        if (num <= 0 || num > _dotList.Count)
            return;
        for (var i = 0; i < _dotList.Count; i++)
            _dotList[i].IsOn = i + 1 == num;
    }
}
