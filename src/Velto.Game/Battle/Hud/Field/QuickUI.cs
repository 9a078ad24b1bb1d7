namespace Velto;

/// <summary>A word that passes by when a chain was continued quickly.</summary>
[Spare]
public class QuickUI : Component
{
    const float Away = 100,
        MoveTime = 0.3f,
        Leaves = 0.7f;

    [Scene]
    Image _quickImg;
    Tween? _seq;

    protected override void OnWake() => _quickImg.Enabled = false;

    public void ShowQuick()
    {
        _seq?.Stop();
        _quickImg.Enabled = true;
        _quickImg.Object.Offset = new(-Away, 0);
        _quickImg.Color = Color.White with { A = 0 };
        _seq = new Sequence()
            .At(0, _quickImg.Object.MoveXTo(0, MoveTime, Ease.InOutQuart))
            .At(0, _quickImg.FadeTo(1, MoveTime, Ease.Linear))
            .At(Leaves, _quickImg.Object.MoveXTo(Away, MoveTime, Ease.OutQuart))
            .At(Leaves, _quickImg.FadeTo(0, MoveTime, Ease.Linear))
            .Then(() => _quickImg.Enabled = false);
    }
}
