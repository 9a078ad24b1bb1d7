using static Velto.GameState;

namespace Velto;

/// <summary>The player's characters, the newest first.</summary>
[Spare]
public class CharacterListWork : BaseWork
{
    public IUserCharacterData[]? CharacterList { get; private set; }

    public void Init()
    {
        CharacterList = Works.UserCharacterDataManager.IsEmptyData()
            ? null
            : [.. Utility.Sort(Works.UserCharacterDataManager.GetAllDataList(), Sortkey.CREATE, SortType.DESC)];
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }
}
