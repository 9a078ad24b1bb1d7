namespace Velto.OutGame.Exchange.Views;

/// <summary>How often something can still be had within one limit.</summary>
public class ExchangeLeftCountView : Component
{
    [Scene]
    Label _label,
        _count;

    public int Count
    {
        set => _count.Text = $"{value}";
    }

    public ExchangeLeftCountView Init(string label, int count)
    {
        _label.Text = label;
        Count = count;
        return this;
    }

    public void UpdateCount(int count) => Count = count;
}
