namespace Velto;

/// <summary>The active skills of a weapon, one below the other.</summary>
public class ActiveSkillList : Component
{
    [Scene(4)]
    ActiveSkillDesc[] _activeSkillDescList;

    [Scene(Optional = true)]
    Label? _noSkillText;

    [Scene]
    Grid _tiles;

    /// <summary>For a narrow box: two share the width that there is, with their names on two lines.</summary>
    public void FitTiles() => _tiles.CellSize = _tiles.CellSize with { X = (Object.Size.X - _tiles.Gap.X) / 2 };

    public void UpdateData(List<IUserWeaponSkillData> skills, IActiveSkillDescDelegate? owner)
    {
        for (var i = 0; i < _activeSkillDescList.Length; i++)
        {
            var isUsed = i < skills.Count;
            _activeSkillDescList[i].Object.Active = isUsed;
            if (isUsed)
                _activeSkillDescList[i].Setup(skills[i], owner);
        }
        _noSkillText.Live?.Object.Active = skills.Count == 0;
    }
}
