/*
 * Prepares all result pages up front and then runs those that aren't skipped in order, each
 * through ReadyPosition, StartResult, Hide and DisablePosition. StartBattleResult is the entry; it
 * starts Show and returns while the pages go on. _currentContent links the two sides: Show sets it
 * only while a page's StartResult runs, and OnScreenTap passes taps to that page alone.
 */
namespace Velto;

/// <summary>Turns the pages of a battle's result, one for each tap, up to the button that leaves the battle.</summary>
public class InGameResult : InGameViewModuleBase
{
    const float START_DELAY = 0.3f;

    [Scene]
    Button _screenTapBtn;

    [Scene]
    ResultCommonUI _resultCommonUI;

    [Scene]
    SceneObject _pages,
        _stampContainer;
    List<ResultContentBase> _resultContents = [];
    ResultContentBase? _currentContent;
    Action<BattleResultPopupType>? _onShowPopup;

    public bool IsShowingPopup { get; set; }
    public bool IsSoloMode { get; set; }

    public void StartBattleResult(
        BattleResultData resultData,
        Action? onExecuteBattleResultComplete,
        Action<BattleResultPopupType>? showPopup,
        bool isDirectResult
    )
    {
        _resultCommonUI.Object.Active = true;
        InGameView.UI.HideWin(); // or its letters and confetti would shine through the pages
        InGameView.UI.ShowTapToNext();
        _resultCommonUI.SetupQuestListButton(onExecuteBattleResultComplete, NoticeQuestListButtonTapped);
        _screenTapBtn.Object.Active = true;
        _screenTapBtn.Clicked += OnScreenTap;
        _onShowPopup = showPopup;
        // Pages that are inactive in the scene are collected too; they are switched on just below
        // for their SetUp.
        _resultContents = [.. _pages.AllBelow<ResultContentBase>(inactive: true)];
        foreach (var page in _resultContents)
        {
            page.Object.Active = true;
            page.SetUp(resultData);
            // IsSkip is decided within SetUp, so it can't be read any earlier.
            if (page.IsSkip)
                page.Object.Active = false;
            else
                page.SetIgnoreRaycastTargetInChindren();
        }
        Run(Show());
    }

    async Routine Show()
    {
        await Wait.Seconds(START_DELAY);
        UpdateTitle(I18nHelper.Get("BATTLE_RESULT_TITLE"));
        foreach (var page in _resultContents.Where(static page => !page.IsSkip))
        {
            _currentContent = page;
            page.Object.Active = true;
            page.ReadyPosition();
            // Ends when the page says so, which is how a page decides how long it stays. The
            // friend page never ends, so the loop stops here for good when that page is shown.
            await page.StartResult();
            // Cleared before hiding, so that a tap during Hide no longer reaches the page that is
            // leaving.
            _currentContent = null;
            await page.Hide();
            page.DisablePosition();
            page.Object.Active = false;
        }
        // The last page stays and offers the way out itself. Here none was left to do so.
        ActivateQuestListButton();
    }

    public void UpdateTitle(string text) => _resultCommonUI.UpdateTitle(text);

    public void UpdateLabel(string commonLabel) => _resultCommonUI.UpdateLabel(commonLabel);

    /// <summary>
    /// The hint to tap goes away as the button appears, since from here on the button is the way
    /// forward.
    /// </summary>
    public void ActivateQuestListButton()
    {
        _resultCommonUI.ActivateQuestListButton();
        InGameView.UI.HideTapToNext();
    }

    public void ShowPopup(BattleResultPopupType type) => _onShowPopup?.Invoke(type);

    public void ShowStamp(ImageLoaderInfo info, string userName) =>
        InGamePoolObjectManager.Instance.GetPoolObject<InGameResultStamp>(_stampContainer).ShowStamp(info, userName);

    public void IsTutorialChanged(bool isTutorial)
    {
        if (isTutorial)
            _resultCommonUI.SetIsTutorial();
    }

    public void OnScreenTap()
    {
        // No page is current during the start delay or between two pages; such a tap makes no
        // sound and has no effect.
        if (_currentContent.Live is not { } page)
            return;
        HudSounds.Play(SEAudioDefine.TAP_OK_SE);
        page.OnTapScreen();
    }

    /// <summary>
    /// Tells the first running page that isn't skipped, if there is one; the friend page then
    /// disables its request buttons.
    /// </summary>
    public void NoticeQuestListButtonTapped() =>
        _resultContents.Find(static page => !page.IsSkip && page.IsRunning)?.OnQuestListButtonTapped();
}
