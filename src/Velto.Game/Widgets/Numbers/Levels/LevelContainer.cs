namespace Velto;

/// <summary>Level, stars and experience of a character or a weapon.</summary>
public class LevelContainer : Component
{
    protected static readonly Color LevelMaxColor = new(1, 0.61f, 0);

    [Scene]
    protected Label _levelText,
        _remainExpText;

    [Scene]
    protected SceneObject _starContainer;

    [Scene]
    protected ExperienceGauge _experienceGauge;
    CommonDegreeStar? _star;

    public CommonDegreeStar Star => _star.Live ?? (_star = SetCommonDegreeStar());

    protected virtual CommonDegreeStar SetCommonDegreeStar() =>
        CommonUIFactory.Instance.CreateCommonDegreeStar(_starContainer, CommonDegreeStar.CommonDegreeStarType.DETAIL, 0, 0);

    public void UpdateData(IUserCharacterData? data)
    {
        if (string.IsNullOrEmpty(data?.CharacterId))
            Empty();
        else
            UpdateView(data.MaxLevel, data.Level, data.MaxExp, data.Exp, data.LimitBreak, 0);
    }

    public void UpdateData() => Empty();

    public virtual void UpdateData(IUserWeaponData? userWeaponData)
    {
        if (string.IsNullOrEmpty(userWeaponData?.WeaponId))
            Empty();
        else
            UpdateView(
                userWeaponData.MaxLevel,
                userWeaponData.Level,
                userWeaponData.MaxExp,
                userWeaponData.Exp,
                userWeaponData.LimitBreak,
                userWeaponData.Liberation
            );
    }

    public void UpdateView(int maxLevel, int level, int maxExp, int exp, int limitBreak, int liberate)
    {
        _experienceGauge.CurrentProgress = ShowRest(maxLevel, level, maxExp, exp);
        _experienceGauge.ExpectProgress = 0;
        _levelText.Text = $"<size=42>{level}</size>/{maxLevel}";
        Star.Object.Active = true;
        Star.UpdateStar(limitBreak, liberate);
    }

    /// <summary>Returns how full the gauge is.</summary>
    protected float ShowRest(int maxLevel, int level, int maxExp, int exp)
    {
        var isMax = level == maxLevel;
        _levelText.Color = isMax ? LevelMaxColor : Color.White;
        _remainExpText.Object.Active = !isMax;
        if (isMax)
            return 1;
        _remainExpText.Text = I18nHelper.Get("NEED_EXP", maxExp - exp);
        return maxExp <= 0 ? 0 : (float)exp / maxExp;
    }

    public void SetLevel(int level, int maxLevel) => _levelText.Text = $"{level}/{maxLevel}";

    public virtual void Empty()
    {
        _levelText.Color = Color.White;
        _levelText.Text = " -";
        Star.Object.Active = false;
        _experienceGauge.CurrentProgress = _experienceGauge.ExpectProgress = 0;
        _remainExpText.Object.Active = false;
    }
}
