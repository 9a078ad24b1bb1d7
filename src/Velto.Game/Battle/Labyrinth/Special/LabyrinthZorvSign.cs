namespace Velto;

/// <summary>The arrow that invites to flick a character's picture upwards.</summary>
public class LabyrinthZorvSign : Component
{
    const string STATE = "ZorvText";
    const float RISE_DURATION = 0.3f,
        JOIN_RISE_DURATION = 0.6f,
        SPARK_SCALE = 100;
    static readonly Color LABYRINTH_ZORV_ARROW_COLOR = Color.Bytes(255, 204, 0),
        LABYRINTH_OK_ARROW_COLOR = Color.Bytes(255, 119, 221);

    [Scene]
    SceneObject _root,
        _zorvText;

    [Scene]
    Image _arrow,
        _okImage;

    [Scene]
    Animator _textAnimator;

    readonly int _randValue = 200;
    readonly Vector2 _okArrowAnchoredPos = new(0, 22),
        _okArrowSizeDelta = new(84, 84),
        _zorvArrowAnchoredPos = new(0, 60),
        _zorvArrowSizeDelta = new(96, 96);
    ZorvArrowType? _shown;

    SceneObject _zorvGroup => _zorvText;

    protected override void OnWake()
    {
        _textAnimator.Name(STATE, Spring);
        Hide();
    }

    public void Show(ZorvArrowType type)
    {
        if (_shown == type)
            return;
        if (type == ZorvArrowType.OK)
            ShowOk();
        else
            ShowZorv();
    }

    public void ShowOk()
    {
        Begin(ZorvArrowType.OK, LABYRINTH_OK_ARROW_COLOR, _okArrowAnchoredPos, _okArrowSizeDelta);
        _okImage.Object.ScaleTo(1.15f, RISE_DURATION, Ease.OutSine).Repeat();
        _arrow.Object.MoveYTo(60, RISE_DURATION, Ease.OutSine).Repeat();
        _arrow.FadeTo(0, RISE_DURATION, Ease.OutSine).Repeat();
    }

    public void ShowZorv()
    {
        Begin(ZorvArrowType.ZORV, LABYRINTH_ZORV_ARROW_COLOR, _zorvArrowAnchoredPos, _zorvArrowSizeDelta);
        _textAnimator.Play(STATE);
        _zorvGroup.Alpha = 1;
        _arrow.Object.MoveYTo(200, JOIN_RISE_DURATION, Ease.OutSine).Repeat();
        _arrow.FadeTo(0, JOIN_RISE_DURATION, Ease.OutSine).Repeat();
        _zorvGroup.FadeTo(0.6f, 0.2f, Ease.OutSine).Repeat();
        _root.Shake(JOIN_RISE_DURATION, new(5, 5, 0)).Repeat();
        var moment = GameRandom.Range(0, _randValue);
        DelayedCall.Execute(moment / 1000f, () => PlaySpark(moment), this);
    }

    void PlaySpark(int angle) =>
        EffectViewManager.Instance.PlayEffectOnUI(
            Object,
            EffectDefine.EF_UI_SKILLFLASH_01,
            new(0, angle, 0),
            SPARK_SCALE,
            duration: 0,
            isMute: true
        );

    void Begin(ZorvArrowType type, Color color, Vector2 place, Vector2 size)
    {
        StopTweens();
        _shown = type;
        _zorvText.Active = type == ZorvArrowType.ZORV;
        _okImage.Enabled = type == ZorvArrowType.OK;
        _root.Active = _arrow.Object.Active = true;
        _root.Offset = default;
        _arrow.Color = color;
        _arrow.Object.Offset = place;
        _arrow.Object.Size = size;
    }

    public void Hide()
    {
        StopTweens();
        _shown = null;
        _root.Active = _arrow.Object.Active = false;
    }

    Tween Spring()
    {
        _zorvGroup.Scale = new(0.3f);
        return _zorvGroup.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    void StopTweens()
    {
        InGameTweenUtility.KillAllTweens(false, _okImage.Object, _root, _zorvGroup, _arrow, _arrow.Object);
        _okImage.Object.Scale = Vector3.One;
    }
}
