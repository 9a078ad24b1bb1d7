namespace Velto;

/// <summary>Up to four skills side by side with a shared explanation.</summary>
public class ActiveSkillIconList : Component
{
    [Scene(4)] ActiveSkillIconCell[] _activeSkillDescList;
    ActiveSkillDescriptionPopup? _skillDescriptionPopup;

    public void UpdateData(List<IUserWeaponSkillData>? skills)
    {
        if (_skillDescriptionPopup.Live is null) _skillDescriptionPopup = CommonUIFactory.Instance.CreateActiveSkillDescriptionPopup(Object, new(361, 134, 0));
        var popup = _skillDescriptionPopup!;
        for (var i = 0; i < _activeSkillDescList.Length; i++)
        {
            var cell = _activeSkillDescList[i];
            if (skills is null || i >= skills.Count)
            {
                cell.EmptyIcon();
                continue;
            }
            cell.Setup(skills[i]);
            cell.OnPointerEnterHandler = skill =>
            {
                popup.Show();
                popup.UpdateData(skill, 0);
            };
            cell.OnPointerExitHandler = _ => popup.Hide();
        }
    }
}
