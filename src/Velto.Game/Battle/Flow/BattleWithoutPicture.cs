/*
 * Stands in for the presentation of a battle by waiting where pictures would be shown. State,
 * Strike, Finish and Cross wait for the lengths set in the fields, and calls with nothing to time
 * return a finished routine. Refused, Won and Retired record the outcome, and all three set
 * IsOver, so wait for IsOver and then read Refusal, IsWon and Result.
 */
namespace Velto;

/// <summary>A battle that nobody watches: only the pauses are left, as long as the presentations usually take.</summary>
public class BattleWithoutPicture : IBattleShow
{
    // In seconds.
    public float Chain = 0.9f,
        Charge = 1.6f,
        Special = 4,
        WaveStart = 1.5f,
        WaveResult = 2;

    /// <summary>How often the player pays for going on.</summary>
    public int Continues { get; init; }

    /// <summary>How often he has been asked to.</summary>
    public int Questions { get; private set; }

    /// <summary>
    /// Nothing sets it back to false, and Questions keeps counting, so use a new object for a new
    /// battle.
    /// </summary>
    public bool IsOver { get; private set; }
    public bool IsWon { get; private set; }

    /// <summary>Of a won battle; the first of the tutorial has none.</summary>
    public BattleResult? Result { get; private set; }
    public StartBattleResult? Refusal { get; private set; }

    public async Routine State(BattleState state) =>
        await Wait.Seconds(
            state switch
            {
                BattleState.WAVE_START => WaveStart,
                BattleState.WAVE_RESULT => WaveResult,
                _ => 0,
            }
        );

    public Routine SetUp(StartBattleResult start) => Routine.Done;

    public Routine CatchUp() => Routine.Done;

    public void Refused(StartBattleResult start) => (Refusal, IsOver) = (start, true);

    public void Runs(bool isRunning) { }

    public Routine EnemiesCame() => Routine.Done;

    public Routine EnemiesGone() => Routine.Done;

    public Routine Lesson(int index) => Routine.Done;

    public Routine UserCame(string userId) => Routine.Done;

    /// <summary>
    /// Strike and Finish take half of the length each: a chain skill of 0.9 seconds waits 0.45 here
    /// and 0.45 there.
    /// </summary>
    public async Routine Strike(ICommand command, BattleCharacter character, IBattleSkillResult result) =>
        await Wait.Seconds(Length(result) / 2);

    public async Routine Finish(ICommand command, BattleCharacter character, IBattleSkillResult result) =>
        await Wait.Seconds(Length(result) / 2);

    /// <summary>
    /// Takes the length of one special skill, however many infos there are.
    /// </summary>
    public async Routine Cross(SpecialSkillCommand command, SpecialSkillInfo[] infos) => await Wait.Seconds(Special);

    float Length(IBattleSkillResult result) =>
        result.SkillType switch
        {
            SkillType.CHAIN => Chain,
            SkillType.CHARGE => Charge,
            _ => Special,
        };

    public void CrossFailed() { }

    public Routine Done(ICommand command) => Routine.Done;

    public Routine Continue(BattleUser user, bool hasRisen) => Routine.Done;

    public bool IsSeenStanding(BattleCharacter character) => false;

    public void Auto(bool isAuto, bool isForced) { }

    public async Routine<bool> AskContinue()
    {
        Questions++;
        await Wait.Seconds(1);
        // The question is counted before it is compared. With Continues at 1 the first gives 1 <=
        // 1, yes, and the second 2 <= 1, no; with the default of 0 the first is already declined.
        return Questions <= Continues;
    }

    public void StopAsking() { }

    public Routine Won(BattleResult? result, bool isDirectResult)
    {
        (Result, IsWon, IsOver) = (result, true, true);
        return Routine.Done;
    }

    public Routine Retired()
    {
        // IsWon and Refusal stay as they are, so a battle that is over with neither of them set
        // was given up.
        IsOver = true;
        return Routine.Done;
    }
}
