using QVX;
using static Velto.TutorialMessage;

namespace Velto;

/// <summary>Eight buttons on the title, each of which tries one piece of the tutorial.</summary>
public class TutorialDebugView : TutorialDebugViewBase
{
    [ThreadStatic]
    static TutorialDebugView? _instance;

    [Scene]
    VeltoButtonBase _deleteUserButton,
        _skipTutorialButton,
        _advTestButton,
        _movieTestButton,
        _tipsPopupTestButton,
        _nameInputButton,
        _termsPopupButton,
        _messageTestButton;

    bool _shouldSkipTutorial,
        _isReady;

    /// <summary>Null where players play.</summary>
    public static TutorialDebugView? Instance => _instance.Live;

    /// <summary>The next start of the game counts the first day as done.</summary>
    public bool ShouldSkipTutorial => _shouldSkipTutorial;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        _instance = this;
        SetupButtonEvent();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _instance = null;
    }

    void SetupButtonEvent()
    {
        var deleteText = _deleteUserButton.Object.Find("Text")!.Get<Label>()!;
        _deleteUserButton.OnClickHandler = () =>
            ExecuteShowConfirmPopup(() =>
            {
                QVXBase.PurgeUserToken();
                _isReady = false;
                deleteText.Text = "削除しました";
            });
        _skipTutorialButton.OnClickHandler = SkipTutorial;
        _advTestButton.OnClickHandler = () => Run(WhenReady(PlayStory));
        _movieTestButton.OnClickHandler = static () => Guide.ShowMovie(TutorialMovieDefine.PV_PATH, static () => { });
        _tipsPopupTestButton.OnClickHandler = () => Run(WhenReady(ShowTips));
        _nameInputButton.OnClickHandler = () => Run(WhenReady(Guide.ExecuteShowNameInputPopup));
        _termsPopupButton.OnClickHandler = () => Run(WhenReady(Guide.ExecuteShowTermsPopup));
        _messageTestButton.OnClickHandler = () => Run(WhenReady(() => Run(StartTutorialMessage())));
    }

    void SkipTutorial()
    {
        _shouldSkipTutorial = true;
        TutorialDebug?.TitleViewModel?.ExecuteLoadNextScene();
    }

    static void PlayStory() =>
        Guide.ExecuteLoadADV(
            new() { advId = TutorialInGameDefine.BATTLE0_ADV_ID, onADVComplete = static () => VeltoSceneManager.LoadTitleScene() }
        );

    static void ShowTips() =>
        Guide.ExecuteShowTutorialTipsPopup(
            new()
            {
                title = I18nHelper.Get("TUTORIAL_TIPS_TITLE_ADV0_0"),
                onClose = static () => { },
                imagePaths = TutorialTipsDefine.debug,
            }
        );

    async Routine StartTutorialMessage()
    {
        if (Say("TUTORIAL_TEST_START0", "TUTORIAL_TEST_START1", "TUTORIAL_TEST_START2") is { } first)
            await first.SetPosition(Position.MIDDLE).SetChara(Chara.KELMORA).WaitForClose();
        Guide.ShowArrow(TutorialView.ArrowDirection.DOWN, _movieTestButton.Object);
        if (Say("TUTORIAL_TEST_MIDDLE") is { } second)
            await second.SetPosition(Position.UP).SetChara(Chara.VADIDEV).WaitForClose();
        Guide.HideArrow();
        Say("TUTORIAL_TEST_END0", "TUTORIAL_TEST_END1");
        await Wait.Frame;
        SetupButtonEvent();
    }

    static TutorialMessage? Say(params string[] keys) => Guide.ShowMessageBalloon([.. keys.Select(static key => I18nHelper.Get(key))]);

    // On the title nobody has logged in, and what these buttons open needs the player, the tables and the files.
    async Routine WhenReady(Action test)
    {
        if (!_isReady)
        {
            Kernel.Events.Publish(new ConnectingEvent());
            var fault = await LogIn();
            Kernel.Events.Publish(new ConnectingEvent { actionType = LoadingActionType.END });
            if (fault is not null)
            {
                PopupRequests.Alert(Kernel, fault, PopupFooterButtonType.CLOSE, null);
                return;
            }
            _isReady = true;
        }
        test();
    }

    static async Routine<string?> LogIn()
    {
        var works = ServiceContainer.WorkManager;
        if (await Answer.Of<ErrorData?>(answered => ServiceContainer.Instance.Run(works.StartUpWork.Init(answered, null))) is { } refused)
            return refused.ErrorMessage;
        var error = await Answer.Of<Vessa.DownloadError?>(answered => VeltoAssetManager.Instance.StartVessaDbUpdate(answered, reset: true));
        Kernel.Events.Publish(new SetTutorialProgressEvent());
        return error?.Message;
    }
}
