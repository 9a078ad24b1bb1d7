namespace Velto;

/// <summary>The enhance screen goes to another of its steps.</summary>
public class WeaponEnhanceSubContentChangeEvent
{
    public WeaponEnhanceSubContentType Type { get; set; }
}
