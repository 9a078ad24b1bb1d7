using Marlo;

namespace Velto;

/// <summary>The title: after its opening it waits for a tap, and answers again when the way into the game has failed.</summary>
public class TitleView : TitleViewBase
{
    public const string CAST = "Default/title_cast";

    [Scene]
    VeltoRawImage _cast;

    [Scene]
    VeltoButtonBase _startTapArea;

    [Scene]
    TitleAnimationController _animator;

    [Scene]
    TitleButtonMotion _startButton;

    [Scene]
    BlinkAttention _startButtonImage;

    [Scene]
    TitleButtonMotion _footerButtonContainer;

    [Scene]
    SubButton _cacheClearButton,
        _helpButton,
        _migrationButton;

    [Scene]
    VeltoButtonBase _creditButton;

    [Scene]
    Label _copyright,
        _versionText,
        _searchUserText,
        _userIdText;

    [Scene]
    TitleCredit _creditView;

    [Scene]
    TitleBirds _birds;
    readonly SoundGroup _music = new("Title", 1);
    Playing? _titleBgm;
    bool _startClicked;

    protected override void OnWake()
    {
        DisableButtons();
        foreach (var button in (SubButton[])[_helpButton, _migrationButton, _cacheClearButton])
            button.ChangeView(SubButton.ButtonType.GRAY);
        _startTapArea.OnClickHandler = () => Run(OnClickStartButton());
        _cacheClearButton.OnClickHandler = ExecuteClearCache;
        _migrationButton.OnClickHandler = ExecuteOpenPassCodePopup;
        _helpButton.OnClickHandler = ExecuteOpenInquiry;
        _creditButton.OnClickHandler = ShowCredit;
        _creditView.Close = _creditView.Hide;
        _versionText.Text = "ver." + AppVersion.Version;
        _searchUserText.Text = Stored(VeltoUserDataStorageKey.SEARCH_USER_ID, "ID：");
        _userIdText.Text = VeltoConfig.TITLE_VISIBLE_USER_ID ? Stored(VeltoUserDataStorageKey.USER_ID, "UserID：") : "";
        _copyright.Alpha = 0;
        // The title must do without the made world: it is where the player is told that something is wrong.
        _cast.Object.Active = Packaged.Has(CAST);
        if (_cast.Object.Active)
            _cast.UpdateImageFromResources(CAST);
    }

    public void ShowCredit() => _creditView.Show();

    public void EnableButtions() => ChangeButtonsActiveState(true);

    public void DisableButtons() => ChangeButtonsActiveState(false);

    static string Stored(VeltoUserDataStorageKey key, string label) =>
        VeltoUserDataStorageUtility.GetStorage<string>(key) is { Length: > 0 } id ? label + id : "";

    protected override void LoadedChanged(bool value)
    {
        if (!value)
            return;
        EffectViewManager.Instance.IsEnableTapEffect = true;
        _music.Volume = VeltoAudioManager.Instance.Live?.VolumeData.bgmVolume ?? 1;
        PlayBgm();
        _copyright.FadeTo(1, 1, Ease.Linear).Delay(1);
        _animator.Play(() => Run(OnFixAnimation()));
    }

    protected override void StateChanged(TitleState value)
    {
        if (value == TitleState.INIT)
            return;
        // Of another account only the services know the number yet; that of a new player came with the login.
        _searchUserText.Text = value == TitleState.RELOADED ? "" : Stored(VeltoUserDataStorageKey.SEARCH_USER_ID, "ID：");
        if (_titleBgm is { Volume: < 1 })
            PlayBgm(); // the way into the game had silenced it
        _startClicked = false;
        _startButtonImage.UIMotionType = UIMotionType.MEDIUM;
        EnableButtions();
    }

    async Routine OnFixAnimation()
    {
        Kernel.Events.Publish(new BlurBgTargetSourceChangeEvent { targetSourceRoots = [Object] });
        await Wait.Seconds(0.5f);
        _startButtonImage.Stop();
        _startButton.Show();
        await Wait.Seconds(0.1f);
        _footerButtonContainer.Show();
        EnableButtions();
        await Wait.Seconds(1);
        _startButtonImage.Play();
        await Wait.Seconds(10);
        _birds.Play();
    }

    async Routine OnClickStartButton()
    {
        if (_startClicked)
            return;
        _startClicked = true;
        _startButtonImage.UIMotionType = UIMotionType.STRONG;
        DisableButtons();
        await Wait.Seconds(0.5f);
        if (Stored(VeltoUserDataStorageKey.SEARCH_USER_ID, "") != "") // a new player still reads the terms here
            Run(StopBgm());
        ExecuteLoadNextScene();
    }

    // With its one voice the group ends what was still fading.
    void PlayBgm() => _titleBgm = _music.Play(Packaged.Load<Sound>(BGMAudioDefine.BGM_TITLE), loop: true);

    // Softer and softer rather than evenly; gone after some 5 seconds.
    async Routine StopBgm()
    {
        if (_titleBgm is not { } music)
            return;
        while (music.Volume >= 0.01f)
        {
            music.Volume *= 1 - Math.Min(1, Clock.Delta);
            await Wait.Frame;
        }
        music.Stop();
    }

    protected override void OnDestroyed() => _titleBgm?.Stop(0.5f);

    void ChangeButtonsActiveState(bool active)
    {
        foreach (var button in (VeltoButtonBase[])[_startTapArea, _migrationButton, _cacheClearButton, _helpButton, _creditButton])
            button.Object.Active = active;
    }
}
