using static Velto.BattleViewModelHelper;

namespace Velto;

// Until the battle scene has all its views, this makes the view models of those that are missing and answers for them at once.
class MissingBattleViews : Component
{
    readonly List<ViewModel> _made = [];

    static Kernel Kernel => Engine.Current.Kernel;

    protected override void OnWake()
    {
        Make<BattleStageViewModel>(stage => stage.IsCreated = true);
        Make<BattleWaveViewModel>(wave => wave.BattleStateProperty.Subscribe(_ => wave.ExecuteWaveComplete()));
        foreach (var id in (string[])[PLAYER_PARTY_VM_ID, ENEMY_PARTY_VM_ID])
            Make<BattlePartyViewModel>(party => party.BattleUsers.Added.Subscribe(Place), id);
        Make<BattleSkillResultViewModel>(skills =>
        {
            skills.ChainSkillInfos.Added.Subscribe(skills.ExecuteChainSkillComplete);
            skills.ChargeSkillInfos.Added.Subscribe(skills.ExecuteChargeSkillComplete);
            skills.SpecialSkillInfos.Added.Subscribe(skills.ExecuteSpecialSkillComplete);
            skills.LastAttackSkillInfos.Added.Subscribe(skills.ExecuteLastAttackComplete);
        });
        Make<BattleDefenseViewModel>(defense => defense.DefenseInfos.Added.Subscribe(defense.ExecuteDefenseComplete));
        Make<BattleLogViewModel>(log =>
        {
            log.BattleLogList.Added.Subscribe(log.ExecuteBattleLogDataAdded);
            log.BattleLogList.Removed.Subscribe(log.ExecuteBattleLogDataRemoved);
        });
        Make<BattleGameOverViewModel>(over => over.IsGameOverProperty.Subscribe(_ => over.ExecuteCompleteGameOver()));
        Make<BattleResultViewModel>(result => result.IsBattleResultProperty.Subscribe(_ => result.ExecuteBattleResultComplete()));
        Make<BattleCharaOperationViewModel>();
        Make<BattleChainSkillViewModel>();
        Make<BattleChargeSkillSetViewModel>();
        Make<BattleCrossSpecialSkillViewModel>();
        Make<BattleAutoViewModel>();
        Make<BattleOptionViewModel>();
        Make<BattleComboViewModel>();
        Make<BattleRewardViewModel>();
        Make<BattleWaveTimeViewModel>();
        foreach (var id in (string[])[MY_USER_STATUS_ID, MY_FIELD_STATUS_ID, BOSS_STATUS_ID])
            Make<BattleUserStatusViewModel>(null, id);
        for (var i = 0; i < SIDE_ENEMY_COUNT; i++)
            foreach (
                var id in (string[])
                    ["FieldPlayer#", "Overview#", "FieldEnemy#", "SideEnemy#", "SideEnemy#P0", "SideEnemy#P1", "SideEnemy#P2"]
            )
                Make<BattleUserStatusViewModel>(null, id.Replace("#", $"{i}"));
    }

    void Place(BattleUserViewModel user)
    {
        _made.Add(user);
        user.IsContinueProperty.Subscribe(_ => user.ExecuteContinueComplete());
        user.BattleCharacters.Added.Subscribe(character =>
        {
            _made.Add(character);
            character.IsCreated = true;
            character.IsDeadProperty.Where(static isDead => isDead).Subscribe(_ => character.ExecuteDeadComplete(character.Id));
        });
    }

    void Make<T>(Action<T>? answer = null, string? id = null)
        where T : ViewModel
    {
        if (Kernel.Container.Manager<T>().Any(there => id is null || there.Identifier == id))
            return;
        var made = Kernel.Create<T>(id)!;
        _made.Add(made);
        answer?.Invoke(made);
    }

    protected override void OnDestroyed() => _made.ForEach(static made => made.Dispose());
}
