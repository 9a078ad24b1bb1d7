namespace Velto;

/// <summary>The patron of a hunt in front of a splash of colour; its name strikes down with a flash.</summary>
public class HuntTopHeaderView : Component
{
    const int FullLimitBreak = 4;
    static readonly Vector2 SplashSize = new(890, 757);

    // csharpier-ignore
    static readonly Dictionary<Attribute, (string Splash, string Polygon)> Colors = new()
    {
        [Attribute.WIND] = ("#AAFF00", "#33FFAA"), [Attribute.FIRE] = ("#FFBB00", "#FF1111"), [Attribute.WATER] = ("#11FFEE", "#00BBFF"),
        [Attribute.EARTH] = ("#CCCC99", "#AA7733"), [Attribute.DARK] = ("#BBBBEE", "#6666AA"), [Attribute.LIGHT] = ("#FFFF99", "#FFFF88"),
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
    Sequence? _entrance;
    bool _skipped;

    public void Preload(IEventScheduleData schedule, Action callback)
    {
        var (view, left) = (schedule.EventHuntViewData, 4);
        var (splash, polygon) = Colors.GetValueOrDefault(view?.Character?.Attribute ?? Attribute.NONE, ("#00000000", "#00000000"));
        _bg.Alpha =
            _charaImage.Object.Alpha =
            _polygonImage.Object.Alpha =
            _logoImage.Object.Alpha =
            _logoEffectImage.Object.Alpha =
            _flash.Alpha =
                0;
        _splashImageMask.Size = SplashSize with { X = 0.01f };
        (_charaImage.Object.Scale, _logoImage.Object.Scale) = (new(1.25f), new(5.5f));
        _polygonImage.Thumbnail.Color = ColorOf(view?.BgPolygonColorHex, polygon);
        _splashImage.Thumbnail.Color = ColorOf(view?.BgSplashColorHex, splash);

        _logoEffectImage.UpdateImage(ABInfoResolver.GetHuntLogo(), null);
        _logoImage.UpdateImage(ABInfoResolver.GetHuntLogo(), Loaded);
        _polygonImage.UpdateImage(ABInfoResolver.GetHuntBGPolygon(), Loaded);
        _splashImage.UpdateImage(ABInfoResolver.GetHuntBGSplash(), Loaded);
        _charaImage.UpdateImage(
            view?.Character is { } patron ? ABInfoResolver.GetCharaFullIllustInfo(patron.AssetId, FullLimitBreak) : null,
            Loaded
        );

        void Loaded(string bundle, bool success)
        {
            if (--left == 0)
                callback();
        }
    }

    static Color ColorOf(string? hex, string otherwise) =>
        Color.Parse(hex is ['#', .. { Length: 6 or 8 } digits] && digits.All(char.IsAsciiHexDigit) ? hex : otherwise);

    public async Routine Show()
    {
        var (chara, logo) = (_charaImage.Object, _logoImage.Object);
        _entrance = new Sequence()
            .For(Object)
            .At(0, _bg.FadeTo(1, 0.5f, Ease.Linear))
            .At(0, chara.FadeTo(1, 0.6f, Ease.Linear))
            .At(0, chara.ScaleTo(1, 0.7f, Ease.OutQuint))
            .Then(_splashImageMask.SizeTo(SplashSize, 0.15f))
            .Pause(0.02f)
            .Then(logo.ScaleTo(1, 0.15f, Ease.InQuint))
            .With(logo.FadeTo(1, 0.15f));
        if (_skipped)
            _entrance.Finish();
        await Wait.Until(() => !_entrance.IsRunning);
        _polygonImage.Object.Alpha = 1;
        CastShadow();
        if (_skipped)
            return;

        (_flash.Alpha, _logoEffectImage.Object.Alpha) = (1, 0.25f);
        _flash.FadeTo(0, 1.25f, Ease.OutQuint);
        _logoEffectImage.Object.FadeTo(0, 1.25f, Ease.OutQuint);
        _logoEffectImage.Object.ScaleTo(2, 1.25f, Ease.OutQuint);
        await Wait.Seconds(0.3f);
    }

    void CastShadow()
    {
        _charaShadow.Sprite = _charaImage.Thumbnail.Sprite;
        _charaShadow.Look = _charaImage.SpriteMaskMat;
        _charaShadow.Enabled = _charaShadow.Sprite != null;
    }

    public void Skip()
    {
        _skipped = true;
        if (_entrance is { IsRunning: true })
            _entrance.Finish();
    }
}
