namespace Velto;

/// <summary>Another hunter's row: his name, his characters' hit points, and his placing.</summary>
public class InGamePlayerPartyHuntOverviewUserStatus : InGameUserStatusBase
{
    [Scene]
    SceneObject _charaStatusContainer;

    [Scene]
    Template<PlayerPartyOverviewCharaStatus> _charaStatusTemplate;

    [Scene]
    Label _userNameText;

    [Scene]
    Image _skillFlashTxt;

    [Scene]
    PlayerPartyOverviewChatMessage _chatMessage;

    [Scene]
    InGamePlayerPartyHuntOverviewScore _score;

    protected override void OnWake() => CreateStatuses(_charaStatusTemplate, _charaStatusContainer);

    /// <summary>A row is only seen once somebody has taken its seat.</summary>
    public override void Initialize(int characterCount)
    {
        Object.Alpha = 1;
        _skillFlashTxt.Enabled = false;
        foreach (var status in _charaStatuses.Skip(characterCount))
            status.ChangeHp(0, 1);
    }

    public override void SetUserName(string value) => _userNameText.Text = value;

    protected override void OnLeft() => TellOfPlayer(_userNameText.Text, "LEAVE");

    public override void OnChatMessage(string message)
    {
        if (InGameView.Data.BattleState != BattleState.QUEST_RESULT && !InGameView.World.IsMyCharaSPAttackExecuting())
            _chatMessage.Show(message);
    }

    public override void OnChangeSkillFlashed(string battleCharaId, bool isSkillFlashed) => _skillFlashTxt.Enabled |= isSkillFlashed;

    public override void OnChangeHuntScoreRank(int rank) => _score.ChangeRank(rank);

    public override void OnChangeHuntScoreRankVisible(bool isVisible) => _score.OnChangeIsVisible(isVisible);
}
