namespace Velto;

// The effects of a fighter's skills, and the motion and the weapon of its special skill.
public partial class CharaCreateHelper
{
    static CharaEffectLoader EffectLoader => CharaEffectLoader.Instance;

    LoadSeInfo Sounds =>
        new()
        {
            priority = ResolveSePriority(),
            audioTag = VeltoAudioManager.AudioTag.INGAME,
            onLoadComplete = onSeLoadComplete,
        };

    /// <summary>Sounds below it are not loaded; a battle wants them all.</summary>
    public int ResolveSePriority() => 0;

    /// <summary>Nobody waits for a sound: one that comes late is heard the next time.</summary>
    [Spare]
    public void onSeLoadComplete(string audioId, float progress, bool isSuccess) { }

    /// <summary>Tells whether a load has set its flag, and lowers the flag for the next one.</summary>
    public bool IsLoading(bool isLoad, Action reset)
    {
        if (isLoad)
            reset();
        return isLoad;
    }

    // A load that fails ends the wait as well: the fighter does without.
    async Routine Answered(Action<Action> load)
    {
        var isAnswered = false;
        load(() => isAnswered = true);
        await Wait.Until(() => IsLoading(isAnswered, () => isAnswered = false));
    }

    public async Routine LoadEffect(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara)
    {
        await Answered(static done => EffectLoader.LoadCharaDefaultEffects(done, done));
        if (createInfo.IsEnemy)
            await Answered(static done => EffectLoader.LoadEnemyCharaDefaultEffects(done, done));
        if (createInfo.IsEnemyBoss())
            await Answered(done => EffectLoader.LoadBossCharaDefaultEffects(createInfo, done, done));
        await LoadSpecialSkillEffect(createInfo, ingameChara, null);
        await Answered(done => EffectLoader.LoadChainSkillSetting(createInfo, Sounds, done, done));
        await Answered(done => EffectLoader.LoadChargeSkillSetting(createInfo, Sounds, done, done));
    }

    public async Routine LoadSpecialSkillEffect(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara, Action? onComplete)
    {
        if (CharaEffectUtil.ResolveSpecialSkill(createInfo)?.OfType<ISkillData>().ToArray() is [_, ..] skills)
        {
            await Answered(done => EffectLoader.LoadSpecialSkillSetting(createInfo, Sounds, done, LogFailure + done, isReload: true));
            foreach (var skill in skills.Where(skill => HasOwnMotion(createInfo, skill)))
                await LoadSpecialMotion(createInfo, ingameChara, skill);
        }
        onComplete?.Invoke();

        void LogFailure() => Log.Warn(LogUtils.Fallback($"必殺技R剣Attack : {createInfo.charaMasterId}"));
    }

    static bool HasOwnMotion(InGameCharaCreateInfo info, ISkillData skill) =>
        info.IsEnemy
            ? !string.IsNullOrEmpty(skill.MotionAssetId) && CharacterDefine.IsHumanoidSkeleton(info.skeletonType)
            : info.rarity == Rarity.SSR;

    async Routine LoadSpecialMotion(InGameCharaCreateInfo info, InGameCharacter chara, ISkillData skill)
    {
        var name = CharacterAssetUtility.GetSSRAnimationClipName(skill.SkillId, skill.MotionAssetId);
        var request = await Loaded(Assets.LoadAsset($"{name}.dat", name, Object));
        if (request.GetAsset<Motion>() is { } clip)
            chara.RegisterSSRSPAttackAnimClip(clip);
        else
        {
            Log.Warn(LogUtils.Fallback($"SSR AnimationClip Load Filed: {info.charaMasterId}"));
            EffectLoader.FallBackSpecialSkillSetting(info);
        }
        info.rarity = Rarity.SSR;
        await LoadEffectWeapon(info, chara);
    }

    /// <summary>The weapon that it draws for its special skill.</summary>
    public async Routine LoadEffectWeapon(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara)
    {
        if (
            string.IsNullOrEmpty(createInfo.effectWeaponAssetId)
            || ABInfoResolver.GetPropModelName(createInfo.effectWeaponAssetId) is not { } name
        )
            return;
        var request = await Loaded(Assets.LoadAsset(name, null, ingameChara.Object));
        // Another player's fighter may still be without its hands.
        await Wait.Until(() => ingameChara.IsCharacterInit || ingameChara.IsBodyLost || ingameChara.IsDestroyed);
        if (request.IsCanceled)
            return;
        var weapon = request.GetAsset<Template>();
        if (weapon is null)
            Log.Warn(LogUtils.AB($"Can not loaded Prop {createInfo.effectWeaponAssetId}"));
        // The player's own fighters come here twice, before the battle and behind it.
        if (weapon is not null && ingameChara.Content is { } body && !body.Weapon.HasWeapon(EquipWeaponType.SPECIAL))
            body.AddWeapon(weapon, EquipWeaponType.SPECIAL);
        else
            request.UnloadAsset();
    }
}
