namespace Velto;

/// <summary>A tab before it is made.</summary>
public class VeltoTabData(string name, Action? onClick)
{
    public string name = name;
    public Action? OnClick = onClick;
}
