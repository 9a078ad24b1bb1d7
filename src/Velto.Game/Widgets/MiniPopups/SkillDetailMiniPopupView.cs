using System.Globalization;

namespace Velto;

/// <summary>What a skill does and what it costs.</summary>
public class SkillDetailMiniPopupView : CommonUIBase
{
    [Scene]
    Label _skillDescriptionText,
        _consumptionLabelText,
        _consumptionNumText;

    [Scene]
    ActiveSkillDesc _activeSkillDesc;

    public void UpdataData(ISkillData data, bool isSpecialtySkill)
    {
        _activeSkillDesc.Setup(data.SkillType, data.Category, data.Attribute, data.NameWithLevel);
        _skillDescriptionText.Text = data.Description;
        _consumptionNumText.Color = isSpecialtySkill ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White;
        if (data.SkillType == SkillType.CHARGE)
            Show("CT", data.CooldownTime, VeltoConfig.SPECIALITY_SKILL_CT_CUT_RATE);
        else if (data.SkillType == SkillType.CHAIN)
            Show("KP", data.Kp, VeltoConfig.SPECIALITY_SKILL_KP_CUT_RATE);
        else
            Log.Error($"無効なスキルタイプが指定されました SkillType:{data.SkillType}");

        void Show(string key, int value, double cut)
        {
            _consumptionLabelText.Text = I18nHelper.Get(key);
            _consumptionNumText.Text = isSpecialtySkill ? (value * (1 - cut)).ToString("G15", CultureInfo.InvariantCulture) : $"{value}";
        }
    }
}
