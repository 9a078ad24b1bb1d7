using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>The balloon of a story: who speaks, and the words letter by letter.</summary>
public class ADV3dMessageManager : ADV3dManager<ADV3dMessageManager>
{
    public const float BALLOON_3D_POSY = -705,
        BALLOON_2D_POSY = -651;
    const float BALLOON_WIDTH = 1050,
        BALLOON_ANGRY_WIDTH = 1082,
        BALLOON_HEIGHT = 454,
        BALLOON_HEIGHT_LARGE = 530;
    const float NAME_TEXT_X_THUMB = -112,
        NAME_TEXT_X_NO_THUMB = -185;
    const float Height3d = 264,
        Height2d = 298,
        BurstScale = 0.9f,
        BurstSeconds = 0.23f;

    static ADV3dUIManager UI => ADV3dUIManager.Instance;

    [Scene]
    SceneObject _nameTextContainer,
        _balloon,
        _balloon2d,
        _thumbAndName;

    [Scene]
    Label _nameText,
        _messageText;

    [Scene]
    ADVCharaThumb _charaThumb;

    [Scene]
    Image _balloonImage;

    [Scene]
    Sprite _normalBalloonSprite,
        _angryBalloonSprite;
    ADV3dViewInfo _viewInfo = new();
    Routine? _showBodyTextRoutine;
    bool _isShowAllText;

    public string UserName { get; set; } = "";
    public ADVCharaThumb CharaThumb => _charaThumb;

    protected override void AfterAwake() => _balloon.Active = false;

    public void Setup(ADVMode mode, string userName, ADV3dViewInfo viewInfo)
    {
        SetupDisplay(mode);
        SetupPosition(mode);
        SetUserName(userName);
        _viewInfo = viewInfo;
        _charaThumb.ViewInfo = viewInfo;
    }

    void SetupDisplay(ADVMode mode)
    {
        Shape(BalloonType.NORMAL);
        _balloon2d.Active = mode == ADVMode.ADV2D;
    }

    void SetupPosition(ADVMode mode) => _balloon.Offset = new(0, mode == ADVMode.ADV2D ? Height2d : Height3d);

    public void SetUserName(string userName) => UserName = userName;

    public void ShowAllText() => _isShowAllText = true;

    public void HideBalloon()
    {
        _balloon.Active = false;
        UI.HideTapableIcon();
        UI.ActiveAutoView(false);
    }

    /// <param name="isChanged">Another speaks than before: the name slides in.</param>
    /// <param name="onComplete">When all words are there.</param>
    public void ShowBalloonText(
        bool isChanged,
        Action? onComplete,
        string? bodyText,
        ADV3dDefine.TextColor textColorType,
        TextAlign align,
        TextSize size,
        BalloonType balloonType,
        bool isNoThumbNail,
        bool isInstant,
        string? characterId,
        string? nameText
    )
    {
        UI.BeginCaption();
        _balloon.Active = true;
        _messageText.Text = "";
        Arrange(align, size);
        Shape(balloonType);

        var hasSpeaker = !string.IsNullOrEmpty(characterId);
        var name =
            string.IsNullOrEmpty(nameText) && hasSpeaker
                ? ServiceContainer.WorkManager.NpcDataManager.GetData(characterId!)?.Name
                : nameText;
        var hasPlate = textColorType != ADV3dDefine.TextColor.NARRATION && (hasSpeaker || !string.IsNullOrEmpty(name));
        ShowPlate(hasPlate, hasFace: hasPlate && hasSpeaker && !isNoThumbNail);
        ShowName(ADV3dUtil.UserNameTalkTextResolver(name, UserName), isChanged);

        var body = ADV3dUtil.UserNameTalkTextResolver(bodyText, UserName).Replace("<color=orange>", "<color=#e87800>");
        var colour = ColorUtils.ColorToString(ADV3dUtil.GetBodyTextColor(textColorType), isAlpha: false, isAddSharp: true);
        var text = $"<color={colour}>{body}</color>";
        if (_showBodyTextRoutine is { IsEnded: false } typing)
            Run(ToFinishLastTimeWork(typing, onComplete, text, isInstant));
        else
            Type(text, isInstant, onComplete);
    }

    void Arrange(TextAlign align, TextSize size)
    {
        var isLarge = size == TextSize.LARGE;
        _messageText.Align = align switch
        {
            TextAlign.CENTER => Alignment.Top,
            TextAlign.RIGHT => Alignment.TopRight,
            _ => Alignment.TopLeft,
        };
        _messageText.Style = _messageText.Style with
        {
            Size =
                isLarge ? LARGE_TEXT_SIZE
                : size == TextSize.SMALL ? SMALL_TEXT_SIZE
                : NORMAL_TEXT_SIZE,
            LineGap = isLarge ? LARGE_TEXT_SIZE * (LARGE_LINE_SPACING - 1) : 0,
        };
        _messageText.Object.Position = isLarge ? new(LARGE_LINE_X, LARGE_LINE_Y, 0) : new(0, NORMAL_LINE_Y, 0);
    }

    void Shape(BalloonType type)
    {
        var isAngry = type == BalloonType.ANGRY;
        var balloon = _balloonImage.Object;
        _balloonImage.Sprite = isAngry ? _angryBalloonSprite : _normalBalloonSprite;
        balloon.Size = isAngry ? new(BALLOON_ANGRY_WIDTH, BALLOON_HEIGHT_LARGE) : new(BALLOON_WIDTH, BALLOON_HEIGHT);
        if (!isAngry)
            return;
        balloon.Scale = new(BurstScale);
        balloon.ScaleTo(1, BurstSeconds, Ease.OutBack);
    }

    void ShowPlate(bool hasPlate, bool hasFace)
    {
        _thumbAndName.Active = hasPlate;
        if (!hasFace)
            _charaThumb.Hide(isInstant: true);
        if (hasPlate)
            _nameTextContainer.SetAnchoredPosX(hasFace ? NAME_TEXT_X_THUMB : NAME_TEXT_X_NO_THUMB);
    }

    void ShowName(string name, bool slides)
    {
        var plate = _nameText.Object;
        Tween.Stop(plate);
        _nameText.Text = name;
        plate.Alpha = slides ? 0 : 1;
        plate.SetAnchoredPosX(slides ? _viewInfo.NameSlideDistance : 0);
        if (!slides)
            return;
        plate.MoveXTo(0, _viewInfo.NameSlideDuration, _viewInfo.NameSlideEase);
        plate.FadeTo(1, _viewInfo.NameSlideDuration, _viewInfo.NameSlideEase);
    }

    // ---- typing

    async Routine ToFinishLastTimeWork(Routine typing, Action? onComplete, string text, bool isInstant)
    {
        ShowAllText();
        await typing;
        UI.BeginCaption();
        Type(text, isInstant, onComplete);
    }

    void Type(string text, bool isInstant, Action? onComplete)
    {
        _isShowAllText = isInstant;
        _showBodyTextRoutine = Run(ShowBodyText(text, onComplete));
    }

    async Routine ShowBodyText(string text, Action? onComplete)
    {
        foreach (var (shown, unit) in TypedText.Stages(text, HeightOf))
        {
            _messageText.Text = shown;
            if (!_isShowAllText && unit.Length == 1)
                await Wait.Seconds(unit == "\n" ? _viewInfo.CharBrDelay : _viewInfo.CharDelay);
        }
        onComplete?.Invoke();
        _isShowAllText = false;
        if (_balloon.Active)
            UI.EndCaption();
    }

    float HeightOf(string text)
    {
        _messageText.Text = text;
        return _messageText.TextSize.Y;
    }
}
