namespace Velto;

/// <summary>One band of a cut-in: opens between two strokes, with a character sliding through it.</summary>
public class SpecialSkillCutin : Component
{
    static readonly Color EnemyGround = Color.Parse("8A1630");

    [Scene]
    CustomQuad _quad;

    [Scene]
    Image _growUp,
        _growDown,
        _lines,
        _cover;

    [Scene]
    VeltoRawImage _thumb;
    bool _isAllDirtyable;
    CutinMotionInfo _data = new();

    public VeltoRawImage Thumb => _thumb;
    Graphic _cutInImg => _thumb.Thumbnail;

    protected override void OnWake()
    {
        _thumb.SetShowImmediate();
        _growUp.Look = _growDown.Look = _lines.Look = Look.Duotone(Color.White);
    }

    protected override void OnFrame()
    {
        if (_isAllDirtyable)
            _quad.Redraw();
    }

    public static Color ResolveAttributeColor(Attribute attr) =>
        Color.Parse(
            attr switch
            {
                Attribute.DARK => "8D00D0",
                Attribute.EARTH => "9F4600",
                Attribute.FIRE => "FF0B00",
                Attribute.LIGHT => "FFC800",
                Attribute.WIND => "00D406",
                _ => "0064FF",
            }
        );

    /// <summary>Closed, whatever the last cut-in left.</summary>
    public void Setup(CutinMotionInfo data)
    {
        _data = data;
        Tween.Stop(this);
        Object.Active = true;
        Open(0);
        _growUp.Object.Active = _growDown.Object.Active = false;
        _cover.Alpha = 1;
        _cutInImg.Object.Scale = new(data.thumbScale);
        _cutInImg.Object.Offset = data.thumbAnchorPosition;
    }

    public void InitializeCutin(Attribute attr, bool isEnemy)
    {
        _growUp.Color = _growDown.Color = isEnemy ? new(1, 0, 0) : ResolveAttributeColor(attr);
        _lines.Color = isEnemy ? EnemyGround : GameShapes.CardColorOf(attr);
    }

    public async Routine StartCutin(bool isCross, int index)
    {
        if (index > 0)
            await Wait.Seconds(index * _data.crossDelay);
        _isAllDirtyable = true;
        _growUp.Object.Active = _growDown.Object.Active = true;
        Tween.Value(0, 1, isCross ? _data.crossCutinDuration : _data.cutinDuration, Open, _data.ease).Tag(this);
        _cover.FadeTo(0, _data.coverDuration, Ease.Linear).Tag(this);
        Slide(_cutInImg.Object, _data.thumbAnchorPosition, _data.mainImageOffset);
        Slide(_lines.Object, Vector2.Zero, -4 * _data.mainImageOffset);
        await Wait.Seconds(_data.wait);
        _isAllDirtyable = false;
    }

    public void ApplyPosition(CustomQuad quad)
    {
        quad.ltPos = _data.ltPos;
        quad.rtPos = _data.rtPos;
        quad.rbPos = _data.rbPos;
        quad.lbPos = _data.lbPos;
    }

    void Slide(SceneObject what, Vector2 to, Vector2 by)
    {
        what.Offset = to - by;
        what.MoveTo(to, _data.mainImageDuration, Ease.Linear).Tag(this);
    }

    /// <param name="part">0 is the band's middle line, 1 its whole shape.</param>
    void Open(float part)
    {
        ApplyPosition(_quad);
        var left = _quad.LDistanceY / 2 * (1 - part);
        var right = _quad.RDistanceY / 2 * (1 - part);
        _quad.ltPos.Y -= left;
        _quad.lbPos.Y += left;
        _quad.rtPos.Y -= right;
        _quad.rbPos.Y += right;
        _quad.Redraw();
        _growUp.Object.Offset = Vector2.Lerp(_data.startUpAnchorPos, _data.goalUpAnchorPos, part);
        _growUp.Object.Angle = float.Lerp(_data.startUpAngle.Z, _data.goalUpAngle.Z, part);
        _growDown.Object.Offset = Vector2.Lerp(_data._startDownAnchorPos, _data._goalDownAnchorPos, part);
        _growDown.Object.Angle = float.Lerp(_data._startDownAngle.Z, _data._goalDownAngle.Z, part);
    }
}
