namespace Velto;

public partial class RewardListItem : TableCell
{
    public void Setup(IReward reward, Action<IReward>? onShowPresentDetailPopup) => throw new NotImplementedException();
}
