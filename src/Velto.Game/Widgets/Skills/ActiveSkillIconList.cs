namespace Velto;

/// <summary>Up to four skills side by side with a shared explanation.</summary>
[Spare]
public class ActiveSkillIconList : Component
{
    [Scene(4)]
    ActiveSkillIconCell[] _activeSkillDescList;

    [Scene]
    SceneObject _popupPlace;
    ActiveSkillDescriptionPopup? _skillDescriptionPopup;

    public void UpdateData(List<IUserWeaponSkillData>? skills)
    {
        if (_skillDescriptionPopup.Live is null)
            _skillDescriptionPopup = CommonUIFactory.Instance.CreateActiveSkillDescriptionPopup(_popupPlace, null);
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
