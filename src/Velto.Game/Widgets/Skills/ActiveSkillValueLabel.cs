namespace Velto;

/// <summary>What a skill costs or how long it rests; orange and blinking when the deck makes it cheaper.</summary>
public class ActiveSkillValueLabel : Component
{
    static readonly Color SPECIALTY_NUMBER_COLOR = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR,
        DEFAULT_NUMBER_COLOR = Color.White;

    [Scene]
    Label _restingValue,
        _skillValue;

    [Scene(Optional = true)]
    BlinkAttention? _blinkAttention;
    bool _isSpeciality;

    protected override void OnEnabled()
    {
        if (_isSpeciality)
            PlayBlinkAttension();
        else
            StopBlinkAttension();
    }

    protected override void OnDisabled() => StopBlinkAttension();

    public void UpdateData(IUserDeckActiveSkillSetData? data)
    {
        if (data is not null)
            UpdateData(data.Skill, data.SpecialtySkillCutValue);
    }

    public void UpdateData(ISkillData? skill, int cut)
    {
        if (skill is null)
            return;
        var value = skill.SkillType switch
        {
            SkillType.CHAIN => skill.Kp,
            SkillType.CHARGE => skill.CooldownTime,
            _ => 0,
        };
        UpdateData(cut > 0 ? value - cut : value, cut > 0);
    }

    public void UpdateData(int number, bool isSpeciality)
    {
        _isSpeciality = isSpeciality;
        _skillValue.Text = $"{number}";
        _skillValue.Color = isSpeciality ? SPECIALTY_NUMBER_COLOR : DEFAULT_NUMBER_COLOR;
        _restingValue.Text = _skillValue.Text;
        _restingValue.Color = _skillValue.Color;
        _restingValue.Object.Active = isSpeciality;
        if (isSpeciality)
            PlayBlinkAttension();
        else
            StopBlinkAttension();
    }

    public void PlayBlinkAttension() => _blinkAttention.Live?.Play();

    public void StopBlinkAttension() => _blinkAttention.Live?.Stop();
}
