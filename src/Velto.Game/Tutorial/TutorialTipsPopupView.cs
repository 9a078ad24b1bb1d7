namespace Velto;

/// <summary>A few pictures with a sentence each; it can be closed at the last.</summary>
public class TutorialTipsPopupView : TutorialTipsPopupViewBase
{
    [Scene]
    VeltoBanner _banner;

    [Scene]
    Label _text;
    MainButton _nextButton = null!,
        _mainCloseButton = null!;
    bool _isClosed;

    protected override void Bind()
    {
        base.Bind();
        var popup = TutorialTipsPopup!;
        var tips = TutorialTipsPopup!.BannerDatas ?? [];
        _mainCloseButton = AddButton(
            MainButton.ButtonType.GRAY,
            "CLOSE",
            () =>
            {
                popup.IsCanceled = true;
                ExecuteClosePopup();
                _isClosed = true;
            }
        );
        _nextButton = AddButton(MainButton.ButtonType.ORANGE, "NEXT", _banner.ShowNext);
        SetupTitle(popup.Title);
        _banner.OnSlide = ShowPage;
        if (tips.Count > 0)
            _banner.Setup(tips.Count, tips, autoLotation: false, isLoop: false);
        ShowPage(1, tips.Count);
    }

    MainButton AddButton(MainButton.ButtonType type, string key, Action onClick) =>
        _buttonTemplate!.AddFooterButton([new(type, I18nHelper.Get(key), onClick)], true)[I18nHelper.Get(key)]!;

    void ShowPage(int page, int total)
    {
        _nextButton.Object.Active = page < total;
        _mainCloseButton.Object.Active = page >= total;
        if (_banner.CurrentBannerData is { } tip)
            _text.Text = I18nHelper.Get($"{tip.AssetId.ToUpperInvariant()}_TEXT");
    }

    public async Routine WaitForClose() => await Wait.Until(() => _isClosed);
}
