namespace Velto;

/// <summary>Shows the daily box over the menus while there is one to show.</summary>
public class HappyBoxView : HappyBoxViewBase
{
    [Scene]
    Template<HappyBox> _happyBoxTemplate;

    HappyBox? _happyBoxView;

    protected override void UserHappyBoxDataChanged(HappyBoxDisplayData? data)
    {
        _happyBoxView.Live?.Object.Destroy();
        _happyBoxView = null;
        Pointer.Back -= OnBack;
        if (data?.UserHappyBoxData is null)
            return;

        ExecuteVisibleHappyBoxConnecting(true);
        var view = _happyBoxView = _happyBoxTemplate.Create(Object);
        view.Setup(
            data,
            new()
            {
                OnShowResult = OnShowResult,
                OnClose = ExecuteCloseHappyBox,
                OnLoadComplate = _ => // whoever is missing, the box is there
                {
                    ExecuteVisibleHappyBoxConnecting(false);
                    Pointer.Back += OnBack;
                    view.Show();
                },
            }
        );
    }

    protected override void BgTextureChanged(Texture? texture)
    {
        if (texture is not null)
            _happyBoxView.Live?.SetBg(texture);
    }

    // The box is no popup, so the key would reach the screen behind it.
    bool OnBack()
    {
        if (Kernel.Container.Manager<PopupManagerViewModel>().First is { CurrentPopup: not null })
            return false;
        OnShowResult();
        ExecuteCloseHappyBox();
        return true;
    }

    protected override void OnDestroyed() => Pointer.Back -= OnBack;

    void OnShowResult()
    {
        if (HappyBox?.UserHappyBoxData is { IsReceiveRewards: true } or { PaidReward: not null })
            ExecuteShowHappyBoxResult();
    }
}
