namespace Velto;

/// <summary>Presents the team on the home screen, one after the other: a large picture that slides in, a name, and the character in person beside it.</summary>
public class HomeCharacter : Component
{
    const float SlideSeconds = 0.25f,
        DriftSeconds = 8,
        StreakEnd = -816,
        ZoomScale = 1.02f;
    static readonly Vector2 Aside = new(150, 0),
        Overshoot = new(50, 0),
        Room = new(70, 0),
        _charaImageHidePositionFirst = new(-200, 0),
        ShadowDrift = new(120, 0);

    [Scene]
    Label _charaNameTxt,
        _charaLvTxt;

    [Scene]
    HomeUIMotion _characterUIMotion;

    [Scene]
    SceneObject _attributeAnchor;

    [Scene]
    HomeCharacter3D _chara3D;

    [Scene]
    VeltoRawImage _charaImage,
        _nextImage;

    [Scene]
    HomeCharacterGrayBg _charaImageBg;

    [Scene]
    VeltoButtonBase _changeActionButton,
        _charaChangeButton;

    [Scene]
    SceneObject _figure,
        _particle1,
        _particle2;
    Vector2 _charaImageFixPosition,
        _charaImageFixPositionFirst,
        _particle1DefaultPosition,
        _particle2DefaultPosition;
    Vector3 _charaImageDefaultScale;
    bool _hasNext,
        _isShowFirst,
        isCompleteShowFirst;

    public Action? OnNextCharacter;

    SceneObject Picture => _charaImage.Object;
    SceneObject Shadow => _charaImageBg.Object;

    public void Setup(bool isShowFirst, bool hasNext)
    {
        _isShowFirst = isShowFirst;
        _hasNext = hasNext;
        _charaImageFixPosition = Picture.Offset;
        _charaImageDefaultScale = Picture.Scale;
        _charaImageFixPositionFirst = Shadow.Offset;
        _particle1DefaultPosition = _particle1.Offset;
        _particle2DefaultPosition = _particle2.Offset;
        _charaImage.SetShowImmediate();
        Picture.Alpha = 0;
        Shadow.Active = false;
        ShowStreaks(false);
        _characterUIMotion.Setup();
        _changeActionButton.OnClickHandler = () =>
        {
            _chara3D.PlayMotion();
            _chara3D.PlayVoice();
        };
        _changeActionButton.DisableTap();
        _charaChangeButton.OnClickHandler = NextCharacter;
        _charaChangeButton.Object.Active = false;
    }

    public void NextCharacter()
    {
        if (_hasNext)
            OnNextCharacter?.Invoke();
    }

    /// <summary>Steps aside while something lies open on the left.</summary>
    public void MakeRoom(bool isNeeded) => _figure.MoveTo(isNeeded ? Room : default, SlideSeconds);

    /// <summary>Ends whatever presentation is under way.</summary>
    public void Stop()
    {
        StopRoutines();
        Tween.Stop(Picture);
    }

    /// <summary>Gets the next one ready while the present one stays, or nobody would be here for as long as that takes.</summary>
    public void Prepare(IUserDeckCharacterData data, Action callback)
    {
        StopRoutines(); // they would ask for the next one again
        _chara3D.Show(); // whoever taps at once has not seen this one's yet
        _charaChangeButton.Object.Active = false;
        var loading = 2;
        _nextImage.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(data.AssetId, data.LimitBreak), (_, _) => Loaded());
        _chara3D.Prepare(data, Loaded);

        void Loaded()
        {
            if (--loading == 0)
                callback();
        }
    }

    public void UpdateData(IUserDeckCharacterData data, Action? callback)
    {
        Stop();
        _charaNameTxt.Text = data.Name;
        _charaLvTxt.Text = I18nHelper.Get("HOME_LV", data.Level);
        _attributeAnchor.DestroyChildren();
        CommonUIFactory.Instance.CreateAttributeIcon(data.Attribute, AttributeIcon.Size.SCALE_57_4, _attributeAnchor);
        _charaChangeButton.Object.Active = false;
        Run(Load(data, callback));
    }

    async Routine Load(IUserDeckCharacterData data, Action? callback)
    {
        var loading = 3;
        LoadCharaImage(data, Loaded);
        _chara3D.Load(data, _ => Loaded());
        CharaEffectLoader.Instance.LoadCharaDefaultEffects(Loaded, Loaded); // one that is missing is simply not shown
        await Wait.Until(() => loading <= 0);
        await Wait.Seconds(0.025f);
        callback?.Invoke();

        void Loaded() => loading--;
    }

    void LoadCharaImage(IUserDeckCharacterData data, Action callback)
    {
        Picture.Alpha = 0;
        _charaImage.UpdateImage(
            ABInfoResolver.GetCharaFullIllustInfo(data.AssetId, data.LimitBreak),
            (_, isLoaded) =>
            {
                if (isLoaded)
                    _charaImageBg.Setup(_charaImage);
                callback();
            }
        );
    }

    public void Show() => Run(_isShowFirst ? ShowFirst() : ShowNormal());

    public async Routine WaitForShowFirst() => await Wait.Until(() => isCompleteShowFirst);

    async Routine ShowNormal()
    {
        PlacePicture();
        await Wait.Frame;
        _charaChangeButton.Object.Active = _hasNext;
        _characterUIMotion.Show();
        Picture.ScaleTo(_charaImageDefaultScale * ZoomScale, SlideSeconds + DriftSeconds + 0.25f, Ease.Linear);
        await SlideIn();
        _chara3D.Show();
        _changeActionButton.EnableTap();
        await Picture.MoveTo(_charaImageFixPosition, DriftSeconds, Ease.Linear);
        ShowStreaks(false);
        await Wait.Frame;
        NextCharacter();
    }

    /// <summary>The first of the day comes with a shadow, and can't be tapped before all that is over.</summary>
    async Routine ShowFirst()
    {
        await Wait.Seconds(0.05f);
        PlacePicture();
        Shadow.Offset = _charaImageFixPositionFirst + _charaImageHidePositionFirst;
        Shadow.Alpha = 0;
        Shadow.Active = true;
        await Wait.Frame;
        Shadow.MoveTo(_charaImageFixPositionFirst, SlideSeconds);
        Shadow.FadeTo(0.75f, SlideSeconds, Ease.Linear);
        await SlideIn();
        Picture.MoveTo(_charaImageFixPosition, DriftSeconds);
        Shadow.MoveTo(_charaImageFixPositionFirst + ShadowDrift, DriftSeconds, Ease.Linear);
        await Wait.Seconds(1.5f);
        _chara3D.Show();
        isCompleteShowFirst = true;
        _isShowFirst = false;
        ShowStreaks(false);
        Shadow.FadeTo(0, 0.5f, Ease.Linear);
        await Wait.Seconds(0.5f);
        _charaChangeButton.Object.Active = _hasNext;
        _characterUIMotion.Show();
        Shadow.Active = false;
        await Wait.Seconds(2.7f);
        _changeActionButton.EnableTap();
        NextCharacter();
    }

    void PlacePicture()
    {
        Picture.Offset = _charaImageFixPosition + Aside;
        Picture.Scale = _charaImageDefaultScale;
        Picture.Alpha = 0;
        _particle1.Offset = _particle1DefaultPosition;
        _particle2.Offset = _particle2DefaultPosition;
    }

    async Routine SlideIn()
    {
        ShowStreaks(true);
        _particle1.MoveXTo(StreakEnd, SlideSeconds);
        _particle2.MoveXTo(StreakEnd, SlideSeconds);
        Picture.FadeTo(1, SlideSeconds, Ease.Linear);
        await Picture.MoveTo(_charaImageFixPosition + Overshoot, SlideSeconds);
    }

    void ShowStreaks(bool isShown) => _particle1.Active = _particle2.Active = isShown;

    public void Hide(Action? callback)
    {
        _changeActionButton.DisableTap();
        Stop();
        Run(Leave(callback));
    }

    async Routine Leave(Action? callback)
    {
        Picture.FadeTo(0, 0.2f, Ease.Linear);
        Picture.MoveTo(_charaImageFixPosition - Aside, 0.21f, Ease.OutQuint);
        _characterUIMotion.Hide();
        _chara3D.Reset();
        await Wait.Seconds(0.25f);
        ShowStreaks(false);
        await Wait.Frame;
        callback?.Invoke();
    }
}
