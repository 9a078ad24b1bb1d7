namespace Velto;

/// <summary>The patron of a hunt in front of a splash of colour; its name strikes down with a flash.</summary>
public class HuntTopHeaderView : Component
{
    const int FullLimitBreak = 4;
    const float CharaFrom = 2.5f,
        CharaTo = 2,
        LogoFrom = 5.5f,
        GhostSeconds = 1.25f;
    static readonly Vector2 SplashSize = new(890, 757);

    readonly Dictionary<Attribute, Color> splashColors = new()
    {
        [Attribute.WIND] = Color.Bytes(170, 255, 0),
        [Attribute.FIRE] = Color.Bytes(255, 187, 0),
        [Attribute.WATER] = Color.Bytes(17, 255, 238),
        [Attribute.EARTH] = Color.Bytes(204, 204, 153),
        [Attribute.DARK] = Color.Bytes(187, 187, 238),
        [Attribute.LIGHT] = Color.Bytes(255, 255, 153),
    };

    readonly Dictionary<Attribute, Color> polygonColors = new()
    {
        [Attribute.WIND] = Color.Bytes(51, 255, 170),
        [Attribute.FIRE] = Color.Bytes(255, 17, 17),
        [Attribute.WATER] = Color.Bytes(0, 187, 255),
        [Attribute.EARTH] = Color.Bytes(170, 119, 51),
        [Attribute.DARK] = Color.Bytes(102, 102, 170),
        [Attribute.LIGHT] = Color.Bytes(255, 255, 136),
    };

    [Scene]
    VeltoRawImage _charaImage,
        _polygonImage,
        _splashImage,
        _logoImage,
        _logoEffectImage;

    [Scene]
    SceneObject _bg,
        _splashImageMask,
        _flash;

    [Scene]
    Image _charaShadow;

    EventTopData _eventData = null!;
    Routine? _showRoutine;
    Action? _callback;

    EventHuntViewData? ViewData => _eventData.EventScheduleData.EventHuntViewData;

    public void Setup(EventTopData eventData, IHuntTopViewDelegate target)
    {
        _eventData = eventData;
        _bg.Alpha = 0;
        _flash.Active = false;
    }

    // ---- the four pictures

    public void Preload(Action? callback) => Run(_Preload(callback));

    async Routine _Preload(Action? callback)
    {
        var loaded = 0;
        LoadCharaImage(Count);
        LoadPolygonImage(Count);
        LoadSplashImage(Count);
        LoadLogoImage(Count);
        await Wait.Until(() => loaded > 3);
        callback?.Invoke();

        void Count() => loaded++;
    }

    public void LoadCharaImage(Action callback)
    {
        _charaImage.Object.Alpha = 0;
        if (ViewData?.Character is not { } character)
        {
            Log.Error("[HuntTopView] chara data is null");
            callback();
            return;
        }
        _charaImage.SetShowImmediate();
        _charaImage.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(character.AssetId, FullLimitBreak), (_, _) => callback());
        _charaImage.Object.Scale = new(CharaFrom);
    }

    public void LoadPolygonImage(Action callback)
    {
        _polygonImage.Object.Alpha = 0;
        Load(_polygonImage, ColorOf(ViewData?.BgPolygonColorHex, polygonColors), ABInfoResolver.GetHuntBGPolygon(), callback);
    }

    public void LoadSplashImage(Action callback)
    {
        Load(_splashImage, ColorOf(ViewData?.BgSplashColorHex, splashColors), ABInfoResolver.GetHuntBGSplash(), callback);
        _splashImageMask.Size = SplashSize with { X = 0.01f };
    }

    static void Load(VeltoRawImage picture, Color? color, LoadAssetBundleInfo asset, Action callback)
    {
        if (color is not { } tint)
        {
            callback();
            return;
        }
        picture.Thumbnail.Color = tint;
        picture.SetShowImmediate();
        picture.UpdateImage(asset, (_, _) => callback());
    }

    /// <summary>What the event says, else what goes with its patron.</summary>
    Color? ColorOf(string? hex, Dictionary<Attribute, Color> colors) =>
        hex is ['#', .. { Length: 6 or 8 } digits] && digits.All(char.IsAsciiHexDigit) ? Color.Parse(hex)
        : ViewData?.Character is { } character ? colors.GetValueOrDefault(character.Attribute)
        : null;

    public void LoadLogoImage(Action callback)
    {
        foreach (var logo in (VeltoRawImage[])[_logoImage, _logoEffectImage])
        {
            logo.Object.Alpha = 0;
            logo.SetShowImmediate();
        }
        _logoEffectImage.UpdateImage(ABInfoResolver.GetHuntLogo(), null);
        _logoImage.UpdateImage(ABInfoResolver.GetHuntLogo(), (_, _) => callback());
        _logoImage.Object.Scale = new(LogoFrom, LogoFrom, 1);
    }

    // ---- the entrance

    public void Show(Action? callback)
    {
        _callback = callback;
        _showRoutine = Run(_Show());
    }

    async Routine _Show()
    {
        var chara = _charaImage.Object;
        var logo = _logoImage.Object;
        var ghost = _logoEffectImage.Object;
        _bg.FadeTo(1, 0.5f, Ease.Linear);
        chara.FadeTo(1, 0.6f, Ease.Linear);
        await chara.ScaleTo(CharaTo, 0.7f, Ease.OutQuint);
        await _splashImageMask.SizeTo(SplashSize, 0.15f);
        await Wait.Seconds(0.02f);
        logo.FadeTo(1, 0.15f);
        await logo.ScaleTo(1, 0.15f, Ease.InQuint);
        _flash.Active = true;
        _flash.Alpha = 1;
        ghost.Alpha = 0.25f;
        _flash.FadeTo(0, GhostSeconds, Ease.OutQuint).OnDone(() => _flash.Active = false);
        ghost.FadeTo(0, GhostSeconds, Ease.OutQuint);
        ghost.ScaleTo(2, GhostSeconds, Ease.OutQuint);
        _polygonImage.Object.Alpha = 1;
        CastShadow();
        await Wait.Seconds(0.3f);
        Complete();
    }

    void Complete()
    {
        var callback = _callback;
        _callback = null;
        callback?.Invoke();
    }

    void CastShadow()
    {
        _charaShadow.Sprite = _charaImage.Thumbnail.Sprite;
        _charaShadow.Look = _charaImage.SpriteMaskMat;
        _charaShadow.Enabled = _charaShadow.Sprite != null;
    }

    /// <summary>Everything stands where the entrance would have left it.</summary>
    public void Skip()
    {
        _showRoutine?.Stop();
        _showRoutine = null;
        var chara = _charaImage.Object;
        var logo = _logoImage.Object;
        foreach (var moving in (SceneObject[])[_bg, chara, logo, _splashImageMask, _flash, _logoEffectImage.Object])
            Tween.Stop(moving);
        _bg.Alpha = chara.Alpha = logo.Alpha = _polygonImage.Object.Alpha = 1;
        chara.Scale = new(CharaTo);
        logo.Scale = Vector3.One;
        _splashImageMask.Size = SplashSize;
        _flash.Active = _logoEffectImage.Object.Active = false;
        CastShadow();
        Complete();
    }
}
