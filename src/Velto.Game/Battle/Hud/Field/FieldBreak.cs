namespace Velto;

/// <summary>The large word that crashes onto the field when an enemy's stance breaks.</summary>
public class FieldBreak : Component
{
    [Scene]
    Image _breakText;

    [Scene]
    SceneObject _behind;
    Tween? _breakSeq;

    protected override void OnWake() => _breakText.Enabled = false;

    public void Show()
    {
        _breakSeq?.Stop();
        _breakText.Enabled = true;
        _breakText.Object.Scale = new(3);
        _breakText.Color = Color.White;
        _breakText.Object.Alpha = 0; // while it is huge and white it would hide the blow
        _breakSeq = new Sequence()
            .For(this)
            .At(0, _breakText.Object.ScaleTo(1, 0.4f, Ease.InExpo))
            .At(0, _breakText.ColorTo(Color.Black, 0.4f, Ease.InExpo))
            .At(0, _breakText.Object.FadeTo(1, 0.4f, Ease.InQuart))
            .At(0.3f, Strike)
            .Pause(1)
            .Then(() => _breakText.Enabled = false);
    }

    void Strike()
    {
        _behind.PlayHudEffect(EffectDefine.EF_UI_BREAK, scale: 1000);
        InGameView.World.TryShake(CameraShakeState.BREAK);
        InGameView.UI.FlashDisplay();
    }
}
