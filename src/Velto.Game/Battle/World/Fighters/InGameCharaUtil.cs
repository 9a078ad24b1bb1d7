namespace Velto;

/// <summary>Rules about fighters that several parts of the battle share.</summary>
public static class InGameCharaUtil
{
    /// <summary>What the player has switched off; none where nobody has chosen.</summary>
    public static QualitySettingData? Quality => VeltoQualitySettingManager.Instance.Live?.CurrentQuality;

    /// <summary>The enemy whom the player fights.</summary>
    public static InGameCharacter? GetMyTargetCharacter() => InGameView.World.GetMyUser().Live?.TargetUser.Live?.ActiveCharacter.Live;

    /// <summary>The player hears himself and his enemy, and now and then those who fight the same one.</summary>
    /// <param name="isNoLot">Always, in place of now and then.</param>
    public static bool IsPlayableSE(InGameCharacter? chara, bool isNoLot)
    {
        if (!InGameView.HasInstance || InGameView.World.GetMyUser().Live is not { } me || chara.Live?.BelongUser.Live is not { } user)
            return false;
        if (!user.IsPlayerUser)
            return user.Id == me.TargetUserId;
        if (user.IsMyUser)
            return true;
        return user.TargetUserId == me.TargetUserId && (isNoLot || GameRandom.Range(0f, 1f) < InGameDefine.OTHER_PLAYER_SE_RATIO);
    }

    public static WeaponAnimType ResolveChargeSkillAnimationKey(ISkillEffectData[]? effects) =>
        CharaEffectUtil.ResolveMotionType(effects) == CharaEffectUtil.ATTACK ? WeaponAnimType.ATTACK2 : WeaponAnimType.SKILL;
}
