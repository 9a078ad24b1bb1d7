using static Velto.VeltoAudioManager;

namespace Velto.Tools;

/// <summary>A scene for developers that plays every sound of the game by its name.</summary>
public class AudioAssetCheck : SceneRoot
{
    public enum AudioType
    {
        BGM,
        ME,
        SE,
        VOICE,
    }

    // Anything above 1 is the upper end.
    const float PAST_THE_TOP = 282;
    const string BUNDLE_END = ".dat";

    [Scene]
    Label _prefix;

    [Scene]
    TextInput _inputField;

    [Scene]
    Label _consoleTxt;

    [Scene]
    ScrollArea _scrollRect;

    [Scene]
    Template<AudioCheckButton> _audioCheckButtonTemplate;

    [Scene]
    VeltoButtonBase _bgmTab,
        _meTab,
        _seTab,
        _voiceTab,
        _playButton;

    readonly SoundGroup _seAudioSource = new(nameof(AudioAssetCheck), 1);
    SceneObject _listContent = null!;
    string[]? _bgmList,
        _meList,
        _seList;
    AudioType _audioType;

    static VeltoAudioManager Audio => VeltoAudioManager.Instance;

    protected override void OnWake()
    {
        _listContent = _scrollRect.Column();
        _bgmTab.OnClickHandler = OnTappedBGMTab;
        _meTab.OnClickHandler = OnTappedMETab;
        _seTab.OnClickHandler = OnTappedSETab;
        _voiceTab.OnClickHandler = OnTappedVoiceTab;
        _playButton.OnClickHandler = () => Play("");
    }

    protected override void OnFirstFrame() => Run(Begin());

    protected override void OnDestroyed()
    {
        Audio.Live?.StopBGM(0, null);
        StopSE();
    }

    async Routine Begin()
    {
        await Wait.Until(static () => ServiceContainer.WorkManager is not null);
        ErrorData? error = null;
        await ServiceContainer.WorkManager.StartUpWork.Init(failure => error = failure, null);
        if (error is not null)
        {
            Log.Error("AudioAssetCheck error. errorMessage:" + error.ErrorMessage);
            return;
        }
        var names = VeltoAssetManager.Instance.GetAllAssetBundleNameList();
        _bgmList = [.. Sorted(names, "bgm_").Where(static name => !name.Contains("_property"))];
        _seList = Sorted(names, "se_");
        _meList = Sorted(names, "me_");
        UpdateUI();
    }

    static string[] Sorted(List<string> names, string prefix) =>
        [.. names.Where(name => name.StartsWith(prefix, StringComparison.Ordinal)).Order()];

    // ---- what is shown

    public void OnTappedBGMTab() => Turn(AudioType.BGM);

    public void OnTappedMETab() => Turn(AudioType.ME);

    public void OnTappedSETab() => Turn(AudioType.SE);

    public void OnTappedVoiceTab() => Turn(AudioType.VOICE);

    void Turn(AudioType type)
    {
        _audioType = type;
        UpdateUI();
    }

    public void UpdateUI()
    {
        Audio.StopBGM(0, null);
        _consoleTxt.Text = _inputField.Text = "";
        _prefix.Text = _audioType switch
        {
            AudioType.BGM => "bgm_",
            AudioType.ME => "me_",
            AudioType.SE => "se_",
            _ => "",
        };
        MakeList();
    }

    public void MakeList()
    {
        _listContent.DestroyChildren();
        _scrollRect.Position = new(0, (1 - PAST_THE_TOP) * _scrollRect.Reach.Y);
        var names = _audioType switch
        {
            AudioType.BGM => _bgmList,
            AudioType.ME => _meList,
            AudioType.SE => _seList,
            _ => null,
        };
        foreach (var name in names ?? [])
        {
            var row = _audioCheckButtonTemplate.Create(_listContent);
            row.checker = this;
            row.UpdateData(name);
        }
    }

    // ---- what is heard

    /// <param name="clipId">An empty one stands for what was typed.</param>
    public void Play(string? clipId)
    {
        var name = string.IsNullOrEmpty(clipId) ? _prefix.Text + _inputField.Text : clipId;
        switch (_audioType)
        {
            case AudioType.BGM:
                var audioId = name.Replace(BUNDLE_END, "");
                Run(
                    LoadBGM(
                        audioId,
                        isLoaded =>
                        {
                            if (isLoaded)
                                PlayBGM(audioId);
                        }
                    )
                );
                break;
            case AudioType.VOICE:
                PlayVoice(name);
                break;
            default:
                Run(LoadSE(name, clip => PlaySE(name, clip)));
                break;
        }
    }

    void PlaySE(string name, Sound? clip)
    {
        if (clip is null)
            return;
        _consoleTxt.Text = "再生:" + name;
        StopSE();
        _seAudioSource.Play(clip);
    }

    void StopSE()
    {
        foreach (var playing in _seAudioSource.Now)
            playing.Stop();
    }

    void PlayVoice(string name)
    {
        _consoleTxt.Text = "ロード中:" + name;
        Audio.Load(
            name,
            AudioTag.OUTGAME,
            isLoaded =>
            {
                _consoleTxt.Text = (isLoaded ? "再生:" : "ロード失敗:") + name;
                if (isLoaded)
                    Audio.PlayOnceVoice(name, AudioTag.OUTGAME, null, null);
            }
        );
    }

    public async Routine LoadBGM(string audioId, Action<bool>? loadCompleteAction)
    {
        _consoleTxt.Text = "ロード中:" + audioId;
        var isComplete = false;
        Audio.Load(
            audioId,
            AudioTag.COMMON,
            isLoaded =>
            {
                var result = isLoaded ? "<color=green>ロード成功</color>" : "<color=red>ロード失敗</color>";
                _consoleTxt.Text = $"{result} : {audioId}\n";
                loadCompleteAction?.Invoke(isLoaded);
                isComplete = true;
            }
        );
        await Wait.Until(() => isComplete);
    }

    public async Routine LoadSE(string seName, Action<Sound?>? onLoadComplete)
    {
        _consoleTxt.Text = "ロード中";
        var request = VeltoAssetManager.Instance.LoadAsset(seName, null, Object);
        await Wait.Until(() => request.IsDone);
        var clip = request.GetAsset<Sound>();
        if (clip is null || request.Error is not null)
            _consoleTxt.Text = $"AudioClipが取得できませんでした :{seName} error:{request.Error}";
        onLoadComplete?.Invoke(clip);
    }

    public void PlayBGM(string audioId)
    {
        Audio.PlayBGM(audioId, loop: true, fadeInTime: 0, fadeOutTime: 0);
        _consoleTxt.Text = $"再生中: {audioId} ループ開始:{Audio.GetLoopStartTime(audioId)}";
    }
}
