namespace Velto;

/// <summary>Brings the blurred picture.</summary>
public class BlurBgCreateRequestResult
{
    public BlurBgCreateRequestEvent? request;
    public Texture resultTexture = null!;
}
