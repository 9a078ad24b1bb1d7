using static Velto.ADV3dDefine;
using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto;

// What is built just before its step plays: people, places and sounds. The managers keep them hidden until a command shows them.
public partial class ADV3dLoader
{
    /// <summary>Stages lie this much below the place that a script gives them.</summary>
    public const float STAGE_DEPTH = 0.1f;

    public Routine PreloadFirstStep() => PreLoadAudioList([ADV3dAudioManager.STEP_SE_NAME]);

    public Routine PreLoadStepData(StepData stepData, Action? onComplete) => PreLoadEach(stepData, PreLoadCommandData, onComplete);

    public Routine PreLoadStepDataV1(StepData stepData, Action? onComplete) => PreLoadEach(stepData, PreLoadCommandDataV1, onComplete);

    static async Routine PreLoadEach(StepData step, Func<ADV3dCommandBase, Routine> preload, Action? onComplete)
    {
        foreach (var command in step.commandList)
            await preload(command);
        onComplete?.Invoke();
    }

    public async Routine PreLoadCommandData(ADV3dCommandBase cmd)
    {
        if (cmd.Data.CommandType is Kind.PLACE_CHARA or Kind.PLACE_CHARA_2D)
            await LoadAndRegisterChara(cmd.Data.charaId, cmd.Data.stringValue1);
        await PreLoadCommandBgData(cmd);
        await PreLoadCommandAudioData(cmd);
    }

    public async Routine PreLoadCommandDataV1(ADV3dCommandBase cmd)
    {
        var data = cmd.Data;
        if (data.Command3dType == Command3dType.PLACE_CHARA)
            await LoadAndRegisterChara(data.charaId, (WeaponCategory)data.pattern1, data.stringValue1);
        else if (data.Command3dType == Command3dType.BG && data.bgId != "")
            await LoadAndRegisterBg(data.bgId);
        await PreLoadCommandAudioDataV1(cmd);
    }

    public Routine PreLoadCommandBgData(ADV3dCommandBase cmd) =>
        cmd.Data.CommandType switch
        {
            _ when cmd.Data.bgId == "" => Routine.Done,
            Kind.INIT_3D or Kind.CHANGE_BG => LoadAndRegisterBg(cmd.Data.bgId),
            Kind.INIT_2D or Kind.CHANGE_BG2D => LoadAndRegisterBg2d(cmd.Data.bgId),
            _ => Routine.Done,
        };

    // ---- sounds

    public Routine PreLoadCommandAudioData(ADV3dCommandBase cmd)
    {
        var data = cmd.Data;
        var stops = data is { CommandType: Kind.AUDIO, flg1: true };
        var builtIn = data.CommandType switch
        {
            Kind.TALK_SET or Kind.TALK_SET_2D or Kind.MAMP when data.flg6 => ADV3dUtil.ResolveMampSEId(data.MampType),
            Kind.SHOW_WEAPON when data.flg10 => SE_SHOW_WEAPON,
            Kind.HIDE_WEAPON when data.flg10 => SE_HIDE_WEAPON,
            _ => null,
        };
        return PreLoadAudioList(Named(stops ? null : data.audioId, builtIn));
    }

    public Routine PreLoadCommandAudioDataV1(ADV3dCommandBase cmd)
    {
        var data = cmd.Data;
        var builtIn = data.Command3dType switch
        {
            Command3dType.MAMP when data.flg1 => ADV3dUtil.ResolveMampSEId(data.MampType),
            Command3dType.DISPLAY_EFFECT => ADV3dUtil.ResolveDisplayEffectSEId(data.DisplayEffect),
            Command3dType.SHOW_WEAPON => data.flg1 ? SE_SHOW_WEAPON : SE_HIDE_WEAPON,
            _ => null,
        };
        return PreLoadAudioList(Named(data.audioId, builtIn));
    }

    static List<string> Named(params string?[] ids) => [.. ids.OfType<string>().Where(static id => id != "")];

    public async Routine PreLoadAudioList(List<string> audioIdList)
    {
        var answered = 0;
        foreach (var id in audioIdList)
            VeltoAudioManager.Instance.Load(id, VeltoAudioManager.AudioTag.ADV, _ => answered++);
        await Wait.Until(() => answered == audioIdList.Count);
    }

    // ---- people and beasts

    public Routine LoadAndRegisterChara(string charaId, string weaponAssetId) =>
        LoadAndRegisterChara(charaId, CharacterDefine.ResolveWeaponCategory(weaponAssetId), weaponAssetId);

    public async Routine LoadAndRegisterChara(string charaId, WeaponCategory weaponCategory, string weaponAssetId)
    {
        if (ADV3dCharaManager.Instance.HasChara(charaId))
            return; // back on another stage
        var npc = Npcs.GetData(charaId);
        if (npc is null)
            Log.Error(LogUtils.ADV("NPC Masterに存在しないcharaIdです。" + charaId));
        var skeleton = npc?.SkeletonType ?? CharacterDefine.SKELETON_HUMAN;
        BaseCharaController? built = null;
        if (npc is not null && !ADV3dCharaManager.Instance.IsHumanoidChara(skeleton))
            await LoadCharaBeast(npc, charaId, beast => built = beast);
        else
        {
            var assetId = npc?.AssetId ?? CharacterAssetUtility.GetFallbackCharaAssetId(skeleton);
            var clips = ClipsOf(charaId, skeleton);
            var info = CoreCharaCreateInfo.CreateHumanoidInfo(
                assetId,
                skeleton,
                Rarity.NONE,
                0,
                weaponAssetId,
                weaponCategory,
                clips,
                IdleType.IDLE2
            );
            await LoadCharaHumanoid(info, person => built = person);
            built?.ChangeCurrentIdleClip(IdleType.IDLE2);
        }
        ADV3dCharaManager.Instance.RegisterChara(built, charaId);
    }

    public Routine LoadCharaHumanoid(CoreCharaCreateInfo createInfo, Action<BaseCharaController?> onComplete) =>
        CharacterFactory.Instance.CreateHumanoidChara<BaseCharaController>(createInfo, Object, (built, _) => onComplete(built));

    public Routine LoadCharaBeast(INpcData data, string charaId, Action<BaseCharaController?> onComplete) =>
        CharacterFactory.Instance.CreateBeastChara<BaseCharaController>(
            CoreCharaCreateInfo.CreateBeastCreateInfo(data.AssetId, data.SkeletonType),
            Object,
            (built, _) => onComplete(built)
        );

    // ---- places

    public async Routine LoadAndRegisterBg(string bgId)
    {
        SceneObject? stage = null;
        if (bgId != "")
            await StageFactory.Instance.Create(bgId, Object, built => stage = built);
        if (stage == null)
        {
            Log.Error(ADV3dLogUtil.Invalid($"No Asset : {bgId}"));
            stage = Packaged.Load<Template>(DEFAULT_BG_ID)?.Create(Object) ?? new(DEFAULT_BG_ID, Object);
        }
        stage.Position = stage.Position with { Y = -STAGE_DEPTH };
        ADV3dBgManager.Instance.RegisterBg(stage);
    }

    public async Routine LoadAndRegisterBg2d(string bgId)
    {
        Texture? picture = null;
        if (bgId != "")
            await LoadBg2d(bgId, loaded => picture = loaded);
        ADV3d2dBgManager.Instance.RegisterBg(picture.Live ?? Packaged.Load<Texture>(DEFAULT_BG2D_ID));
    }

    public async Routine LoadBg2d(string id, Action<Texture?> onComplete)
    {
        var request = VeltoAssetManager.Instance.LoadAsset(id + ".dat", null, Object);
        await Wait.Until(() => request.IsDone);
        onComplete(request.GetAsset<Texture>().Live ?? Packaged.Load<Texture>(DEFAULT_BG2D_ID));
    }
}
