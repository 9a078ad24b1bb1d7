namespace Velto;

/// <summary>What the happy box tells its screen.</summary>
public class HappyBoxDelegate
{
    public Action<bool>? OnLoadComplate;
    public Action? OnShowResult;
    public Action? OnClose;
}
