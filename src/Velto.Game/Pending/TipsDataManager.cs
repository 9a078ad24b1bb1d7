namespace Velto;

public partial class TipsDataManager
{
    // True as long as no tips are loaded; the loading screen asks from the first moment.
    public List<ITipsData> GetTipsByTipsCategory(TipsCategory category) => [];
}
