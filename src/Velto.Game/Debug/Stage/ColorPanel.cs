namespace Velto.Tools;

/// <summary>Chooses the colour behind everything.</summary>
public class ColorPanel : Component
{
    static readonly Color Green = new(0, 1, 0),
        Gray = new(0.5f, 0.5f, 0.5f);

    [Scene]
    Slider _rSlider,
        _gSlider,
        _bSlider;

    [Scene]
    VeltoButtonBase _greenButton,
        _glayButton,
        _whiteButton,
        _blackButton;

    Camera _uiCamera = null!;

    Color Background
    {
        get => _uiCamera.Background ?? Color.Black;
        set => _uiCamera.Background = value;
    }

    internal void Connect(Camera camera)
    {
        _uiCamera = camera;
        Init();
    }

    public void Init()
    {
        var shown = Background;
        foreach (var (slider, value) in ((Slider, float)[])[(_rSlider, shown.R), (_gSlider, shown.G), (_bSlider, shown.B)])
        {
            slider.Min = 0;
            slider.Max = 1;
            slider.Value = value;
        }
    }

    protected override void OnEnabled()
    {
        _rSlider.Changed += ChangeRValue;
        _gSlider.Changed += ChangeGValue;
        _bSlider.Changed += ChangeBValue;
        _greenButton.OnClickHandler = GreenBackground;
        _whiteButton.OnClickHandler = WhiteBackground;
        _blackButton.OnClickHandler = BlackBackground;
        _glayButton.OnClickHandler = GrayBackground;
    }

    protected override void OnDisabled()
    {
        _rSlider.Changed -= ChangeRValue;
        _gSlider.Changed -= ChangeGValue;
        _bSlider.Changed -= ChangeBValue;
        foreach (var button in (VeltoButtonBase[])[_greenButton, _whiteButton, _blackButton, _glayButton])
            button.OnClickHandler = null;
    }

    public void ChangeRValue(float val) => Background = Background with { R = val };

    public void ChangeGValue(float val) => Background = Background with { G = val };

    public void ChangeBValue(float val) => Background = Background with { B = val };

    public void GreenBackground() => Paint(Green);

    public void BlackBackground() => Paint(Color.Black);

    public void GrayBackground() => Paint(Gray);

    public void WhiteBackground() => Paint(Color.White);

    void Paint(Color color)
    {
        Background = color;
        Init();
    }
}
