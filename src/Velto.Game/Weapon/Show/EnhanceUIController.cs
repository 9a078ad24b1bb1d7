namespace Velto;

/// <summary>The flat layer over the show, which tells nothing yet.</summary>
public class EnhanceUIController : Component
{
    [Spare]
    public void Setup(EnhanceContext context) { }
}
