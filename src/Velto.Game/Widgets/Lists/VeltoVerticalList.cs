namespace Velto;

/// <summary>One column of cells, each as high as its source says.</summary>
public class VeltoVerticalList : VeltoVerticalListBase
{
    /// <summary>False lets the list rest under the finger.</summary>
    public void SetEnabledScrollRect(bool enabled) => Enabled = enabled;
}
