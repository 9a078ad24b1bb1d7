using Velto.OutGame.QuestShortcut;

namespace Velto;

/// <summary>A large button of the shortcut: its picture flashes up and its title slides in.</summary>
public class QuestShortcutButton : QuestShortcutButtonBase
{
    const string DEFAULT_EVENT_ABNAME = "quest_sc_default_event.dat",
        DEFAULT_HUNT_ABNAME = "quest_sc_hunt_0.dat";
    const float TitleFadeSeconds = 0.6f,
        ShrinkSeconds = 1.2f,
        RestTimeGap = 8;
    static readonly Vector2 PictureSize = new(1000, 400);
    static readonly Color LockedTitle = new(0.64f, 0.64f, 0.64f),
        Flash = new(0.63f, 0.63f, 0.63f, 0.63f);

    [Scene]
    Image _title,
        _press;

    [Scene]
    VeltoRawImage _image;

    [Scene]
    QuestShortcutRestTime _restTime;

    [Scene]
    QuestShortcutRestQuestCnt _restQuestCnt;

    [Scene]
    QuestShortcutShine _shine;

    readonly Look _uiAdditiveColorMat = Look.Lit;
    Vector2 _initTitlePos,
        _offsetTitlePos = new(-50, 0);
    float _duration = 1.2f,
        _startScale = 1.08f,
        _titleDelay,
        _mainImageColorDuration = 1.2f;
    Ease _mainImageColorEase = Ease.Linear;
    int _count;
    ITermData? _restTerm;
    string _imageABName = "";

    public override void Setup(IQuestTopButtonData? data)
    {
        base.Setup(data);
        _count = data?.Count ?? 0;
        _restTerm = data?.Time;
        _restQuestCnt.Setup(_count);
        _restTime.Setup(_restTerm);
        ResolveImage(data);
    }

    public void ResolveImage(IQuestTopButtonData? data)
    {
        if (data is not null)
            _imageABName = data.AssetId + ".dat";
        else if (_type == QuestShortcutType.OTHER)
            _imageABName = DEFAULT_HUNT_ABNAME;
        else if (_type == QuestShortcutType.EVENT)
        {
            _imageABName = DEFAULT_EVENT_ABNAME;
            _isEnable = true;
        }
    }

    public void SetTitle(Sprite sprite)
    {
        _title.Sprite = sprite;
        _title.UseNativeSize();
        _restTime.Object.Offset = _restTime.Object.Offset with { Y = _title.Object.Size.Y + RestTimeGap };
    }

    protected override void OnWake()
    {
        // Picture and title have colours of their own on the way; a press shows in the frame alone.
        _animationTargetList = [_press];
        base.OnWake();
        _initTitlePos = _title.Object.Offset;
        if (_type != QuestShortcutType.OTHER)
            SetTitle(Sprite.Named($"shortcut_{_type}".ToLowerInvariant()));
        FitPicture();
        _shine.Object.Active = _type is QuestShortcutType.MAIN or QuestShortcutType.EVENT;
    }

    // The people stand at the right of every picture, with their heads near its top.
    void FitPicture()
    {
        var size = PictureSize * Math.Max(Object.Size.X / PictureSize.X, Object.Size.Y / PictureSize.Y);
        _image.Object.Size = size;
        _image.Object.Offset = (Object.Size - size) / 2;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _image.SetShowImmediate();
        if (_imageABName != "")
            _image.UpdateImage(_imageABName, OnPictureLoaded);
        _title.Color = Color.White with { A = 0 };
        _title.Object.Offset = _initTitlePos + _offsetTitlePos;
        _title.Object.MoveTo(_initTitlePos, _duration, Ease.OutSine).Delay(_titleDelay);
        _title.ColorTo(_isEnable ? Color.White : LockedTitle, TitleFadeSeconds, Ease.OutSine).Delay(_titleDelay);
        if (!_isEnable)
            _restTime.Object.Active = false;
    }

    void OnPictureLoaded(string name, bool isLoaded)
    {
        if (!isLoaded)
            return;
        var picture = _image.Thumbnail;
        _image.Object.Scale = new(_startScale);
        _image.Object.ScaleTo(1, ShrinkSeconds, Ease.OutSine);
        Tween.Stop(picture);
        picture.Look = _isEnable ? _uiAdditiveColorMat : Look.Plain;
        picture.Color = Flash;
        picture.ColorTo(_isEnable ? Color.Black : QuestShortcutDefine.DISABLE_COLOR, _mainImageColorDuration, _mainImageColorEase);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Tween.Stop(_image.Object);
        Tween.Stop(_image.Thumbnail);
        _image.CancelLoading();
        Tween.Stop(_title.Object);
        Tween.Stop(_title);
    }
}
