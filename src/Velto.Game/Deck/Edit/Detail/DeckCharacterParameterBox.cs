namespace Velto;

/// <summary>A character with all it carries, on three pages: its values, its own skills, and those that the player has set.</summary>
public class DeckCharacterParameterBox : CharacterParameterBox
{
    const int SKILL_PAGE = 3;

    [Scene]
    SceneObject _skillPage;

    [Scene(4)]
    DeckActiveSkillIconCell[] _chainSkillList,
        _chargeSkillList;

    IActiveSkillIconCellDelegate? _activeSkillIconCellDelegate;

    protected override void OnWake()
    {
        base.OnWake();
        _pages = [.. _pages, _skillPage];
    }

    public void Setup(IActiveSkillIconCellDelegate? activeSkillIconCellDelegate)
    {
        _activeSkillIconCellDelegate = activeSkillIconCellDelegate;
        foreach (var cell in _chainSkillList.Concat(_chargeSkillList))
            cell.Setup(activeSkillIconCellDelegate, DeckActiveSkillIconCell.DeckActiveSkillCellType.ParamBox);
    }

    public void UpdateData(IUserDeckCharacterEditData? data)
    {
        SetPagingEnable(true);
        SetupParam(data);
        SetupSkills(data);
        SetupSkillIcons(_chainSkillList, data?.ChainSet, SkillType.CHAIN);
        SetupSkillIcons(_chargeSkillList, data?.ChargeSet, SkillType.CHARGE);
    }

    void SetupParam(IUserDeckCharacterData? data)
    {
        var known = data?.Param is null ? null : data;
        ShowHead(known is not null, known?.DeckCharacterTotalPower ?? 0, known?.Rarity ?? default, known?.Attribute ?? default);
        _parameterContainer.UpdateData(known);
    }

    static void SetupSkillIcons(DeckActiveSkillIconCell[] cells, IEnumerable<IUserDeckActiveSkillSetData>? set, SkillType type)
    {
        foreach (var (index, cell) in cells.Index())
        {
            if (set?.ElementAtOrDefault(index) is { Skill: not null } entry)
                cell.UpdateData(entry);
            else
                cell.SetEmpty(type);
            cell.SetFrame(true);
        }
    }

    protected override void OnClickHandler()
    {
        if (CurrentPage == SKILL_PAGE)
            _activeSkillIconCellDelegate?.HideSkillPanel();
        base.OnClickHandler();
    }

    public void RefleshForComparison(IUserDeckCharacterEditData newData, IUserDeckCharacterEditData baseData)
    {
        _totalPower.SetAddParamStringFadeOut(newData.DeckCharacterTotalPower, baseData.DeckCharacterTotalPower);
        _parameterContainer.RefleshFadeOutForComparison(newData, baseData);
    }
}
