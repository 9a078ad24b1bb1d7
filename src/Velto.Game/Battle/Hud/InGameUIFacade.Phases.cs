namespace Velto;

// Which modules are on the screen in which phase of a battle.
public partial class InGameUIFacade
{
    const float ShadeTime = 0.3f;

    public virtual void WaveInit()
    {
        HideBossUserStatus();
        HideSideUserStatus();
        _partyOverview.Init();
        _partyHuntOverview.Init();
        _charaOperation.Init();
        _myUserStatus.Init();
        _header.Init();
        _footer.Init();
        _combo.Init();
        _waveTime.Init();
        _chargeSkillSet.Init();
        _fieldUserStatusController.Init();
        _chat.Init();
        HideTapToNext();
        _huntMyRank.Init();
        _huntMyScore.Init();
    }

    public virtual void FirstWaveStart()
    {
        ShowHeader();
        _footer.Show();
    }

    public void FirstWaveStartOnTutorial()
    {
        _header.Show();
        HideOption();
    }

    public virtual void WaveStart()
    {
        ShowSideUserStatus();
        _sideUserStatusController.OnWaveStart();
        _battleLog.MakeRoomForBoss(InGameView.Data.IsBossWave());
    }

    public void ExBossWaveStart()
    {
        _chat.Hide();
        _chat.Close(force: true);
        _partyOverview.Hide();
        _partyHuntOverview.Hide();
        _waveTime.Hide();
    }

    public virtual void WaveBattle()
    {
        ShowFight();
        _chargeSkillSet.Show();
        _chat.Close(force: true);
    }

    /// <summary>Before charge skills have been explained.</summary>
    public virtual void WaveBattleOnFirstTutorial() => ShowFight();

    public virtual void Join()
    {
        ShowControls();
        ShowQuestModules();
        _chargeSkillSet.Show();
        ShowSideUserStatus();
        OnChangeMyTarget(isInstant: true);
    }

    public virtual void WaveResult()
    {
        HideFight();
        EndSpecialSkill();
        _chat.Show();
    }

    public virtual void QuestResult()
    {
        HideQuestModules();
        HideFight();
        EndSpecialSkill();
        _uiField.ExBossSpReservedCancel(); // its sky has gone with the boss's panel
        _battleLog.Hide(disable: true);
    }

    public void WaveGameOver() => QuestResult();

    public virtual void ShowSpecialSkill(
        string mainCharaAssetId,
        int mainCharaLimitbreak,
        Attribute mainCharaAttr,
        string mainCharaId,
        string[]? crossWaitCharaIds,
        string skillName
    )
    {
        HideQuestModules();
        HideFight();
        _specialSkill.StartSpecialCutin(mainCharaAssetId, mainCharaLimitbreak, mainCharaAttr, crossWaitCharaIds, skillName, isEnemy: false);
        _mainButton.HideSpWaitEffect();
        _battleLog.SetCovered(true);
        EndBuffTexts();
        SetDisplayImageEnabled(false);
    }

    public virtual void ShowEnemySpecialSkill(string mainCharaAssetId) =>
        _specialSkill.StartSpecialCutin(mainCharaAssetId, 0, Attribute.NONE, null, null, isEnemy: true);

    public void CompleteSpecialSkill()
    {
        WaveBattle();
        EndSpecialSkill();
    }

    public void ShowHeader()
    {
        _header.Show();
        _option.SetActiveButton(true);
    }

    public void HideHeader()
    {
        _header.Hide();
        _option.SetActiveButton(false);
    }

    public void ShowOption() => _option.Object.Active = true;

    public void HideOption() => _option.Object.Active = false;

    public virtual void ShowBossUserStatus()
    {
        if (InGameView.Data.IsBossWave())
            _bossStatus.Show();
    }

    public virtual void HideBossUserStatus() => _bossStatus.Hide();

    public virtual void ShowSideUserStatus() => _sideUserStatusController.Show();

    public virtual void HideSideUserStatus() => _sideUserStatusController.Hide();

    /// <summary>The ground darkens behind the player's buttons.</summary>
    protected void FadeShade(float alpha)
    {
        Tween.Stop(_shade);
        _shade.FadeTo(alpha, ShadeTime);
    }

    protected void EndSpecialSkill()
    {
        _crossSpecialSkill.OnCompleteSpecialSkill();
        _specialSkill.HideSkillNameLabel();
        _battleLog.SetCovered(false);
        EndBuffTexts();
    }

    void ShowControls()
    {
        _myUserStatus.Show();
        _combo.Show();
        _charaOperation.Show();
        _chainSkillGear?.Object.Alpha = 1;
        FadeShade(1);
    }

    void ShowFight()
    {
        ShowControls();
        ShowQuestModules();
        UpdateFieldStatus();
        OnChangeMyTarget(isInstant: true);
        ShowBossUserStatus();
        _uiField.ShowExBossSpReserved(true);
    }

    void HideFight()
    {
        // What he still wanted would come as a surprise behind a cut-in, or after the victory.
        InGameView.World.GetMyActiveCharacter()?.WaitingTaps.Clear();
        _charaOperation.Hide();
        _chainSkillGear?.Object.Alpha = 0; // the last blow's own gear only comes now
        _myUserStatus.Hide();
        _combo.Hide();
        _chargeSkillSet.Hide();
        _fieldUserStatusController.Hide();
        HideBossUserStatus();
        _uiField.ShowExBossSpReserved(false); // its sky goes with the boss's panel
        HideSideUserStatus();
        FadeShade(0);
    }

    // Those that stay between two waves.
    void ShowQuestModules()
    {
        _partyOverview.Show();
        _partyHuntOverview.Show();
        _waveTime.Show();
        ShowHeader();
        _footer.Show();
        _chat.Show();
        _huntMyRank.Show();
        _huntMyScore.Show();
    }

    void HideQuestModules()
    {
        _partyOverview.Hide();
        _partyHuntOverview.Hide();
        _waveTime.Hide();
        HideHeader();
        _footer.Hide();
        _chat.Hide();
        _chat.Close(force: false);
        _huntMyRank.Hide();
        _huntMyScore.Hide();
    }
}
