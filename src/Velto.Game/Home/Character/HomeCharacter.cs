namespace Velto;

/// <summary>Presents the team on the home screen, one after the other, with name and a few words.</summary>
public class HomeCharacter : Component
{
    const float SlideSeconds = 0.25f,
        DriftSeconds = 8,
        StreakEnd = -816,
        GlitterSeconds = 2;

    [Scene]
    Label _charaNameTxt,
        _charaLvTxt;

    [Scene]
    HomeUIMotion _characterUIMotion;

    [Scene]
    SceneObject _attributeAnchor,
        _stand,
        _glitter;

    [Scene]
    HomeCharacter3D _chara3D;

    [Scene]
    VeltoRawImage _charaImageBg;

    [Scene]
    VeltoButtonBase _changeActionButton,
        _charaChangeButton;

    [Scene]
    SceneObject _particle1,
        _particle2;

    [Scene]
    HomeBalloon _balloon;
    Vector2 _fixPosition,
        _silhouettePosition,
        _particle1DefaultPosition,
        _particle2DefaultPosition;
    IUserDeckCharacterData? _data;
    bool _hasNext,
        _isShowFirst,
        isCompleteShowFirst;

    public Action? OnNextCharacter;

    public void Setup(bool isShowFirst, bool hasNext)
    {
        (_isShowFirst, _hasNext, _fixPosition, _silhouettePosition) = (isShowFirst, hasNext, _stand.Offset, _charaImageBg.Object.Offset);
        (_particle1DefaultPosition, _particle2DefaultPosition) = (_particle1.Offset, _particle2.Offset);
        _charaImageBg.Object.Active = false;
        _stand.Alpha = 0;
        _characterUIMotion.Setup();
        _changeActionButton.OnClickHandler = () =>
        {
            _chara3D.PlayMotion();
            _chara3D.PlayVoice();
            _balloon.Say(_data);
        };
        _changeActionButton.DisableTap();
        ShowStreaks(false);
        _charaChangeButton.OnClickHandler = NextCharacter;
        _charaChangeButton.Object.Active = false;
    }

    public void NextCharacter()
    {
        if (_hasNext)
            OnNextCharacter.SafeInvoke();
    }

    /// <summary>Ends whatever presentation is under way.</summary>
    public void Stop()
    {
        StopRoutines();
        Tween.Stop(_stand);
        _balloon.Hide();
    }

    public void UpdateData(IUserDeckCharacterData data, Action? callback)
    {
        Stop();
        _data = data;
        _charaNameTxt.Text = data.Name;
        _charaLvTxt.Text = I18nHelper.Get("HOME_LV", data.Level);
        _attributeAnchor.DestroyChildren();
        CommonUIFactory.Instance.CreateAttributeIcon(data.Attribute, AttributeIcon.Size.SCALE_57_4, _attributeAnchor);
        _charaChangeButton.Object.Active = false;
        Run(Load(data, callback));
    }

    async Routine Load(IUserDeckCharacterData data, Action? callback)
    {
        var (isModelLoaded, isImageLoaded) = (false, !_isShowFirst);
        _chara3D.Load(data, _ => isModelLoaded = true);
        if (_isShowFirst)
            _charaImageBg.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(data.AssetId, data.LimitBreak), (_, _) => isImageLoaded = true);
        await Wait.Until(() => isModelLoaded && isImageLoaded);
        await Wait.Seconds(0.025f);
        callback.SafeInvoke();
    }

    public void Show() => Run(_isShowFirst ? ShowFirst() : ShowNormal());

    public async Routine WaitForShowFirst() => await Wait.Until(() => isCompleteShowFirst);

    async Routine ShowNormal()
    {
        _charaChangeButton.Object.Active = _hasNext;
        _characterUIMotion.Show();
        await SlideIn();
        _chara3D.Show();
        _changeActionButton.EnableTap();
        Run(Greet());
        await _stand.MoveTo(_fixPosition, DriftSeconds, Ease.Linear);
        ShowStreaks(false);
        await Wait.Frame;
        NextCharacter();
    }

    /// <summary>The first of the day comes with its shadow.</summary>
    async Routine ShowFirst()
    {
        await Wait.Seconds(0.05f);
        var shadow = _charaImageBg.Object;
        shadow.Offset = _silhouettePosition - new Vector2(200, 0);
        shadow.Alpha = 0;
        shadow.Active = true;
        shadow.MoveTo(_silhouettePosition, SlideSeconds);
        shadow.FadeTo(0.75f, SlideSeconds, Ease.Linear);
        await SlideIn();
        _stand.MoveTo(_fixPosition, DriftSeconds);
        shadow.MoveTo(_silhouettePosition + new Vector2(120, 0), DriftSeconds, Ease.Linear);
        _chara3D.Show();
        await Wait.Seconds(1.5f);
        (isCompleteShowFirst, _isShowFirst) = (true, false);
        ShowStreaks(false);
        shadow.FadeTo(0, 0.5f, Ease.Linear);
        await Wait.Seconds(0.5f);
        _charaChangeButton.Object.Active = _hasNext;
        _characterUIMotion.Show();
        shadow.Active = false;
        _changeActionButton.EnableTap();
        Run(Greet());
        await Wait.Seconds(2.7f);
        NextCharacter();
    }

    async Routine SlideIn()
    {
        _stand.Offset = _fixPosition + new Vector2(150, 0);
        _stand.Alpha = 0;
        (_particle1.Offset, _particle2.Offset) = (_particle1DefaultPosition, _particle2DefaultPosition);
        await Wait.Frame;
        ShowStreaks(true);
        EffectViewManager.Instance.PlayEffectOnUI(_glitter, EffectDefine.EF_KIRA_00, 60, GlitterSeconds, isMute: true);
        _particle1.MoveXTo(StreakEnd, SlideSeconds);
        _particle2.MoveXTo(StreakEnd, SlideSeconds);
        _stand.FadeTo(1, SlideSeconds, Ease.Linear);
        await _stand.MoveTo(_fixPosition + new Vector2(50, 0), SlideSeconds);
    }

    async Routine Greet()
    {
        await Wait.Seconds(0.6f);
        _balloon.Say(_data);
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
        _stand.FadeTo(0, 0.2f, Ease.Linear);
        _stand.MoveTo(_fixPosition - new Vector2(150, 0), 0.21f, Ease.OutQuint);
        _characterUIMotion.Hide();
        await Wait.Seconds(0.25f);
        _chara3D.Reset();
        ShowStreaks(false);
        await Wait.Frame;
        callback.SafeInvoke();
    }
}
