namespace Velto;

/// <summary>Shows skills in a battle where both sides have several fighters, and the attacks in which all of the player's join.</summary>
public class InGameLabyrinthSkillResultView : InGameSkillResultView
{
    const float CONNECT_DELAY = 0.4f;

    public void ShowChargeConnectResult(ChargeConnectInfo info, Action<ChargeConnectInfo>? onHit, Action<ChargeConnectInfo>? onComplete)
    {
        Run(ShowChargeConnect(new(info, Hit, onComplete)));

        void Hit(ChargeConnectInfo landed)
        {
            onHit?.Invoke(landed);
            if (landed.CommandResult?.IsTargetEnemy() == true)
                World.TryShake(CameraShakeState.LABYRINTH_CHARGE_CONNECT);
        }
    }

    async Routine ShowChargeConnect(SkillResultData<ChargeConnectInfo> entry)
    {
        var info = entry.info;
        await Wait.Seconds(CONNECT_DELAY);
        if (UI is InGameLabyrinthUIFacade labyrinthUI)
        {
            var isSpecial = info.SkillData is ChargeConnectSkillData { IsSpecialConnect: true };
            await Answer.To(done => labyrinthUI.OnExecuteChargeConnect(info, isSpecial, done));
        }
        entry.onHit?.Invoke(info);
        if (!World.IsMyCharaSPAttackExecuting())
            ShowResults(info);
        entry.onComplete?.Invoke(info);
    }

    static void ShowResults(ChargeConnectInfo info)
    {
        var results = info.CommandResult!.SkillResults;
        (UI as InGameLabyrinthUIFacade)?.ShowChargeConnectResultEffect(new(info.ExecuteBattheCharaId, results, info.SkillData));
        if (World.GetMyActiveCharacter() is { } chara)
            Effects.PlaySkillEffect(new(info.SkillData, results, chara));
        ExecuteDamageAnimation(results, info.ExecuteBattheCharaId, NO_GEAR);
    }

    // ---- special skills: only blows at the other side shake the picture

    public override void ShowSpecialSkillResult(
        SpecialSkillInfo info,
        Action<SpecialSkillInfo>? onHit,
        Action<SpecialSkillInfo>? onComplete
    )
    {
        if (World.GetInGameCharacter(info.ExecuteBattheCharaId).Live is not { } chara)
        {
            onComplete?.Invoke(info);
            return;
        }
        chara.RegisterSpecialSkillAction(info, Hit, Complete, HitEffect);

        void Hit()
        {
            Shake();
            onHit?.Invoke(info);
        }

        void HitEffect(int index, string? assetId)
        {
            Shake();
            OnSpecialSkillHit(info, index, assetId);
        }

        void Complete()
        {
            ShowSpecialSkillResultEffect(info, chara);
            onComplete?.Invoke(info);
        }

        void Shake()
        {
            if (chara != null && IsOpponent(chara, info))
                World.TryShake(CameraShakeState.LABYRINTH_SPECIAL_SKILL);
        }
    }

    static bool IsOpponent(InGameCharacter executeChara, SpecialSkillInfo info)
    {
        var isPlayer = executeChara.IsPlayerCharacter;
        foreach (var result in info.CommandResult?.SkillResults ?? [])
        {
            var isOther = result.TargetType switch
            {
                BattleTargetType.BATTLE_CHARACTR => World.GetInGameCharacter(result.TargetId)?.IsPlayerCharacter == !isPlayer,
                BattleTargetType.BATTLE_USER => World.GetUser(result.TargetId)?.IsPlayerUser == !isPlayer,
                BattleTargetType.BATTLE_PARTY => result.IsTargetEnemy() == isPlayer,
                _ => false,
            };
            if (isOther)
                return true;
        }
        return false;
    }

    public override List<ISkillResult> GetPartyManyDamageSkillResults(SkillResultData data, InGameCharacter executeChara) =>
        [.. data.results.Where(IsPlainDamage)];
}
