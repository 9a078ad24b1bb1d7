namespace Velto;

/// <summary>Lets waves run towards the shore.</summary>
public class GachaWaveUVScroll : Component
{
    const float FRAMES = 60;

    /// <summary>Of the picture's height, in a sixtieth of a second.</summary>
    public float _scrollSpeed = 0.0012f;
    Material? _mat;
    float _textureOffset;

    protected override void OnFirstFrame()
    {
        _mat = Object.Get<Model>()?.Materials.FirstOrDefault();
        _textureOffset = _mat?.Get("_MainTex_ST").W ?? 0;
    }

    protected override void OnFrame()
    {
        if (_mat == null)
            return;
        _textureOffset -= _scrollSpeed * Clock.Delta * FRAMES;
        _mat.Set("_MainTex_ST", new Vector4(1, 1, 0, _textureOffset));
    }
}
