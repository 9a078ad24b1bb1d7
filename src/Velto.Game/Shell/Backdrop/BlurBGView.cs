namespace Velto;

/// <summary>Makes small blurred pictures of the screen and shows the newest; under it lies that of the popup before.</summary>
public class BlurBGView : Component
{
    const string MainContainer = "MainContentsContainer";

    [Scene]
    Image _bgRawImage;
    int _renderTextureHeight = 360,
        _maxStackBG = 2,
        _blurSize = 1,
        _blurIterations = 1;
    readonly Stack<Texture> _stack = [];
    Texture[] _renderTextures = [];

    /// <summary>Shows the newest one.</summary>
    public Image Picture => _bgRawImage;

    /// <summary>What lies below them is in the pictures.</summary>
    public SceneObject[]? targetSourceRoots;

    protected override void OnWake() => _renderTextures = [.. Enumerable.Range(0, _maxStackBG).Select(_ => NewTexture())];

    protected override void OnDestroyed()
    {
        foreach (var texture in _renderTextures)
            texture.Destroy();
    }

    Texture NewTexture() =>
        TextureUtils.GetRenderTextureTemporary((int)(Screen.Size.X / Screen.Size.Y * _renderTextureHeight), _renderTextureHeight);

    public void CreateBg()
    {
        if (_stack.Count >= _maxStackBG)
            RemoveBg();
        var texture = CreateBgTexture(_renderTextures[_stack.Count]);
        _stack.Push(texture);
        Show(texture);
    }

    public void RemoveBg()
    {
        if (_stack.TryPop(out _))
            Show(_stack.TryPeek(out var below) ? below : null);
    }

    void Show(Texture? texture)
    {
        _bgRawImage.Sprite = texture;
        _bgRawImage.Object.Active = texture is not null;
    }

    /// <summary>A new picture, which belongs to the caller.</summary>
    public Texture CreateBgTexture() => CreateBgTexture(NewTexture());

    public Texture CreateBgTexture(Texture renderTexture)
    {
        var roots = (targetSourceRoots ?? []).Where(static root => root != null).ToArray();
        ShellCameras.Ensure().DrawInto(renderTexture, roots);
        TextureUtils.ApplyBlur(renderTexture, _blurSize, _blurIterations);
        return renderTexture;
    }

    public SceneObject? GetMainContainer() => targetSourceRoots?.FirstOrDefault(static root => root != null && root.Name == MainContainer);
}
