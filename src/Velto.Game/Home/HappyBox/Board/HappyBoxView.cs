namespace Velto;

/// <summary>Shows the daily box over the menus while there is one to show.</summary>
public class HappyBoxView : HappyBoxViewBase
{
    [Scene] Template<HappyBox> _happyBoxTemplate;
    HappyBox? _happyBoxView;

    protected override void UserHappyBoxDataChanged(HappyBoxDisplayData? data)
    {
        if (data?.UserHappyBoxData is null)
        {
            _happyBoxView.Live?.Object.Destroy();
            _happyBoxView = null;
            return;
        }
        ExecuteVisibleHappyBoxConnecting(true);
        var view = _happyBoxView = _happyBoxTemplate.Create(Object);
        view.Object.Alpha = 0;
        view.Setup(data, new()
        {
            OnShowResult = OnShowResult,
            OnClose = ExecuteCloseHappyBox,
            OnLoadComplate = success =>
            {
                ExecuteVisibleHappyBoxConnecting(false);
                view.Object.Alpha = 1;
                if (success) view.Show();
                else
                {
                    OnShowResult();
                    ExecuteCloseHappyBox();
                }
            },
        });
    }

    protected override void BgTextureChanged(Texture? texture) { if (texture != null) _happyBoxView.Live?.SetBg(texture); }

    void OnShowResult() { if (HappyBox?.UserHappyBoxData is { IsReceiveRewards: true } or { PaidReward: not null }) ExecuteShowHappyBoxResult(); }
}
