namespace Velto;

/// <summary>Passes on to a user in the battle's world what becomes of him in the battle.</summary>
public class BattleUserView : BattleUserViewBase
{
    [Scene]
    protected InGameUser _user;

    protected override void ActiveBattleCharaIdChanged(string? value) => _user.SetActiveCharacter(value);

    protected override void TargetingUserIdChanged(string? value)
    {
        if (!string.IsNullOrEmpty(value))
            _user.ChangeTargetUser(value, null, ExecuteChangeTargetingComplete);
    }

    protected override void IsAllCharacterDeadChanged(bool value) => _user.IsAllCharacterDead = value;

    protected override void IsContinueChanged(bool value)
    {
        if (value)
            _user.ExecuteContinue(ExecuteContinueComplete);
    }

    protected override void IsAutoModeChanged(bool value)
    {
        _user.SetIsAutoMode(value);
        if (value)
            return;
        InGameView.UI.KillDefenseButtonAnimation();
        InGameView.UI.KillMainButtonAnimation();
    }

    protected override void HuntScoreRankChanged(int value) => _user.OnChangeHuntRank(value);

    protected override void BattleCharactersAdded(View view) =>
        AddCharacter((BattleCharacterView)view, view.Object.GetOrAdd<InGameCharacter>());

    protected override void BattleCharactersRemoved(View view) =>
        _user.BattleCharactersRemoved(_user.GetCharacter(((BattleCharacterView)view).BattleCharacter!.Id));

    protected void AddCharacter(BattleCharacterView view, InGameCharacter character)
    {
        var battleCharaVM = view.BattleCharacter!;
        character.Rules = battleCharaVM;
        _user.BattleCharactersAdded(character);
        // No layer of its own: it is seen by the cameras that see its user.
        character.Object.Parent = Object;
        var info = CreateInGameCharaCreateInfo(battleCharaVM);
        Run(_user.CreateChara(info, character, view.ExecuteCreatedBattleChara, () => OnCreatedBattleChara(battleCharaVM, character)));
    }

    public static InGameCharaCreateInfo CreateInGameCharaCreateInfo(BattleCharacterViewModel battleCharaVM)
    {
        var user = battleCharaVM.BattleUser!;
        var info = new InGameCharaCreateInfo
        {
            PartyId = user.BattleParty!.Id,
            userId = user.Id,
            charaMasterId = battleCharaVM.CharaMasterId,
            BattleCharaId = battleCharaVM.Id,
            Index = battleCharaVM.Index,
            IsActiveCharacter = battleCharaVM.Id == user.ActiveBattleCharaId,
            IsEnemy = battleCharaVM.IsEnemy,
            assetId = battleCharaVM.AssetId,
            attackWeapon = battleCharaVM.AttackWeapon!,
            bioWeapon = battleCharaVM.BioWeapon!,
            effectWeaponAssetId = battleCharaVM.EffectWeaponAssetId ?? "",
            enemySize = battleCharaVM.EnemySize,
            enemyGrade = battleCharaVM.EnemyGrade,
            skeletonType = battleCharaVM.SkeletonType,
            limitBreak = battleCharaVM.LimitBreak,
            rarity = battleCharaVM.Rarity,
            chainSkills = battleCharaVM.ChainSkills ?? [],
            chargeSkills = battleCharaVM.ChargeSkills ?? [],
            specialSkill = battleCharaVM.SpecialSkill!,
            skillFlash = battleCharaVM.SkillFlash!,
            enemySkillSets = battleCharaVM.EnemySkillSets ?? [],
            attribute = battleCharaVM.Attribute,
            charaName = battleCharaVM.Name,
            charaLv = battleCharaVM.Lv,
            IsDead = battleCharaVM.IsDead,
            DropRewards = battleCharaVM.DropRewards,
            voiceId = battleCharaVM.VoiceId ?? "",
            ChangeStateHpRatios = battleCharaVM.ChangeStateHpRatios,
            HasAura = battleCharaVM.Aura,
            ThumbAssetId = battleCharaVM.ThumbAssetId,
        };
        info.SetAttackWeaponAssetId(battleCharaVM.AttackWeapon);
        if (battleCharaVM.AttackWeaponAssetId is { Length: > 0 } weaponAssetId)
            info.SetAttackWeaponAssetId(weaponAssetId);
        if (CharacterDefine.IsHumanoidSkeleton(info.skeletonType))
            info.loadAnimationClipNameList = CharacterAssetUtility.ResolveCommonClipNameList(
                InGameDefine.LOAD_COMMON_ANIM_LIST,
                info.skeletonType
            );
        return info;
    }

    /// <summary>Shows on a new figure what has befallen its character before.</summary>
    public static void OnCreatedBattleChara(BattleCharacterViewModel battleCharaVM, InGameCharacter ingameChara)
    {
        ingameChara.RegisterDeadAction(battleCharaVM.IsDead, null);
        if (battleCharaVM.IsDead)
            return;
        ingameChara.ExecuteParalysisEffect(battleCharaVM.IsParalysis);
        ingameChara.ExecuteConfusionEffect(battleCharaVM.IsConfusion);
        ingameChara.ExecutePoisonEffect(battleCharaVM.IsPoison);
        ingameChara.ExecuteBlindEffect(battleCharaVM.IsBlind);
        ingameChara.ExecuteCurseEffect(battleCharaVM.IsCurse);
        ingameChara.ExecuteSpecialSealEffect(battleCharaVM.IsSpecialSeal);
        ingameChara.ExecuteChargeSealEffect(battleCharaVM.IsChargeSeal);
        ingameChara.ExecuteFrozenEffect(battleCharaVM.IsFrozen);
        ingameChara.ExecuteFaintEffect(battleCharaVM.IsFaint);
        ingameChara.ExecuteBurnEffect(battleCharaVM.IsBurn);
        ingameChara.ExecuteCharmEffect(battleCharaVM.IsCharm);
        ingameChara.IsExecutableSpAttack = battleCharaVM.IsExecutableSpAttack;
    }
}
