namespace Velto;

/// <summary>The same for a weapon, with what enhancing it or breaking its limit would bring.</summary>
public class LevelContainerForWeaponCultivation : LevelContainerForCharacter
{
    [Scene(Optional = true)]
    Label? _addedExpText;

    public override void UpdateData(IUserWeaponData? userWeaponData)
    {
        base.UpdateData(userWeaponData);
        _addedExpText.Live?.Text = "";
    }

    public void UpdateData(IUserWeaponData? userWeaponData, IAddParamWeaponData? addParamWeaponData)
    {
        if (addParamWeaponData is null || string.IsNullOrEmpty(userWeaponData?.WeaponId))
        {
            Empty();
            return;
        }
        UpdateData(userWeaponData); // what it has, before what it would get
        UpdateForWeaponEnhance(
            userWeaponData.Level != addParamWeaponData.Level,
            userWeaponData.MaxLevel,
            addParamWeaponData.Level,
            addParamWeaponData.MaxExp,
            addParamWeaponData.Exp,
            userWeaponData.LimitBreak,
            addParamWeaponData.AddedExp,
            userWeaponData.Liberation
        );
    }

    public void UpdateForWeaponEnhance(
        bool isLevelup,
        int maxLevel,
        int level,
        int maxExp,
        int exp,
        int limitBreak,
        int addedExp,
        int liberate
    )
    {
        _experienceGauge.ExpectProgress = ShowRest(maxLevel, level, maxExp, exp);
        Star.Object.Active = true;
        Star.UpdateStar(limitBreak, liberate);
        if (isLevelup)
            _experienceGauge.CurrentProgress = 0;
        _levelText.Text = isLevelup ? $"<size=42><color=#FF9C00>{level}</color></size>/{maxLevel}" : $"<size=42>{level}</size>/{maxLevel}";
        if (_addedExpText.Live is not { } added)
            return;
        added.Object.Active = addedExp != 0 && level != maxLevel;
        added.Text = $"+{addedExp:N0}";
    }

    public void UpdateData(IUserWeaponData? baseWeapon, IUserWeaponData? expectedWeapon)
    {
        if (string.IsNullOrEmpty(baseWeapon?.WeaponId) || string.IsNullOrEmpty(expectedWeapon?.WeaponId))
            Empty();
        else
            UpdateForWeaponLimitBreak(
                baseWeapon.MaxLevel,
                expectedWeapon.MaxLevel,
                baseWeapon.Level,
                baseWeapon.MaxExp,
                baseWeapon.Exp,
                baseWeapon.LimitBreak,
                expectedWeapon.LimitBreak
            );
    }

    public void UpdateForWeaponLimitBreak(
        int maxLevel,
        int expectedMaxLevel,
        int level,
        int maxExp,
        int exp,
        int currentLimitBreak,
        int expectedLimitBreak
    )
    {
        _experienceGauge.ExpectProgress = ShowRest(maxLevel, level, maxExp, exp);
        _levelText.Text =
            maxLevel < expectedMaxLevel
                ? $"<size=42>{level}</size>/<color=#FF9C00>{expectedMaxLevel}</color>"
                : $"<size=42>{level}</size>/{maxLevel}";
        Star.Object.Active = true;
        Star.UpdateExpectedStar(currentLimitBreak, expectedLimitBreak);
        _addedExpText.Live?.Object.Active = false;
    }

    public override void Empty()
    {
        base.Empty();
        _addedExpText.Live?.Object.Active = false;
    }
}
