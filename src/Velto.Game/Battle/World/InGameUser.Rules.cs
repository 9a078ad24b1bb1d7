namespace Velto;

// A tap is shown at once, and the rules may refuse it; they also end things by themselves. So whoever rests, and has had an answer to all
// that he did, is held against what they say.
public partial class InGameUser
{
    // The picture of a command begins some frames after the command.
    const int PATIENCE_FRAMES = 15;

    int _strayFrames;

    /// <summary>Himself as the rules know him; none on a field without a battle.</summary>
    public BattleUserViewModel? Rules { get; set; }

    /// <summary>Another player who isn't there: the host fights for him.</summary>
    public bool HasLeft => !IsMyUser && Rules is { IsNpc: true, IsHelper: false };

    void FollowRules()
    {
        if (State != BattleState.WAVE_BATTLE || Rules is not { IsAheadOfRules: false } rules || IsOutdated(rules) || IsInStep(rules))
            _strayFrames = 0;
        else if (++_strayFrames > PATIENCE_FRAMES)
        {
            _strayFrames = 0;
            FallIntoStep(rules);
        }
    }

    static bool IsOutdated(BattleUserViewModel rules) => rules.MirroredAt < Clock.Frame - 1;

    /// <summary>Also while he is busy: nobody is led away in the middle of a step.</summary>
    protected virtual bool IsInStep(BattleUserViewModel rules) =>
        IsAllCharacterDead
        || _isOnChangeChara
        || ActiveCharacter is not { IsDead: false, IsAtRest: true } character
        || rules.ActiveBattleCharaId == _activeCharaId && FacesTargetOf(rules) && character.IsInStep;

    // Nobody turns to one who has fallen: his next target is about to be chosen.
    bool FacesTargetOf(BattleUserViewModel rules) =>
        rules.TargetingUserId == TargetUserId || World.GetUser(rules.TargetingUserId) is not { IsAllCharacterDead: false };

    protected virtual void FallIntoStep(BattleUserViewModel rules)
    {
        if (rules.ActiveBattleCharaId != _activeCharaId)
            SetActiveCharacter(rules.ActiveBattleCharaId);
        else if (!FacesTargetOf(rules))
            ChangeTargetUser(rules.TargetingUserId, null, null);
        else
            ActiveCharacter!.FallIntoStep();
    }
}
