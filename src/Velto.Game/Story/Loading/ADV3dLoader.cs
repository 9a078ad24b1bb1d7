using static Velto.ADV3dDefine;
using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto;

/// <summary>Finds all that a script can ask for.</summary>
/// <remarks>Its download: ADV3dLoader.Download.cs. What is built for each step: ADV3dLoader.Steps.cs.</remarks>
public partial class ADV3dLoader : Component
{
    const string Variant = "_M",
        FirstVariant = "_M00";
    static readonly CommonAnimType[] DEFAULT_LOAD_ANIMTYPES =
    [
        CommonAnimType.IDLE2_LOOP,
        CommonAnimType.RUN2_LOOP,
        CommonAnimType.WALK2_LOOP,
        CommonAnimType.TALK_READY,
    ];
    static readonly string[] IGNORE_LOAD_ANIMATIONS = ["idle2_loop", "end", "keep", "pause"];
    static readonly string[] CommonSounds =
    [
        .. Enum.GetValues<MampType>().Select(ADV3dUtil.ResolveMampSEId).OfType<string>(),
        SE_SHOW_WEAPON,
        SE_HIDE_WEAPON,
    ];

    readonly Dictionary<string, HashSet<string>> _loadAnimationClipDic = [];
    readonly Dictionary<string, WeaponCategory> _firstWeapons = [];
    readonly HashSet<string> _preLoadCharaMasterIdList = [],
        _preLoadImageObjList = [],
        _preLoadEffectCommandList = [],
        _preLoadEffect2CommandList = [],
        _preLoadCommonEffectList = [],
        _preDownLoadAudioIdList = [],
        _preDownLoadBgIdList = [],
        _preDownLoadWeaponIdList = [];
    string _preLoadBgId = "",
        _preLoadBg2dId = "";

    public string GetFirstBg2dId() => _preLoadBg2dId;

    public void CreateLoadAssetList(ADV3dDto dto)
    {
        if (dto.ver == DtoVer.VER_0)
            CreateLoadAssetListV0(dto);
        else
            CreateLoadAssetListV1(dto);
    }

    public void CreateLoadAssetListV0(ADV3dDto dto)
    {
        foreach (var data in dto.steps.SelectMany(static step => step.commands))
        {
            ListV0(data);
            Note(_preDownLoadAudioIdList, data.audioId);
            _preDownLoadAudioIdList.UnionWith(CommonSounds);
            _preLoadCommonEffectList.Add(EffectDefine.EF_DEAD_00);
        }
    }

    void ListV0(ADV3dCommandData data)
    {
        switch (data.CommandType)
        {
            case Kind.PLACE_CHARA or Kind.PLACE_CHARA_2D when data.charaId is not ("" or NON_CHARA_ID):
                ListPlacing(data, CharacterDefine.ResolveWeaponCategory(data.stringValue1));
                ListAnimation(data.charaId, data.AnimationType);
                break;
            case Kind.ANIMATION_CHARA or Kind.TALK_SET or Kind.TALK_SET_2D:
                if (data.flg5)
                    RegisterLoadAnimationClip(data.charaId, data.stringValue2);
                else
                    ListAnimation(data.charaId, data.AnimationType);
                break;
            case Kind.IMAGE:
                Note(_preLoadImageObjList, data.stringValue1);
                break;
            case Kind.TITLE:
                ListTitle(data);
                break;
            case Kind.INIT_3D when data.bgId != "":
                _preLoadBgId = CompleteBgId(data);
                break;
            case Kind.INIT_2D when data.bgId != "":
                _preLoadBg2dId = data.bgId;
                break;
            case Kind.EFFECT:
                Note(_preLoadEffectCommandList, data.effect);
                break;
            case Kind.EFFECT2:
                Note(_preLoadEffect2CommandList, data.stringValue1);
                break;
            case Kind.SHOW_WEAPON or Kind.HIDE_WEAPON:
                _preLoadCommonEffectList.Add(EF_WEAPON_SHINING);
                break;
        }
    }

    public void CreateLoadAssetListV1(ADV3dDto dto)
    {
        foreach (var data in dto.steps.SelectMany(static step => step.commands))
        {
            ListV1(data);
            _preDownLoadAudioIdList.UnionWith(CommonSounds);
            _preDownLoadAudioIdList.Add(SE_DISPLAY_EFFECT_ENCOUNT);
            _preLoadEffect2CommandList.Add(EffectDefine.EF_DEAD_00);
            _preLoadEffect2CommandList.Add(EF_WEAPON_SHINING);
        }
    }

    void ListV1(ADV3dCommandData data)
    {
        switch (data.Command3dType)
        {
            case Command3dType.PLACE_CHARA:
                ListPlacing(data, (WeaponCategory)data.pattern1);
                break;
            case Command3dType.ANIMATION_CHARA or Command3dType.SEQ_ANIMATION:
                foreach (var entry in (data.seqAnimation ?? []).Prepend(data).OfType<ADV3dCommandData>())
                    if (entry.stringValue1 != "")
                        RegisterLoadAnimationClip(data.charaId, entry.stringValue1);
                    else
                        ListAnimation(data.charaId, ADV3dUtil.ResolveAnimationV1(data.charaId, entry.charaAnimType));
                break;
            case Command3dType.TITLE:
                ListTitle(data);
                break;
            case Command3dType.IMAGE:
                Note(_preLoadImageObjList, data.stringValue1);
                break;
            case Command3dType.TALK_SET or Command3dType.AUDIO:
                Note(_preDownLoadAudioIdList, data.audioId);
                break;
            case Command3dType.BG when data.bgId != "":
                _preDownLoadBgIdList.Add(CompleteBgId(data));
                break;
            case Command3dType.EFFECT:
                Note(_preLoadEffect2CommandList, data.stringValue1);
                Note(_preLoadEffect2CommandList, ADV3dUtil.ResolveEffectKey(data.pattern2));
                break;
        }
    }

    void ListPlacing(ADV3dCommandData data, WeaponCategory weapon)
    {
        if (data.charaId != NON_CHARA_ID)
            _preLoadCharaMasterIdList.Add(data.charaId);
        _firstWeapons.TryAdd(data.charaId, weapon);
        Note(_preDownLoadWeaponIdList, data.stringValue1);
        foreach (var motion in DEFAULT_LOAD_ANIMTYPES)
            RegisterLoadAnimationClip(data.charaId, motion.ToString().ToLowerInvariant());
    }

    void ListAnimation(string charaId, Enum animation)
    {
        if (Enum.GetName(animation.GetType(), animation)?.ToLowerInvariant() is { } key && !IGNORE_LOAD_ANIMATIONS.Contains(key))
            RegisterLoadAnimationClip(charaId, key);
    }

    void ListTitle(ADV3dCommandData data)
    {
        if (data.stringValue1 != "")
            Note(_preLoadImageObjList, ABInfoResolver.GetEventTitleInfo(data.stringValue1).assetName);
    }

    public void RegisterLoadAnimationClip(string charaId, string clipName)
    {
        if (!_loadAnimationClipDic.TryGetValue(charaId, out var keys))
            _loadAnimationClipDic[charaId] = keys = [];
        keys.Add(clipName);
    }

    List<string> ClipsOf(string charaId, string skeletonType) =>
        ADV3dUtil.ResolveCommonClipNameList(_loadAnimationClipDic.GetValueOrDefault(charaId) ?? [], skeletonType);

    // In the script itself, where the step's load reads it again.
    static string CompleteBgId(ADV3dCommandData data)
    {
        if (!data.bgId.Contains(Variant))
            data.bgId += FirstVariant;
        return data.bgId;
    }

    static void Note(HashSet<string> list, string? id)
    {
        if (!string.IsNullOrEmpty(id))
            list.Add(id);
    }
}
