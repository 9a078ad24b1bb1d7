namespace Velto;

/// <summary>Shows one after the other who and what a page is about.</summary>
public class GachaFeature : Component
{
    public enum AnimType
    {
        NONE,
        LEFT,
        RIGHT,
    }

    const float StaySeconds = 8;

    [Scene]
    GachaFeatureCharacter _character;

    [Scene]
    GachaFeatureWeapon _weapon;

    [Scene]
    GachaFeatureDetail _detailPanel;

    [Scene]
    SceneObject _bg;

    [Scene]
    VeltoButtonBase _nextButton;

    /// <summary>Which side of which feature the player wants to know more about.</summary>
    public Action<FeatureMode, int>? OnShowDetail;

    FeatureMode _mode,
        _displayType;
    List<IGachaSetFeatureData> _featureDataList = [];
    Routine? _SwitchFeatureRoutine;
    int _index = -1;
    bool _isShowing;

    /// <summary>Behind the last comes the first.</summary>
    public int Index
    {
        get => _index;
        set
        {
            if (_index != value)
                _index = value % Math.Max(1, _featureDataList.Count);
        }
    }

    protected override void OnWake()
    {
        _detailPanel.Setup();
        _weapon.Setup();
        _character.Setup();
        _detailPanel.OnSwitchDetail = () =>
        {
            _mode = _mode == FeatureMode.CHARACTER ? FeatureMode.WEAPON : FeatureMode.CHARACTER;
            SwitchFeature(true);
        };
        _nextButton.OnClickHandler = Next;
        _bg.Scale = new(1, 0, 1);
        Hide();
    }

    public void UpdateData(List<IGachaSetFeatureData>? features)
    {
        _featureDataList = features ?? [];
        _index = -1;
        _mode = FeatureMode.CHARACTER;
        _detailPanel.OnShowDetail = () => OnShowDetail?.Invoke(_displayType, _index);
    }

    public void Show()
    {
        _isShowing = true;
        _nextButton.Object.Active = _featureDataList.Count > 0;
        Next();
    }

    public void Next()
    {
        if (!_isShowing || _featureDataList.Count == 0)
            return;
        Index = _index + 1;
        SwitchFeature(false);
    }

    public void Hide()
    {
        _SwitchFeatureRoutine?.Stop();
        _SwitchFeatureRoutine = null;
        _character.Hide();
        _weapon.Reset();
        _detailPanel.Hide();
        OpenBackdrop(0, 0.1f);
        _isShowing = _nextButton.Object.Active = false;
    }

    Tween OpenBackdrop(float scale, float seconds)
    {
        Tween.Stop(_bg);
        return _bg.ScaleTo(new Vector3(1, scale, 1), seconds, Ease.OutQuint);
    }

    /// <param name="isSwitchDetail">The other side of the same feature: its backdrop stays.</param>
    public void SwitchFeature(bool isSwitchDetail)
    {
        _displayType = _featureDataList.GetSafeValue(_index)?.FeaturedCharacter is null ? FeatureMode.WEAPON : _mode;
        _SwitchFeatureRoutine?.Stop();
        _SwitchFeatureRoutine = Run(Switch(isSwitchDetail));
    }

    async Routine Switch(bool isSwitchDetail)
    {
        _character.Hide();
        _weapon.Reset();
        if (!isSwitchDetail)
            OpenBackdrop(0, 0.15f);
        _detailPanel.Hide();
        await Wait.Seconds(0.2f);

        var feature = _featureDataList.GetSafeValue(_index);
        var isLoaded = false;
        var isShown = false;
        if (_displayType == FeatureMode.WEAPON)
        {
            _detailPanel.UpdateDataWeapon(feature);
            _weapon.UpdateData(feature?.FeaturedWeapon, () => isLoaded = true);
        }
        else
        {
            _detailPanel.UpdateDataCharacter(feature);
            _character.UpdateData(feature?.FeaturedCharacter, feature?.FeaturedWeapon, () => isLoaded = true);
        }
        await Wait.Until(() => isLoaded);

        if (!isSwitchDetail)
            await OpenBackdrop(1, 0.15f);
        _detailPanel.Show(isSwitchDetail);
        await Wait.Seconds(0.1f);
        if (_displayType == FeatureMode.WEAPON)
            _weapon.Show(() => isShown = true);
        else
            _character.Show(() => isShown = true);
        await Wait.Seconds(StaySeconds);
        await Wait.Until(() => isShown);
        if (_featureDataList.Count > 1)
            Next();
    }
}
