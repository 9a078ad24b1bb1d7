namespace Velto;

/// <summary>Shows pictures of characters, weapons, items, events and banners; each fades in when it has come.</summary>
public class VeltoRawImage : VeltoImageBase
{
    const float FirstAlpha = 0.3f;

    [Scene]
    protected Image _thumbnail,
        _standIn;
    Look _defaultLook;
    Tween? _fade;
    protected float _showDur = 0.3f;

    public Image Thumbnail => _thumbnail;

    /// <summary>How its picture is drawn: through its mask, where it has one. Another image that takes the picture needs this too.</summary>
    public Look SpriteMaskMat => _thumbnail.Look;

    protected override void OnWake()
    {
        _defaultLook = _thumbnail.Look;
        if (_thumbnail.Sprite == null)
            _thumbnail.Enabled = false; // nothing rather than a white plate
    }

    public void UpdateImage(LoadAssetBundleInfo? info, Action<string, bool>? onComplete)
    {
        if (info is null)
            Refuse(onComplete);
        else
            UpdateImage(info.assetBundleName, onComplete);
    }

    public void UpdateImage(string abName, Action<string, bool>? onComplete)
    {
        if (string.IsNullOrEmpty(abName))
        {
            Log.Error("buildedAssetId is null or Empty");
            Refuse(onComplete);
        }
        else if (ShowAtOnce(abName))
            onComplete?.Invoke(abName, true);
        else
            LoadFor(abName, onComplete);
    }

    // A method of its own, or the closure would be allocated for pictures that are there as well.
    void LoadFor(string abName, Action<string, bool>? onComplete) => Load(abName, (_, success) => onComplete?.Invoke(abName, success));

    /// <summary>There is no picture to ask for. A cell that is used again must not keep its last one, and nobody must wait.</summary>
    protected void Refuse(Action<string, bool>? onComplete)
    {
        ShowFallBack();
        onComplete?.Invoke("", false);
    }

    // The object fades, not the image: the colour of the image belongs to buttons and to screens that grey it.
    protected override void Show(ImageLoaderInfo? loaded, bool isAwaited)
    {
        _fade?.Finish();
        _thumbnail.Enabled = loaded is not null;
        if (loaded is null)
            return;
        ResolveImage(loaded);
        if (!isAwaited || _showDur <= 0)
            return;
        _thumbnail.Object.Alpha = FirstAlpha;
        _fade = _thumbnail.Object.FadeTo(1, _showDur);
    }

    public void ResolveImage(ImageLoaderInfo info)
    {
        _thumbnail.Look = info.AlphaImage.Live is { } mask ? Look.Masked(mask) : _defaultLook;
        _thumbnail.Sprite = info.MainImage;
    }

    protected override void PreLoad()
    {
        base.PreLoad();
        _thumbnail.Enabled = false;
    }

    public void UpdateCharaFaceupImage(CharaThumbData data, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetCharaFaceupThumbInfo(data.assetId, data.limitBreak), onComplete);

    public void UpdateCharaFaceupImage(IUserCharacterData data, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetCharaFaceupThumbInfo(data.AssetId, data.LimitBreak), onComplete);

    public void UpdateCharaBustupImage(CharaThumbData data, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetCharaBustupThumbInfo(data.assetId, data.limitBreak), onComplete);

    public void UpdateCharaBustupImage(IUserCharacterData data, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetCharaBustupThumbInfo(data.AssetId, data.LimitBreak), onComplete);

    public void UpdateCharaHalfImage(string assetId, int limitBreak, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetCharaHalfIllustInfo(assetId, limitBreak), onComplete);

    public void UpdateWeaponItemImage(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetPropItemThumbInfo(assetId), onComplete);

    public void UpdateWeaponDetailImage(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetPropDetailInfo(assetId), onComplete);

    public void UpdateEventHeader(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetEventHeaderInfo(assetId), onComplete);

    public void UpdateEventTitle(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetEventTitleInfo(assetId), onComplete);

    public void UpdateEventListCell(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetEventListCellInfo(assetId), onComplete);

    public void UpdateTipsImage(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetTipsImageInfo(assetId), onComplete);

    public void UpdateStamp(string assetId) => UpdateImage(ABInfoResolver.GetStampInfo(assetId), null);

    public void SetTexture(Texture? tex)
    {
        _thumbnail.Sprite = tex;
        _thumbnail.Enabled = tex != null;
    }

    public void UpdateImageFromResources(string id)
    {
        CancelLoading();
        SetTexture(Packaged.Load<Texture>(id));
        ShowFailIndicator(!_thumbnail.Enabled);
        ShowIndicator(false);
    }

    public void ResetImage() => PreLoad();

    public void SetNativeSize() => _thumbnail.UseNativeSize();

    public void SetShowDur(float dur) => _showDur = dur;

    public void SetShowImmediate() => _showDur = 0;
}
