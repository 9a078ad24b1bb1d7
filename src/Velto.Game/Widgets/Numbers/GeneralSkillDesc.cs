namespace Velto;

/// <summary>Describes one skill: what kind it is, its name, what it does, and why it isn't there yet.</summary>
public class GeneralSkillDesc : Component
{
    static readonly Color _attentionColor = new(0.5f, 0.5f, 0.5f),
        _nameColor = Color.White,
        _descColor = Color.Bytes(207, 207, 202);

    [Scene]
    Label _title,
        _name,
        _desc;

    [Scene(Optional = true)]
    Label? _attention;

    [Scene(Optional = true)]
    SceneObject? _attentionArea;

    static string Empty => I18nHelper.Get("EMPTY_LABEL");

    public void Setup(string title) => _title.Text = title;

    public void Setup(SkillType type, bool isCharacter)
    {
        var key = type switch
        {
            SkillType.CHAIN => "CHAIN_SKILL",
            SkillType.CHARGE => "CHARGE_SKILL",
            SkillType.PASSIVE => isCharacter ? "PASSIVE_SKILL" : "SKILL_AUTO",
            SkillType.SPECIAL => "SPECIAL_SKILL",
            _ => null,
        };
        _title.Text = key is null ? "" : I18nHelper.Get(key);
    }

    public void Refresh(string? name, string? desc, string attention)
    {
        _name.Text = name ?? Empty;
        _desc.Text = desc ?? Empty;
        _attention.Live?.Text = attention;
    }

    public void Refresh(string? name, string? desc, bool enableAttention, bool enableAttentionTextColor)
    {
        _name.Text = name ?? Empty;
        _desc.Text = desc ?? Empty;
        if (_attentionArea.Live is not { } area)
            return;
        area.Active = enableAttention;
        var isGreyed = enableAttention && enableAttentionTextColor;
        _name.Color = isGreyed ? _attentionColor : _nameColor;
        _desc.Color = isGreyed ? _attentionColor : _descColor;
    }

    public void RefreshCharacterPassiveSkill(IUserCharacterData data)
    {
        if (data.PassiveSkill is { } skill)
            Refresh(skill.NameWithLevel, skill.Description, "");
        else
            Refresh(FirstOf(data)?.Name, FirstOf(data)?.Description, I18nHelper.Get("CHARACTER_DETAIL_POPUP_PASSIVE_LOCK_MESSAGE"));
    }

    public void RefreshCharacterPassiveSkillWithAttentionArea(IUserCharacterData data)
    {
        if (data.PassiveSkill is { } skill)
            Refresh(skill.NameWithLevel, skill.Description, false, false);
        else if (FirstOf(data) is { } later)
            Refresh(later.Name, later.Description, true, true);
        else
            Refresh(null, null, false, false); // an empty chair learns nothing
    }

    static ISkillData? FirstOf(IUserCharacterData data) => data.PassiveSkillAcquirements?.FirstOrDefault()?.Skill;

    public void RefreshWeaponPassiveSkill(IUserWeaponData data) =>
        Refresh(data.PassiveSkill?.NameWithLevel ?? "-", data.PassiveSkill?.Description ?? "-", "");
}
