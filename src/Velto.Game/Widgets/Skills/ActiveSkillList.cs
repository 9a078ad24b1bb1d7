namespace Velto;

/// <summary>The active skills of a weapon, one below the other.</summary>
public class ActiveSkillList : Component
{
    const int USUAL_COUNT = 4;
    const float NARROWEST_WITH_NAME = 250;

    [Scene(WeaponUtil.MOST_ACTIVE_SKILLS)]
    ActiveSkillDesc[] _activeSkillDescList;

    [Scene(Optional = true)]
    Label? _noSkillText;

    [Scene]
    Grid _tiles;

    public void UpdateData(List<IUserWeaponSkillData> skills, IActiveSkillDescDelegate? owner)
    {
        var hasNames = FitTiles(skills.Count);
        for (var i = 0; i < _activeSkillDescList.Length; i++)
        {
            var isUsed = i < skills.Count;
            _activeSkillDescList[i].Object.Active = isUsed;
            if (isUsed)
                _activeSkillDescList[i].Setup(skills[i], owner, hasNames);
        }
        _noSkillText.Live?.Object.Active = skills.Count == 0;
    }

    /// <summary>There are two rows, whose tiles share the width; or one of icons, where a fifth leaves no room for names.</summary>
    /// <returns>Whether there is room.</returns>
    bool FitTiles(int count)
    {
        _tiles.Columns = count > USUAL_COUNT ? 3 : 2;
        var hasNames = TileWidth() >= NARROWEST_WITH_NAME;
        if (!hasNames)
            _tiles.Columns = count;
        _tiles.CellSize = _tiles.CellSize with { X = TileWidth() };
        return hasNames;
    }

    float TileWidth() => (Object.Size.X - _tiles.Gap.X * (_tiles.Columns - 1)) / _tiles.Columns;
}
