using static Velto.GameState;

namespace Velto;

/// <summary>Finds the tips for the loading screen.</summary>
public class LoadingWork : BaseWork
{
    public void Init()
    {
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public List<ITipsData> GetTips(TipsCategory category) => Works.TipsDataManager.GetTipsByTipsCategory(category);
}
