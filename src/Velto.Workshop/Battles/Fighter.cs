using Velto.Server;

namespace Velto.Workshop;

/// <summary>A player who lets the game play for him, in battles that nobody watches.</summary>
sealed class Fighter(GameServer server, string? folder = null) : UnseenGame(server, folder)
{
    const float Endless = 15 * 60;

    // Frames between two strokes of his hand.
    const int Hand = 30;
    SceneObject? _place;
    string? _failure;
    bool _isAlone,
        _isChoosing;

    public BaseBattleWork Work { get; private set; } = null!;
    public BattleFlow Flow { get; private set; } = null!;
    public BattleWithoutPicture Show { get; private set; } = new();

    /// <summary>How often he pays for going on in a battle.</summary>
    public int Continues { get; set; }

    /// <summary>Frames since the battle began.</summary>
    public int Frames { get; private set; }
    public bool IsOver => Show.IsOver && !_isChoosing || _failure != null || Frames > Endless * Clock.Rate;
    public bool IsWon => Show.IsWon;

    public string Outcome =>
        _failure
        ?? (
            Show.Refusal is { } refusal ? $"refused: {refusal.ResponseType} {refusal.BattleStatus}"
            : IsWon ? "won"
            : IsOver
                ? Frames > Endless * Clock.Rate ? "endless"
                    : "lost"
            : "fighting"
        );

    /// <param name="battleId">Somebody else's, to help him.</param>
    /// <param name="lesson">A step of the tutorial: the game doesn't play for him then, so he hits the button himself.</param>
    public void Begin(QuestRow quest, bool alone, string? battleId = null, TutorialProgress lesson = TutorialProgress.NONE)
    {
        (Show, _failure, Frames, _isAlone) = (new() { Continues = Continues }, null, 0, alone);
        _place?.Destroy();
        Engine.Turn();
        _place = new("Battle");
        _place.Add<BattleDateTime>();
        _place.Add<BattleLocalCommandManager>();
        Work = quest.battle_type switch
        {
            "hunt" => With<BattleHuntAi, BattleHuntWork>(),
            "labyrinth" => With<BattleLabyrinthAi, BattleLabyrinthWork>(),
            _ => With<BattleAi, BattleWork>(),
        };
        if (Work is not BattleLabyrinthWork)
            _place.Add<BattlePalloCommandManager>();
        Work.TimeOutErrorHandler += (_, _) => _failure ??= "timed out";
        Work.CriticalErrorHandler += (_, e) => _failure ??= "failed: " + e.ErrorData?.ErrorResponse?.code;
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.BATTTLE_AUTO, (lesson == TutorialProgress.NONE).ToString());
        Flow = _place.Add<BattleFlow>().Init(Work, Show);
        Flow.Lesson = lesson;
        Flow.Run(
            Flow.Startup(
                quest.quest_id,
                "deck_0",
                alone ? AutoMatchingType.SOLO : AutoMatchingType.OPEN,
                null,
                BattleJoinType.NORMAL,
                battleId,
                null
            )
        );

        BaseBattleWork With<TAi, TWork>()
            where TAi : Component, new()
            where TWork : BaseBattleWork, new()
        {
            _place.Add<TAi>();
            return _place.Add<TWork>();
        }
    }

    public void Turn()
    {
        if (Flow is { Lesson: not TutorialProgress.NONE } && Work.BattleProgressState == BattleProgressState.BATTLE && Frames % Hand == 0)
        {
            Flow.ChargeSkill(0);
            Flow.ChainSkill(isQuick: false);
        }
        var wasOver = Show.IsOver;
        Engine.Turn();
        // Until he has chosen between an old idea and a new one, he can begin no other battle.
        if (!wasOver && Show.Result is { IsOverwriteSkillFlash: true, SkillFlashWeapon: { } weapon, FlashSkill: { } skill })
        {
            _isChoosing = true;
            Work.OverwriteSkillFlash(weapon.UserWeaponId, skill.SkillId, false, _ => _isChoosing = false);
        }
        // The others are as far away as ever, however fast the frames go by.
        if (_isAlone)
            Engine.WaitForTasks(1000);
        else
            Thread.Sleep(1);
        Frames++;
    }

    /// <summary>Health left of the whole party, from 0 to 1.</summary>
    public float Health => Work.BattleData?.GetTotalCurrentHp() is { TotalMaxHp: > 0 } hp ? hp.TotalCurrentHp / (float)hp.TotalMaxHp : 0;
}
