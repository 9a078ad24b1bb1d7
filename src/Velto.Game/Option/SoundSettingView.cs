namespace Velto;

/// <summary>The three volumes. Letting go of a slider plays something at its new volume.</summary>
public class SoundSettingView : Component
{
    static readonly string[] VOICE_LIST = ["voice_chara_g68_1", "voice_chara_g68_3", "voice_chara_g68_9", "voice_chara_g68_63"];

    [Scene]
    CommonSlider _se,
        _bgm,
        _voice;

    [Scene]
    SceneObject _resetButtonContainer;
    ISoundSettingAction? _action;

    public void Init(AudioSettingData? data, ISoundSettingAction action)
    {
        data ??= VeltoAudioManager.Instance.DefaultVolumes;
        _action = action;
        _se.SetUp(
            data.seVolume,
            volume => Report(VeltoAudioManager.GROUP_SE, volume),
            static _ => VeltoAudioManager.Instance.PlaySE(SEAudioDefine.TAP_SELECT_SE, false)
        );
        _bgm.SetUp(data.bgmVolume, volume => Report(VeltoAudioManager.GROUP_BGM, volume), null);
        _voice.SetUp(data.voiceVolume, volume => Report(VeltoAudioManager.GROUP_VOICE, volume), static _ => Speak());
        CommonUIFactory
            .Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _resetButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("RESET")
            )
            .OnClickHandler = Reset;
    }

    static void Speak()
    {
        var audio = VeltoAudioManager.Instance;
        var voice = Chance.Of(VOICE_LIST);
        audio.Load(
            voice,
            VeltoAudioManager.AudioTag.COMMON,
            isLoaded =>
            {
                if (isLoaded)
                    audio.PlayOnceVoice(voice, VeltoAudioManager.AudioTag.COMMON, null, null);
            }
        );
    }

    void Report(string type, float volume) => _action?.UpdateVolume(type, volume);

    void Reset()
    {
        var standard = VeltoAudioManager.Instance.DefaultVolumes;
        _se.UpdateValue(standard.seVolume);
        _bgm.UpdateValue(standard.bgmVolume);
        _voice.UpdateValue(standard.voiceVolume);
        // A slider that stood there already has told nobody.
        Report(VeltoAudioManager.GROUP_SE, standard.seVolume);
        Report(VeltoAudioManager.GROUP_BGM, standard.bgmVolume);
        Report(VeltoAudioManager.GROUP_VOICE, standard.voiceVolume);
    }
}
