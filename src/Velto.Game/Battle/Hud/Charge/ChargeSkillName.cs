namespace Velto;

/// <summary>Sends the name of a charge skill across the screen on a band: the player's from the right, a boss's larger from the left.</summary>
public class ChargeSkillName : InGameViewModuleBase
{
    const float Away = 500,
        Step = 0.2f;
    static readonly Vector3 Folded = new(1, 0, 1);

    [Scene]
    Image _bg;

    [Scene]
    Label _text;

    [Scene]
    Gradient _gradient;
    Tween? _seq;

    protected override void OnWake()
    {
        _gradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, [Color.Parse("E0203C"), Color.Parse("38083C")]);
        _gradient.Enabled = false;
        Fold();
    }

    public static Color ResolveBgColor(Attribute attr) =>
        attr switch
        {
            Attribute.DARK => Color.Bytes(151, 21, 116),
            Attribute.EARTH => Color.Bytes(123, 78, 0),
            Attribute.FIRE => Color.Bytes(255, 0, 0),
            Attribute.LIGHT => Color.Bytes(252, 255, 0),
            Attribute.WATER => Color.Bytes(0, 72, 255),
            Attribute.WIND => Color.Bytes(12, 102, 0),
            _ => Color.White,
        };

    public virtual void ShowChargeSkillName(string skillName, Attribute attr) => Show(skillName, ResolveBgColor(attr), isPlayer: true);

    public virtual void ShowEnemyChargeSkillName(string skillName) => Show(skillName, Color.White, isPlayer: false);

    public void ShowAnimation(bool isPlayer) =>
        _seq = new Sequence()
            .At(0, _bg.Object.ScaleTo(Vector3.One, Step, Ease.OutExpo))
            .At(0.3f, _text.FadeTo(1, Step, Ease.OutExpo))
            .At(0.3f, _text.Object.MoveXTo(0, Step, Ease.OutExpo))
            .At(0.5f, _text.Object.MoveXTo(isPlayer ? -Away : Away, 0.6f, Ease.InExpo))
            .At(0.9f, _bg.Object.ScaleTo(Folded, Step, Ease.InExpo))
            .At(0.9f, _text.FadeTo(0, Step, Ease.InExpo))
            .OnDone(Fold);

    void Show(string skillName, Color color, bool isPlayer)
    {
        _seq?.Finish();
        _gradient.Enabled = !isPlayer;
        _text.Enabled = _bg.Enabled = true;
        _bg.Color = color;
        _bg.Object.Size = _bg.Object.Size with { Y = isPlayer ? 71 : 120 };
        _text.Text = skillName;
        _text.Object.Offset = new(isPlayer ? Away : -Away, 0);
        _text.Style = _text.Style with { Size = isPlayer ? 54 : 80 };
        ShowAnimation(isPlayer);
    }

    void Fold()
    {
        _text.Enabled = _bg.Enabled = false;
        _text.Alpha = 0;
        _bg.Object.Scale = Folded;
    }
}
