namespace Velto;

/// <summary>The active skills of a weapon, one below the other.</summary>
public class ActiveSkillList : Component
{
    const int USUAL_COUNT = 4;

    [Scene(WeaponUtil.MOST_ACTIVE_SKILLS)]
    ActiveSkillDesc[] _activeSkillDescList;

    [Scene(Optional = true)]
    Label? _noSkillText;

    [Scene]
    Grid _tiles;

    public void UpdateData(List<IUserWeaponSkillData> skills, IActiveSkillDescDelegate? owner)
    {
        FitTiles(skills.Count);
        for (var i = 0; i < _activeSkillDescList.Length; i++)
        {
            var isUsed = i < skills.Count;
            _activeSkillDescList[i].Object.Active = isUsed;
            if (isUsed)
                _activeSkillDescList[i].Setup(skills[i], owner);
        }
        _noSkillText.Live?.Object.Active = skills.Count == 0;
    }

    /// <summary>There are two rows, whose tiles share the width; narrow ones have their names on two lines.</summary>
    void FitTiles(int count)
    {
        _tiles.Columns = count > USUAL_COUNT ? 3 : 2;
        var width = (Object.Size.X - _tiles.Gap.X * (_tiles.Columns - 1)) / _tiles.Columns;
        _tiles.CellSize = _tiles.CellSize with { X = width };
    }
}
