namespace Velto;

/// <summary>What there is to see of a battle. Each routine ends when its presentation does; until then the fighter stays busy, and some commands wait.</summary>
/// <remarks>The rules go on without it: the flow has done, or does next, whatever the command says. The flow's Create…Info write down what a skill does, once for each command.</remarks>
public interface IBattleShow
{
    /// <summary>Shows a state of the battle: a wave that begins or is won, the end.</summary>
    Routine State(BattleState state);

    // ---- the start
    /// <summary>Brings the stage and everybody who fights.</summary>
    Routine SetUp(StartBattleResult start);

    /// <summary>Brings those who came while the rest was brought, and the enemies of another wave.</summary>
    Routine CatchUp();

    /// <summary>There is no battle to join: it is full, was over before he came in, or has left him a skill to decide on.</summary>
    void Refused(StartBattleResult start);

    // ---- a wave
    /// <summary>The time of the battle runs, or stands still.</summary>
    void Runs(bool isRunning);

    /// <summary>The enemies of the wave stand there.</summary>
    Routine EnemiesCame();

    /// <summary>The last one has fallen.</summary>
    Routine EnemiesGone();

    /// <summary>The first visits to the labyrinth, and each wave of a tutorial battle, explain something before they begin.</summary>
    /// <param name="index">Of the visit or the wave.</param>
    Routine Lesson(int index);

    /// <summary>Somebody has joined.</summary>
    Routine UserCame(string userId);

    // ---- what fighters do
    /// <summary>Up to the moment at which it strikes. With players, further commands are done meanwhile.</summary>
    Routine Strike(ICommand command, BattleCharacter character, IBattleSkillResult result);

    /// <summary>The rest of it.</summary>
    Routine Finish(ICommand command, BattleCharacter character, IBattleSkillResult result);

    /// <summary>All special skills together.</summary>
    Routine Cross(SpecialSkillCommand command, SpecialSkillInfo[] infos);

    /// <summary>The special skill didn't come about.</summary>
    void CrossFailed();

    /// <summary>Everything else that has just been done.</summary>
    Routine Done(ICommand command);

    /// <summary>A beaten player rises; the flag tells whether he is about to or has done so.</summary>
    Routine Continue(BattleUser user, bool hasRisen);

    /// <summary>He hasn't been seen falling yet.</summary>
    bool IsSeenStanding(BattleCharacter character);
    void Auto(bool isAuto, bool isForced);

    // ---- the end
    /// <summary>Whether the player wants to pay for going on.</summary>
    Routine<bool> AskContinue();

    /// <summary>The question has answered itself.</summary>
    void StopAsking();
    Routine Won(BattleResult? result, bool isDirectResult);
    Routine Retired();
}
