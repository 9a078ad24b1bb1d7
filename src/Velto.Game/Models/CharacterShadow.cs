namespace Velto;

/// <summary>The soft disc on the ground that stays below a character's waist.</summary>
public class CharacterShadow : Component
{
    float _shadowY;
    Model? _renderer;

    public SceneObject? SklWaist { get; set; }

    protected override void OnWake() =>
        _renderer = Packaged.Load<Template>(nameof(CharacterShadow))?.Create(Object).AllBelow<Model>().FirstOrDefault();

    public void Show() => _renderer.Live?.Visible = true;

    public void Hide() => _renderer.Live?.Visible = false;

    public void SetShadowY(float value) => _shadowY = value;

    protected override void OnLateFrame()
    {
        if (SklWaist.Live is not { } waist)
            return;
        Object.WorldPosition = waist.WorldPosition with { Y = 0 };
        Object.Position = Object.Position with { Y = _shadowY };
    }
}
