namespace Velto;

/// <summary>One panel of a cut-in: a line of light that opens into a character's picture.</summary>
public class LabyrinthSpecialSkillCutin : Component
{
    const float THIN_GLOW = 3,
        WIDE_GLOW = 7;

    [Scene]
    VeltoRawImage _thumb;

    [Scene]
    SceneObject _cutinRootRectTr,
        _canvasGroup;

    [Scene(2)]
    Image[] _glowImages;

    [Scene]
    Image _thumbFlashCover;

    [Scene]
    Label _skillName;

    readonly float _initialPositionY = 420,
        _thumbInitialPositionY = -70;
    Attribute _attr;
    Sequence? _cutinSequence;

    public bool IsEnabled { get; private set; }
    public bool IsShowing { get; private set; }
    public SceneObject LayoutElementRectTr => Object;
    int _index => Object.Index;

    SceneObject Picture => _thumb.Object;

    protected override void OnWake()
    {
        _thumb.SetShowImmediate();
        _canvasGroup.Alpha = 0;
    }

    /// <param name="cutinInfo">None: nobody strikes from this place.</param>
    public void Setup(LabyrinthSpCutinInfo? cutinInfo)
    {
        IsEnabled = IsShowing = cutinInfo is not null;
        if (cutinInfo is null)
            return;
        if (CreateUserCharacterData(cutinInfo.CharaId) is { } data)
        {
            _thumb.UpdateCharaHalfImage(data.assetId, data.limitBreak, null);
            _attr = data.attribute;
        }
        foreach (var glow in _glowImages)
        {
            glow.Color = Color.White;
            glow.Object.Size = glow.Object.Size with { X = THIN_GLOW };
        }
        Picture.Offset = new(0, _thumbInitialPositionY);
        _cutinRootRectTr.Offset = new(0, _initialPositionY);
        _cutinRootRectTr.Size = _cutinRootRectTr.Size with { X = 0 };
        _canvasGroup.Alpha = 0;
        _skillName.Text = cutinInfo.SkillName ?? "";
        _skillName.Color = Color.White with { A = 0 };
    }

    public void Show(LabyrinthSpecialSkillCutinInfo info)
    {
        if (!IsEnabled)
        {
            IsShowing = false;
            _canvasGroup.Alpha = 0;
            return;
        }
        _cutinSequence?.Finish();
        IsShowing = true;
        var start = _index * info.showDelay;
        var end = start + info.positionAppearDuration + info.showDuration;
        var root = _cutinRootRectTr;
        var open = _cutinRootRectTr.Size with { X = LayoutElementRectTr.Size.X };
        Picture.MoveYTo(-_thumbInitialPositionY, info.moveThumbDuration).Delay(start + info.expandStartTime);
        _cutinSequence = new Sequence()
            .For(this)
            .At(start, root.MoveYTo(0, info.positionAppearDuration, info.positionAppearEase))
            .At(start + info.fadeStartTime, _canvasGroup.FadeTo(1, info.fadeDuration, info.fadeInEase))
            .At(start + info.expandStartTime, root.SizeTo(open, info.expandTweenDuration, info.expandEase))
            .At(start + info.showSkillNameStartTime, _skillName.FadeTo(1, info.showSkillNameTweenDuration))
            .At(start + info.flashThumbTime, _thumbFlashCover.FadeTo(1, info.flashThumbStartDuration, info.flashThumbStartEase))
            .At(
                start + info.flashThumbTime + info.flashThumbStartDuration,
                _thumbFlashCover.FadeTo(0, info.flashThumbEndDuration, info.flashThumbEndEase)
            )
            .At(end, root.MoveYTo(-_initialPositionY * info.hidePositionRate, info.positionHideDuration, info.hidePositionEase))
            .At(end, _canvasGroup.FadeTo(0, info.fadeOutDuration, info.fadeOutEase));
        foreach (var glow in _glowImages)
        {
            var wide = glow.Object.Size with { X = WIDE_GLOW };
            _cutinSequence.At(
                start + info.glowStartTime,
                glow.ColorTo(ResolveAttributeLabyrinthSpSkillCutinColor(_attr), info.glowDuration, info.glowEase)
            );
            _cutinSequence.At(
                start + info.expandGlowImageStartTime,
                glow.Object.SizeTo(wide, info.expandGlowImageTweenDuration, info.expandGlowEase)
            );
        }
        _cutinSequence.OnDone(End);
    }

    void End()
    {
        IsShowing = false;
        _canvasGroup.Alpha = 0;
        Tween.Stop(Picture);
        _cutinRootRectTr.Offset = new(0, _initialPositionY);
    }

    public static SpecialSkillCutinData? CreateUserCharacterData(string characterId) =>
        SpecialSkillCutinController.CreateUserCharacterData(characterId);

    public static Color ResolveAttributeLabyrinthSpSkillCutinColor(Attribute attr) => SpecialSkillCutin.ResolveAttributeColor(attr);
}
