namespace Velto;

// While one of these is open the battle stands still, and only popups move.
public partial class BattleLabyrinthController
{
    public static readonly string OPTION_TIMESCALE_TWEEN_ID = "OPTION_TIMESCALE_TWEEN";
    const float SLOW_DOWN_SECONDS = 0.3f;

    bool _isPaused,
        _isGivingUp;

    public override void OpenBattleOptionPopupview(bool isPreRescue)
    {
        if (VMHelper.WaveVM.BattleState != BattleState.WAVE_BATTLE || IsEntering || BattleWork.IsTutorialMode || _isPaused)
            return;
        Pause();
        PublishPopup<BattleLabyrinthOptionPopupViewModel>(
            (popup, data) =>
            {
                data.Title = QuestTitle;
                popup.Id = "BattleLabyrinthOptionPopupView";
                popup.IsAuto = _isAutoMode;
                popup.OptionRetirePopup.Subscribe(_ => AskWhetherToGiveUp(popup)).EndWith(this);
                popup.OptionAutoChanged.Subscribe(changed => popup.IsAuto = changed.Argument).EndWith(this);
                popup.OpenHowToPlayPopup.Subscribe(_ => OpenHowToPlayPopup()).EndWith(this);
                popup.OpenChargeConnectHelpPopup.Subscribe(_ => OpenChargeConnectHelpPopup()).EndWith(this);
            },
            onClose: (popup, _) =>
            {
                ChooseAuto(popup.IsAuto);
                if (!_isGivingUp)
                    ResumeTime();
            }
        );
    }

    // The question takes the menu's place, so nobody else hears what was chosen there.
    void AskWhetherToGiveUp(BattleLabyrinthOptionPopupViewModel menu)
    {
        ChooseAuto(menu.IsAuto);
        OpenBattleRetirePopup();
    }

    /// <summary>Asked out of the menu, which may be told of its end only later, or not at all.</summary>
    public override void OpenBattleRetirePopup()
    {
        _isGivingUp = true;
        Pause();
        PublishPopup<BattleRetirePopupViewModel>(
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("RETIRE");
                popup.Id = "BattleRetirePopup";
                popup.FireRetireFromRetirePopup.Subscribe(_ => GiveUp()).EndWith(this);
            },
            onClose: (_, _) => ResumeTime()
        );
    }

    void GiveUp()
    {
        ResumeTime();
        Run(RetireBattle());
    }

    // ---- the pause

    void Pause()
    {
        if (_isPaused)
            return;
        _isPaused = true;
        Tween.AreInRealTime = true;
        Tween.Stop(OPTION_TIMESCALE_TWEEN_ID);
        Tween.Value(Clock.Speed, 0, SLOW_DOWN_SECONDS, static speed => Clock.Speed = speed).Tag(OPTION_TIMESCALE_TWEEN_ID);
        LabyrinthVMHelper.PopupBgVM.IsActive = true;
    }

    protected override void ResumeTime()
    {
        _isPaused = _isGivingUp = false;
        LabyrinthVMHelper.PopupBgVM.IsActive = false;
        EndPause();
    }

    /// <summary>The battle may close the menu while time still slows down, and then nobody else would start it again.</summary>
    public override void CloseAllPopup()
    {
        base.CloseAllPopup();
        if (_isPaused)
            ResumeTime();
    }

    static void EndPause()
    {
        Tween.AreInRealTime = false;
        Tween.Stop(OPTION_TIMESCALE_TWEEN_ID);
        Clock.Speed = 1;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (_isPaused)
            EndPause();
    }

    // ---- pages

    public void OpenChargeConnectHelpPopup() => OpenHelpWebViewPopup(BattleHelpPopupType.CHARGE_CONNECT, null, 1);

    public void OpenHowToPlayPopup() => OpenHelpWebViewPopup(BattleHelpPopupType.HOW_TO_PLAY, null, 1);

    public void OpenHelpWebViewPopup(BattleHelpPopupType type, Action<SimpleWebViewPopupViewModel, bool>? onClose, int tutorialNumber)
    {
        var (titleKey, url) = type switch
        {
            BattleHelpPopupType.CHARGE_CONNECT => ("INGAME_LABYRINTH_CHARGE_CONNECT", VeltoUrlConfig.LABYRINTH_CHARGE_CONNECT_HELP_URL),
            BattleHelpPopupType.HOW_TO_PLAY => ("INGAME_LABYRINTH_HOW_TO_PLAY", VeltoUrlConfig.LABYRINTH_HOW_TO_PLAY_URL),
            BattleHelpPopupType.TUTORIAL => (
                "INGAME_LABYRINTH_TUTORIAL_" + tutorialNumber,
                VeltoUrlConfig.LABYRINTH_INGAME_TUTORIAL_URL + tutorialNumber
            ),
            _ => ("", ""),
        };
        PublishPopup(
            (popup, data) =>
            {
                popup.Url = url;
                data.Title = titleKey.Length == 0 ? "" : I18nHelper.Get(titleKey);
            },
            stashCurrentPopup: true,
            onClose
        );
    }
}
