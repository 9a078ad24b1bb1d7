namespace Velto;

/// <summary>Colours an own KP gauge: red while it can't pay for the next blow, bright within a chain.</summary>
sealed class KpColors(ChangeGradientColor gradient)
{
    const float DURATION = 0.2f;

    static readonly (Color Base, Color Sub) Enough = (Color.Bytes(0, 183, 254), Color.Bytes(3, 248, 213)),
        Short = (Color.Bytes(255, 20, 20), Color.Bytes(200, 50, 50)),
        OnChain = (Color.Bytes(187, 255, 255), Color.Bytes(187, 255, 255));

    float _currentChainRequireKpRatio;
    bool _isEnableExecuteChain;
    int _currentChainGear;

    public void ChangeSkill(ISkillData? skill)
    {
        if (skill is not null)
            _currentChainRequireKpRatio = (float)skill.Kp / InGameDefine.MAX_KP;
    }

    public void ChangeGear(int gear)
    {
        _currentChainGear = gear;
        if (_isEnableExecuteChain)
            Show();
    }

    public void ChangeRatio(float ratio)
    {
        var isEnough = ratio >= _currentChainRequireKpRatio;
        if (isEnough == _isEnableExecuteChain)
            return;
        _isEnableExecuteChain = isEnough;
        Show();
    }

    public void Reset() => Set(Enough.Base, Enough.Sub);

    public void Set(Color baseColor, Color subColor)
    {
        gradient.CompleteTween();
        gradient.SetColor(baseColor, subColor);
    }

    void Show()
    {
        var colors =
            !_isEnableExecuteChain ? Short
            : _currentChainGear != 0 ? OnChain
            : Enough;
        gradient.TweenColor(colors.Base, colors.Sub, DURATION);
    }
}
