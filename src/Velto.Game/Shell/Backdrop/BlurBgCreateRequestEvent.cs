namespace Velto;

/// <summary>Asks for a blurred picture of what is on the screen now.</summary>
public class BlurBgCreateRequestEvent
{
    public required Action<Texture> callback;
    public bool isMainContentsOnly;
}
