namespace Velto;

/// <summary>The frame in which the panels of the options stand.</summary>
public class OptionContentView : Component
{
    [Spare]
    public void Init() { }
}
