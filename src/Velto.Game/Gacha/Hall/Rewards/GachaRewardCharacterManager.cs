using Vessa;

namespace Velto;

/// <summary>Keeps the people who come with what was drawn, armed and out of sight.</summary>
public class GachaRewardCharacterManager : GachaRewardManager<GachaRewardCharacterManager>
{
    const float ZOO_SCALE = 0.8f;

    [Scene]
    SceneObject _rewardCharacterHaloEffectEmitter;

    readonly Dictionary<string, CharacterReward> _rewardCharacterDictionary = [];

    public override void Setup()
    {
        foreach (var character in _rewardCharacterDictionary.Values)
            character.characterObject.Destroy();
        _rewardCharacterDictionary.Clear();
    }

    protected override string? AssetIdOf(IGachaRewardData reward) => reward.CharacterReward?.AssetId;

    protected override void LoadOne(IGachaRewardData reward, Action onLoadEnd, Action onLoadFailed) =>
        CreateHumanoidChara(reward, onLoadEnd, onLoadFailed);

    public void CreateHumanoidChara(IGachaRewardData data, Action? onLoadEnd, Action? onLoadFailed)
    {
        var character = data.CharacterReward!;
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(character, 0);
        Run(CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(info, Object, Take, withFallback: false));

        void Take(OutGameCharaController? made, LoadError? error)
        {
            if (error is not null || made.Live is not { } controller)
            {
                onLoadFailed?.Invoke();
                return;
            }
            var root = controller.Object;
            root.MoveUnder(Object);
            _rewardCharacterDictionary[character.AssetId] = Create(root, data, controller);
            // Armed before the draw is shown: nothing may be built while the player watches.
            ChangeWeapon(
                controller,
                data,
                () =>
                {
                    root.Live?.Active = false;
                    onLoadEnd?.Invoke();
                }
            );
        }
    }

    public void ChangeWeapon(OutGameCharaController charaController, IGachaRewardData data, Action? onChangeEnd)
    {
        var weapon = data.WeaponReward is { Category: >= WeaponCategory.WAND and <= WeaponCategory.SWORD, AssetId: { Length: > 0 } own }
            ? own
            : WeaponUtil.GetSpecialSkillWeaponAssetId(data.CharacterReward!.AttackSpecialtyWeapon, data.CharacterReward.Rarity);
        CharacterFactory.Instance.ChangeWeapon(charaController, weapon ?? "", onChangeEnd);
    }

    public CharacterReward? InstantiateRewardCharacter(string assetId, GachaFacilityModel.Reward? reward, SceneObject parent)
    {
        if (!_rewardCharacterDictionary.TryGetValue(assetId, out var character))
        {
            Log.Error($"characterId is not found. characterId : {assetId}");
            return null;
        }
        character.characterObject.Parent = parent;
        character.characterObject.SetLayer(parent.Layer);
        character.characterObject.Position = default;
        return character;
    }

    public CharacterReward Create(SceneObject obj, IGachaRewardData rewardData, OutGameCharaController charaController)
    {
        if (rewardData.CharacterReward?.SkeletonType is { } skeleton)
            obj.Scale = skeleton switch
            {
                CharacterDefine.SKELETON_ZOO => new(ZOO_SCALE),
                CharacterDefine.SKELETON_IRVANTHE or CharacterDefine.SKELETON_HUMAN or CharacterDefine.SKELETON_GIANT => Vector3.One,
                _ => obj.Scale,
            };
        return new()
        {
            characterObject = obj,
            rewardData = rewardData,
            outGameCharaController = charaController,
        };
    }
}
