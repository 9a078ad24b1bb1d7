namespace Velto;

/// <summary>The deck screen as its pages and their hub see it.</summary>
public interface IDeckDelegate : IDeckEditDelegate, IDeckTopDelegate
{
    void SetupContentData(DeckType nextDeckType);
    void CreateBgTexture(Action<Texture> callback);
}
