namespace Velto;

/// <summary>The name of one charge skill. The list makes room for it, and closes again behind it.</summary>
public class LabyrinthChargeSkillNameElement : InGamePoolableObject
{
    const float AWAY = 1200,
        HEIGHT = 80,
        ROOM_DURATION = 0.2f,
        SLIDE_DURATION = 0.3f,
        FADE_DURATION = 0.2f,
        STAY_DURATION = 0.8f;

    [Scene]
    Image _bgImage;

    [Scene]
    Label _skillNameText;

    [Scene]
    SceneObject _childRectTr;

    [Scene]
    Gradient _gradient;

    SceneObject _layoutElement => Object;

    protected override void OnWake() =>
        _gradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, [Color.Parse("E0203C"), Color.Parse("38083C")]);

    public void Initialize(bool isPlayer)
    {
        _layoutElement.SetHeight(0);
        _childRectTr.Offset = new(isPlayer ? AWAY : -AWAY, 0);
        _gradient.Enabled = !isPlayer;
    }

    public void Show(string skillName, Color attrColor, SceneObject parent, bool isPlayer)
    {
        _skillNameText.Text = skillName;
        _bgImage.Color = attrColor with { A = 0 };
        _skillNameText.Alpha = 0;
        Object.Parent = parent;
        Object.Scale = Vector3.One;
        new Sequence()
            .For(this)
            .Then(HeightTo(HEIGHT))
            .Then(_childRectTr.MoveXTo(0, SLIDE_DURATION))
            .With(_bgImage.FadeTo(1, FADE_DURATION))
            .With(_skillNameText.FadeTo(1, FADE_DURATION))
            .Pause(STAY_DURATION)
            .Then(_childRectTr.MoveXTo(isPlayer ? -AWAY : AWAY, SLIDE_DURATION, Ease.InQuad))
            .With(_bgImage.FadeTo(0, FADE_DURATION))
            .With(_skillNameText.FadeTo(0, FADE_DURATION))
            .Then(HeightTo(0))
            .OnDone(() => IsUse = Object.Active = false);
    }

    Tween HeightTo(float height) => _layoutElement.SizeTo(_layoutElement.Size with { Y = height }, ROOM_DURATION);
}
