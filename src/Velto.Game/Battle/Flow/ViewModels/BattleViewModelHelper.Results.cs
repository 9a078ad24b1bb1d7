/*
 * Brings the view models up to date when a skill result is shown. A result names a character, a
 * user or a party; GetCharacterIdByTargetType and GetTargetUsers turn that into those concerned,
 * and the two batch methods update each of them. Hit points move by the amount in the result, so
 * that each blow is seen, while ailments, buffs and revival are copied from the present state of
 * the rules. Because of that mixture, the hit points need limits that keep them between what is
 * shown and what is true.
 */
namespace Velto;

// When a skill is seen to strike, the rules have long applied it, and perhaps later ones too.
public partial class BattleViewModelHelper
{
    static bool HasEffect(ISkillResult result) => result.SkillEffectType != SkillEffectType.NONE;

    /// <summary>
    /// A single character is returned as named, dead or alive. For a user all his living characters
    /// count, for a party only the living one in front of each user: four users with one fallen
    /// front give three ids. An unknown user or another target type gives none.
    /// </summary>
    public string[] GetCharacterIdByTargetType(ISkillResult skillResult)
    {
        if (skillResult.TargetType == BattleTargetType.BATTLE_CHARACTR)
            return [skillResult.TargetId];
        var characters = skillResult.TargetType switch
        {
            BattleTargetType.BATTLE_USER => BattleWork.GetBattleUser(skillResult.TargetId)?.BattleCharacters ?? [],
            BattleTargetType.BATTLE_PARTY => (skillResult.TargetId == PlayerParty.Id ? PlayerParty : EnemyParty).BattleUsers.Select(
                static user => user.ActiveBattleCharacter
            ),
            _ => [],
        };
        return [.. characters.Where(static character => character.IsAlive()).Select(static character => character.Id)];
    }

    /// <summary>
    /// A party whose id isn't the player's counts as the enemy's. A user or character who isn't
    /// shown fails its condition and falls through to the empty result.
    /// </summary>
    public BattleUserViewModel[] GetTargetUsers(ISkillResult skillResult) =>
        skillResult.TargetType switch
        {
            BattleTargetType.BATTLE_PARTY => [.. (skillResult.TargetId == PlayerParty.Id ? PlayerPartyVM : EnemyPartyVM).BattleUsers],
            BattleTargetType.BATTLE_USER when FindBattleUserVM(skillResult.TargetId) is { } user => [user],
            BattleTargetType.BATTLE_CHARACTR when FindBattleCharaVM(skillResult.TargetId)?.BattleUser is { } user => [user],
            _ => [],
        };

    /// <summary>
    /// Without a view model of the player the id is null, which is never among the ids found, so
    /// the answer is false.
    /// </summary>
    public bool IsSkillResultTargetToMyUser(ISkillResult[] results) =>
        results.SelectMany(GetCharacterIdByTargetType).Contains(MyBattleUserVM?.ActiveBattleCharaId);

    // ---- characters

    public void UpdateBattleCharaVMAfterSkillResult(ISkillResult[] results)
    {
        // Results are taken in their given order, since each changes hit points from where the one
        // before left them.
        foreach (var result in results.Where(HasEffect))
        foreach (var id in GetCharacterIdByTargetType(result))
            UpdateBattleCharaVMAfterSkillResult(BattleWork.GetBattleCharacter(id), result);
    }

    public virtual void UpdateBattleCharaVMAfterSkillResult(BattleCharacter? battleChara, ISkillResult? result)
    {
        // A view model that isn't created yet is passed over. It loses nothing lasting, as
        // InitializeBattleCharaVM fills it from the character's state.
        if (battleChara is null || result is null || FindBattleCharaVM(battleChara.Id) is not { IsCreated: true } charaVM)
            return;
        MirrorHp(battleChara, charaVM, result.ConversionHp);
        SyncBreak(battleChara, charaVM);
        if (result.SkillEffectType == SkillEffectType.REVIVE && battleChara.IsAlive())
            MirrorRevival(battleChara, charaVM);

        var added = Array.ConvertAll(result.AddActiveSkillBuffStatus ?? [], static status => status.Effect);
        // Called here for what was added and below for what was taken away. Both write the present
        // state, so an effect found in both lists ends up right in either order.
        MirrorAilments(battleChara, charaVM, added);
        if (added.Length > 0 && battleChara.IsPlayer())
            Run(OnAddActiveBuffStatus(battleChara, added));
        charaVM.BuffStatusArray = battleChara.Buff.GetShowBuffStatus();
        SyncAnnouncement(battleChara, charaVM);
        MirrorAilments(battleChara, charaVM, result.MinusBuffStatus ?? []);
    }

    void MirrorHp(BattleCharacter character, BattleCharacterViewModel charaVM, int change)
    {
        // Never past the truth: a full sync since the command may have shown this blow already.
        var least = Math.Min(charaVM.HP, character.Hp);
        var most = Math.Max(charaVM.HP, character.Hp);
        // With 100 shown, 60 true and a change of -30, the screen goes to 70; another -30 would
        // give 40 and is held at 60. With 60 shown and 60 true, nothing moves.
        Put(charaVM.HPProperty, Math.Clamp(charaVM.HP + change, least, most));
        // Zero on the screen with more in truth occurs when a fallen character was healed since
        // and this blow can't raise the number. The true value is taken then; if that is zero too,
        // nothing changes.
        if (charaVM.HP == 0)
            Put(charaVM.HPProperty, character.Hp);
        // Death is shown once, when the screen has reached zero as well. With 100 shown, 0 true
        // and a change of -40, the character stands at 60 until the later blow is seen.
        if (charaVM.HP > 0 || charaVM.IsDead || !character.IsDead())
            return;
        charaVM.IsDead = true;
        if (character.IsEnemy())
            SyncBattleRewardVM();
    }

    void MirrorRevival(BattleCharacter character, BattleCharacterViewModel charaVM)
    {
        var user = character.BattleUser;
        // The whole character is synced, not just his hit points, because revival touches more
        // than the result carries.
        SyncBattleCharaVM(character, charaVM);
        SyncBattleUserVM(user);
        var userVM = charaVM.BattleUser!;
        // Has to be read before the next line overwrites it; it decides whether the user's own
        // return is told after the character's.
        var hadFallen = userVM.IsAllCharacterDead;
        Put(userVM.IsAllCharacterDeadProperty, user.IsDead);
        if (user.IsMyUser)
            Controller.OnMyUserRevived();
        var up = LogLine(character, BattleLogType.CHARA_REVIVE, "INGAME_BATTLE_LOG_CHARACTER_REVIVE");
        if (hadFallen)
            Tell(up, LogLine(character, BattleLogType.USER_REVIVE, "INGAME_BATTLE_LOG_USER_REVIVE"));
        else
            Tell(up);
    }

    // As they are by now: one that was cured before its blow was seen would stay on the screen.
    static void MirrorAilments(BattleCharacter character, BattleCharacterViewModel charaVM, SkillEffectType[] changed)
    {
        if (changed.Length == 0)
            return;
        // Only ailments that one of the changed effects can cause are written; the rest keep what
        // is shown.
        foreach (var ailment in ShownAilment.All)
            if (Array.Exists(changed, ailment.ComesOf))
                Put(ailment.Flag(charaVM), ailment.Suffers(character));
    }

    // ---- users

    public void UpdateBattleUserVMAfterSkillResult(ISkillResult[] results)
    {
        // Several results may hit the same user, and Distinct has him refreshed once, after all of
        // them.
        foreach (var userVM in results.Where(HasEffect).SelectMany(GetTargetUsers).Distinct())
            // The enemies of a wave that is over are still shown for a moment.
            if (!userVM.IsAllCharacterDead && BattleWork.GetBattleUser(userVM.Id) is { } user)
                UpdateBattleUserVMAfterSkillResult(user, userVM);
    }

    public virtual void UpdateBattleUserVMAfterSkillResult(BattleUser? battleUser, BattleUserViewModel? battleUserVM)
    {
        // A missing partner is logged and skipped, so one bad target doesn't stop the updates of
        // the others.
        if (battleUserVM is null)
            Log.Error("[UpdateBattleUserVMAfterSkillResult] battleUserVM is null");
        else if (battleUser is null)
            Log.Error("[UpdateBattleUserVMAfterSkillResult] battleUser is null");
        else
            SyncFront(battleUser, battleUserVM);
    }
}
