using static Velto.GachaDefine;

namespace Velto;

/// <summary>The ring of stone tablets: they gather, turn about their middle, and light up one rarity after the other.</summary>
public class GachaSekibanController : Component
{
    [Scene]
    GachaSekibanContainer _container;

    readonly GachaRarityChangePatternParamter _rarityChangeParameter = GachaRarityChangePatternParamter.Default;
    float _angle;
    GachaSekibanModel? _model;
    GachaSekibanState? _toldState;

    /// <summary>Both belong to the timelines while the ring turns; the speed is in degrees a second.</summary>
    public float SekibanRadius { get; set; } = 5;
    public float RotateSpeed { get; set; }

    /// <summary>What rises and sinks with all tablets.</summary>
    public SceneObject Ring => _container.Object;

    public int Count => _model?.TotalSekibanNum ?? 0;

    public GachaSekibanTemplateData Looks => _container.Looks;

    public void Setup(List<GachaFacilityModel.GachaData> data, GachaLabelType fixedLabel)
    {
        Initialize(data, fixedLabel);
        _toldState = null;
    }

    public void Initialize(List<GachaFacilityModel.GachaData> data, GachaLabelType fixedLabel)
    {
        RotateSpeed = _angle = 0;
        Ring.WorldPosition = Vector3.Zero;
        Ring.Rotation = Quaternion.Identity;
        _model = new(data, _rarityChangeParameter.parameter, fixedLabel);
        _container.Setup(_model.SekibanRarityChangeDataList);
        _model.SetSekibanState(GachaSekibanState.IDLE);
    }

    protected override void OnFrame()
    {
        if (_model is not { } model)
            return;
        if (_toldState != model.SekibanState)
        {
            _toldState = model.SekibanState;
            _container.ChangeState(model.SekibanState);
        }
        _container.ChangeRadius(SekibanRadius);
        if (model.SekibanState != GachaSekibanState.CIRCLE)
            return;
        _angle += RotateSpeed * Clock.Delta;
        Ring.Rotation = Turn.Degrees(0, _angle, 0);
    }

    public void MoveToSekibanCirclePosition()
    {
        if (_model is not { } model)
            return;
        model.SetSekibanState(GachaSekibanState.MOVING_CIRCLE_POSITION);
        var arrived = 0;
        _container.ChangeRadius(SekibanRadius);
        _container.MoveCirclePosition(() =>
        {
            if (++arrived == model.TotalSekibanNum)
                model.SetSekibanState(GachaSekibanState.CIRCLE);
        });
    }

    public void ChangeState(GachaSekibanState state) => _model?.SetSekibanState(state);

    public void ChangeRarity() => _container.ChangeRarity();

    public void ShowLightUpEffect() => _container.PlaySekibanLight();

    public void TwirlSekibanAnimation(int twirlNum, float duration) => _container.TwirlSekibanAnimation(twirlNum, duration);

    public void ShowSekibanMoveEffect() => _container.ShowSekibanMoveEffect();

    public void HideSekibanMoveEffect() => _container.HideSekibanMoveEffect();

    public void ShowPedestal() => _container.ShowPedestal();

    public void HidePedestal() => _container.HidePedestal();

    public void CutOffPedestalFromSekiban() => _container.CutOffPedestalFromSekiban();

    public void ForceCompleteWorkingTween() => _container.ForceCompleteWorkingTween();
}
