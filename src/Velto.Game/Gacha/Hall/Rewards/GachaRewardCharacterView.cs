using AudioTag = Velto.VeltoAudioManager.AudioTag;

namespace Velto;

/// <summary>Lets somebody step out of the light, strike a pose and say his line.</summary>
public class GachaRewardCharacterView : Component
{
    const string AURA = "ef_ga_chraura";
    const float IRVANTHE_AURA_SCALE = 0.7f;

    [Scene]
    SceneObject _rewardCharacterHaloEffectEmitter,
        _characterRootObject;

    EffectBase? _auraEffect;
    CharacterReward? _characterData;
    Routine? _talkRoutine;

    public void ShowRewardCharacter(GachaFacilityModel.Character? character, GachaFacilityModel.Reward? reward)
    {
        if (character is null || reward is null)
            return;
        _characterData = GachaRewardCharacterManager.Instance.InstantiateRewardCharacter(character.AssetId, null, _characterRootObject);
        if (_characterData is not { } shown)
            return;
        _rewardCharacterHaloEffectEmitter.Active = true;
        shown.characterObject.Active = true;
        shown.outGameCharaController.WhiteIn();
        PlayMotionAndVoice();
        ShowEffect();
    }

    public void PlayMotionAndVoice()
    {
        if (_characterData is not { rewardData.CharacterReward: { } character, outGameCharaController: { } controller })
            return;
        controller.PlayCharaAnimation(BeastAnimType.SPECIAL1, 0);
        _talkRoutine = Run(LoadAndTalk(null, character.VoiceId, controller));
    }

    public async Routine LoadAndTalk(Action? callback, string voiceId, OutGameCharaController outGameCharaController)
    {
        var isLoaded = false;
        await VoiceManager.Load(
            VoiceManager.ResolveAudioClipName(voiceId, GachaVoice.GET_CHARA),
            success =>
            {
                isLoaded = success;
                callback?.Invoke();
            },
            AudioTag.OUTGAME
        );
        if (!isLoaded)
            return;
        outGameCharaController.ChangeFace(CharacterDefine.Face.ANGRY);
        outGameCharaController.Talk(
            voiceId,
            GachaVoice.GET_CHARA,
            () =>
            {
                outGameCharaController.StopTalk(voiceId, GachaVoice.GET_CHARA);
                outGameCharaController.ChangeFace(CharacterDefine.Face.NORMAL);
                outGameCharaController.BlinkEye();
            }
        );
    }

    public void ShowEffect()
    {
        DestroyAura();
        _auraEffect = GachaEffectManager.Instance.PlayEffect(AURA);
        if (_auraEffect.Live is not { } aura)
        {
            Log.Error($"gacha character aura effect is null. {Object}");
            return;
        }
        var skeleton = _characterData?.rewardData.CharacterReward?.SkeletonType;
        if (skeleton == CharacterDefine.SKELETON_IRVANTHE)
            aura.Object.Scale *= IRVANTHE_AURA_SCALE;
        var height = skeleton switch
        {
            CharacterDefine.SKELETON_HUMAN or CharacterDefine.SKELETON_GIANT => -0.02f,
            CharacterDefine.SKELETON_IRVANTHE => 0.05f,
            CharacterDefine.SKELETON_ZOO => 0.02f,
            _ => 0,
        };
        aura.Object.GetOrAdd<EffectFollowTarget>()
            .Setup(_characterData?.outGameCharaController.SklWaist, new(0, height, 0), isWithoutY: false);
    }

    void DestroyAura()
    {
        _auraEffect.Live?.Object.Destroy();
        _auraEffect = null;
    }

    public void HideRewardCharacter()
    {
        _talkRoutine?.Stop();
        if (_characterData is { rewardData.CharacterReward: { } character, outGameCharaController: { IsDestroyed: false } controller })
            controller.StopTalk(character.VoiceId, GachaVoice.GET_CHARA);
        DestroyAura();
        foreach (var shown in _characterRootObject.Children)
            shown.Active = false;
    }

    public void HideHaloEffect(string key) => GachaEffectManager.Instance.RemoveEffect(key);
}
