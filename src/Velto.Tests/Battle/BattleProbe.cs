/*
 * Look runs once a frame and, while a wave is fought, walks through users, characters and panels
 * with the overloads of Compare. They hand pairs of values to Expect, which writes each mismatch
 * as a sentence into _now. That sentence is also the key in _lasting, where its time adds up for
 * as long as it returns in every frame. The first one to outlast Moment becomes Fault and stays
 * there, even when the fight pauses and the times are cleared. A sentence whose values change
 * counts as a new difference with a new time.
 */
using System.Diagnostics;

namespace Velto.Tests;

/// <summary>Compares in every frame what the fighters and panels of a battle show with what its rules say, and names what differs for longer than a moment.</summary>
sealed partial class BattleProbe(BaseBattleController battle)
{
    /// <summary>
    /// All in seconds: how long a difference may last, how long after the last touch a character
    /// may still be acting, and how long the view may run ahead of the rules before my user is
    /// compared regardless.
    /// </summary>
    const float Moment = 1,
        LongestAct = 8,
        LongestQuestion = 20;

    /// <summary>
    /// Seconds adds up the game's own time, Since is the stopwatch's stamp from the first sighting.
    /// Both are needed where the two clocks run at different speeds.
    /// </summary>
    readonly Dictionary<string, (float Seconds, long Since)> _lasting = [];
    /// <summary>
    /// The differences of the current frame; the same sentence noted twice counts once.
    /// </summary>
    readonly HashSet<string> _now = [];
    /// <summary>
    /// Seconds since a pointer last went down, and seconds for which the view has been ahead of the
    /// rules without a break.
    /// </summary>
    float _sinceTouch,
        _sinceAnswer;

    IBattleWork Rules => battle.BattleWork;
    BattleViewModelHelper Shown => battle.VMHelper;
    static InGameWorldFacade World => InGameView.World;

    /// <summary>What was wrong for too long; none so far.</summary>
    public string? Fault { get; private set; }

    /// <summary>While a wave is fought the picture follows the rules. A special skill holds both up.</summary>
    bool IsFighting =>
        InGameView.Data.BattleState == BattleState.WAVE_BATTLE
        && Rules.BattleProgressState == BattleProgressState.BATTLE
        && Shown.IsCurrentWaveShown
        && Shown.SkillResultVM.SpecialSkillInfos.Count == 0
        && !Rules.PlayerParty.IsSpecialSkillExecuting;

    /// <summary>
    /// Has to be called in each frame: it adds Clock.Delta to its times, and a skipped frame would
    /// go uncounted.
    /// </summary>
    public void Look()
    {
        if (!IsFighting)
        {
            // A difference from before the pause must not be added to one after it. The two
            // counters for touch and answer keep their values.
            _lasting.Clear();
            return;
        }
        _now.Clear();
        _sinceTouch = Pointer.Down.Count > 0 ? 0 : _sinceTouch + Clock.Delta;
        _sinceAnswer = Shown.MyBattleUserVM!.IsAheadOfRules ? _sinceAnswer + Clock.Delta : 0;
        foreach (var user in Rules.PlayerParty.BattleUsers.Concat(Rules.CurrentEnemyParty.BattleUsers).Where(static user => user.IsActive))
            Compare(user);
        if (Rules is BattleLabyrinthWork labyrinth)
            Compare(labyrinth);
        else
            ComparePanels();
        var me = Rules.MyBattleUser;
        Expect("He", "auto play", Shown.AutoVM.IsAuto, me.IsAuto);
        var party = Rules.PlayerParty;
        // Both lists are sorted, so it counts who waits in the cross and not at which place.
        var faces = Hud<CrossThumbnail>()
            .Where(static face => face.CharacterId is not null)
            .Select(static face => face.CharacterId)
            .Order();
        Expect(
            "The cross",
            "who waits",
            string.Join(' ', faces),
            string.Join(' ', party.CrossWaitCharacters.Select(static waiting => waiting.Id).Order())
        );
        // One frame without the difference is enough to forget its time. ToList ends the walk over
        // the keys before any is removed.
        foreach (var gone in _lasting.Keys.Except(_now).ToList())
            _lasting.Remove(gone);
        foreach (var difference in _now)
        {
            // The time read here doesn't include the present frame yet. With frames of 0.5 seconds
            // it reads 0, 0.5, 1 and 1.5, so a difference is named in the fourth frame.
            var (seconds, since) = _lasting.GetValueOrDefault(difference, (0, Stopwatch.GetTimestamp()));
            _lasting[difference] = (seconds + Clock.Delta, since);
            // A room answers by the clock on the wall, and time passes quickly here.
            if (seconds > Moment && (Rules.IsSoloMode || Stopwatch.GetElapsedTime(since).TotalSeconds > Moment))
                Fault ??= difference;
        }
    }

    /// <summary>
    /// My own user is left out while an answer is pending, but only for LongestQuestion: an answer
    /// that never comes shows up as a difference after all.
    /// </summary>
    void Compare(BattleUser user)
    {
        // What he has done last is shown, and the rules don't know it yet.
        if (user.IsMyUser && _sinceAnswer is > 0 and < LongestQuestion)
            return;
        // Without a figure there is nothing further to compare, so this one difference stands for
        // the rest.
        if (World.GetUser(user.Id) is not { } figure)
        {
            Differ(user.Name, "figure", "none", "fights");
            return;
        }
        var isLabyrinth = Rules is BattleLabyrinthWork;
        // A dead one stays in front until he has fallen.
        var isFalling = figure.ActiveCharacter is { IsDead: true, IsAtRest: false };
        if (!isLabyrinth && user.IsAlive && !isFalling)
        {
            Expect(user.Name, "in front", figure.ActiveCharacter?.BattleCharaId, user.ActiveBattleCharacter.Id);
            // If the rules know no target, the figure's own is put in as the expected value, and
            // the check passes whatever it shows.
            if (figure.ActiveCharacter is { IsAtRest: true })
                Expect(user.Name, "target", figure.TargetUserId, user.TargettingBattleUser?.Id ?? figure.TargetUserId);
        }
        // Fighters that aren't initialised yet, or have no view model, are left out. In the
        // labyrinth everyone counts as on the field, elsewhere only the one in front.
        foreach (var character in user.BattleCharacters)
            if (
                figure.GetCharacter(character.Id) is { IsCharacterInit: true } fighter
                && Shown.FindBattleCharaVM(character.Id) is { } shown
            )
                Compare(character, fighter, shown, isOnField: isLabyrinth || fighter == figure.ActiveCharacter);
    }

    /// <summary>The panels of the labyrinth: its row of charge skills, and taps that wait for their turn.</summary>
    void Compare(BattleLabyrinthWork rules)
    {
        var isStriking = rules.MyBattleUser.BattleCharacters.Any(static character =>
            character.ActionState == BattleActionState.CHARGE_SKILL
        );
        // The row is counted only when nobody strikes and no connection waits to be shown, since
        // the rules may already count a skill whose icon is still to come.
        if (!isStriking && ((BattleLabyrinthSkillResultViewModel)Shown.SkillResultVM).ChargeConnectInfos.Count == 0)
        {
            var icons = Hud<ChargeConnectExecutedSkillIcon>().Count(static icon => icon.IsSet);
            Expect("The row", "charge skills", icons, rules.ExecutedChargeSkills.Count);
        }
        // A tap may wait only while its owner is busy. For an owner at rest it is a difference by
        // itself, which Moment forgives if it is brief.
        foreach (var skill in Hud<InGameLabyrinthChargeSkill>())
            if (skill is { IsReserved: true, Chara: { IsAtRest: true } owner })
                Differ(owner.BattleCharaId, "charge skill", "waits", "nothing to wait for");
    }

    static IEnumerable<T> Hud<T>()
        where T : Component => Engine.Current.Root.AllBelow<T>();

    /// <summary>
    /// The checks narrow step by step: first what holds for everyone, then for the living, for
    /// those on the field, and last for players. A new check belongs behind the return that rules
    /// out the cases it doesn't fit.
    /// </summary>
    void Compare(BattleCharacter character, InGameCharacter fighter, BattleCharacterViewModel shown, bool isOnField)
    {
        var who = $"{character.BattleUser.Name}'s {character.Name} ({character.Id})";
        // Blows take effect when they begin and are seen when they land.
        if (IsBeingHit(character))
            return;
        Expect(who, "HP", shown.HP, character.Hp);
        Expect(who, "dead", fighter.IsDead, character.IsDead());
        CompareFigure(who, character, fighter, isOnField);
        foreach (var ailment in ShownAilment.All)
            Expect(who, $"{ailment.Effect}", ailment.Flag(shown).Value, ailment.Suffers(character));
        if (character.IsDead())
            return;
        Expect(who, "on the field", fighter.IsVisible(), isOnField);
        Expect(who, "buffs", Names(shown.BuffStatusArray), Names(character.Buff.GetShowBuffStatus()));
        if (!isOnField)
            return;
        // In the labyrinth each character has his own target, so it is compared here and not with
        // the user.
        if (fighter is InGameLabyrinthCharacter { IsAtRest: true } free)
        {
            Expect(who, "target", free.TargetingCharaId, character.TargettingBattleCharacter?.Id);
            Expect(who, "marked", free.IsTargetedEnemy, character.IsTargetedEnemy);
        }
        Expect(who, "announced skill", shown.ReserveEnemySkill is not null, character.ReserveEnemySkillInfo.IsReserved());
        if (!character.IsPlayer())
            return;
        Expect(who, "special skill ready", shown.IsExecutableSpAttack, character.CanExecuteSpecialSkill());
        var queue = fighter.Object.Get<InGameCharaActionController>()!;
        var state = character.ActionState;
        // A blow that is still being struck holds up the end of his pose.
        if (queue.CurrentSkill is null)
        {
            Expect(who, "guards", queue.IsDefenseState, state == BattleActionState.DEFENSE);
            Expect(who, "gathers SP", queue.IsSpRegeneState, state == BattleActionState.SP_REGENERATION);
            Expect(who, "waits for the others", queue.IsCrossWaitstate, Rules.PlayerParty.WaitsInCross(character));
        }
        // After LongestAct without a touch my character has to be idle, unless auto play acts for
        // him.
        if (character.BattleUser is { IsMyUser: true, IsAuto: false } && _sinceTouch > LongestAct && Rules is not BattleLabyrinthWork)
            Expect(who, "acts untouched", $"{state}", $"{BattleActionState.IDLE}");
    }

    /// <summary>The figure itself: what shines on it, whether it moves, its pose and where it stands.</summary>
    void CompareFigure(string who, BattleCharacter character, InGameCharacter fighter, bool isOnField)
    {
        // In the middle of a movement, lights and poses belong to the act and not to the state.
        if (!fighter.IsAtRest)
            return;
        var state = character.ActionState;
        var isUp = isOnField && character.IsAlive();
        // A working list: each light that is accounted for is taken out, and what remains at the
        // end shines without a reason. The check for leftovers therefore has to come after all the
        // others.
        var lights = fighter.Object.AllBelow<EffectBase>().Where(static light => light is { IsPlaying: true, IsStopped: false }).ToList();
        foreach (var ailment in ShownAilment.All)
            if (!CharaEffectUtil.TryGetStatusButAssetName(ailment.Effect, out var id))
                continue;
            else if (ailment.Effect == SkillEffectType.FAINT)
                lights.RemoveAll(light => light.Id == id); // its stars end by themselves
            else
                ExpectLight(id, isUp && ailment.Suffers(character));
        ExpectLight(EffectDefine.EF_GUARD_01, isUp && state == BattleActionState.DEFENSE);
        ExpectLight(EffectDefine.EF_SKILLMOVE_02, isUp && state == BattleActionState.SP_REGENERATION);
        // Lights without a loop end by themselves. A boss keeps his aura only while he is up.
        lights.RemoveAll(light => !light.HasLoop || isUp && IsOfBoss(light.Id));
        Expect(who, "lights of a skill that is over", string.Join(' ', lights.Select(static light => light.Id)), "");
        if (!isUp)
            return;
        var model = fighter.Content!;
        var animator = model.CharaAnim.GetAnimator();
        // Works both ways: a stiff character needs an animator at speed 0, and any other must not
        // have one.
        var isStiff = character.IsParalysis || character.IsFaint || character.IsFrozen;
        Expect(who, "stands still", animator.Speed == 0, isStiff);
        if (!isStiff)
        {
            // The first fitting arm wins, so a broken character is expected in the break pose even
            // if his state is DEFENSE.
            var pose = state switch
            {
                _ when character.IsBreak => "break",
                BattleActionState.DEFENSE => "guard",
                BattleActionState.CROSS_WAIT_CHILD => "lookup",
                _ => "idle",
            };
            // The last motion in the line is the one he ends up in. An empty line gives an empty
            // name, which fits no pose and is noted.
            var motion = animator.Line is [.., var last] ? last.Name : "";
            Expect(who, "pose", motion.Contains(pose) ? pose : motion, pose);
        }
        if (!character.IsPlayer())
            return;
        if (!character.IsBurn && state != BattleActionState.DEFENSE)
            Expect(who, "colour", model.ModelColor, Color.White);
        if (!character.IsFaint)
            Expect(who, "brightness", model.ModelBright, 0);
        if (Rules is not BattleLabyrinthWork && !isStiff)
            ComparePlace(who, fighter.BelongUser);

        // What no skill of this battle does has no effect here.
        void ExpectLight(string id, bool shines)
        {
            // RemoveAll returns how many it took out, so a light that shines twice differs just
            // like a missing one.
            if (EffectPoolManager.Instance.ExistEffectTemplateAsset(id))
                Expect(who, id, lights.RemoveAll(light => light.Id == id), shines ? 1 : 0);
        }
    }

    static bool IsOfBoss(string light) =>
        light.StartsWith("ef_un_", StringComparison.Ordinal) && light.Contains("aura", StringComparison.Ordinal);

    void ComparePlace(string who, InGameUser user)
    {
        // Without a living target there is no place and no direction to hold him to.
        if (user.TargetUser is not { IsAllCharacterDead: false } target)
            return;
        // Rounding allows up to half a metre: 0.4 becomes 0 and passes, 0.6 becomes 1 and is
        // noted. It also keeps the sentence the same while he shifts a little.
        Expect(who, "metres from his place", MathF.Round(Vector3.Distance(user.Position, user.ResolvePlayerPosition())), 0);
        var way = (target.GlobalPosition - user.GlobalPosition).Direction;
        // For directions of length 1 this allows him to be turned away by about 11 degrees.
        Expect(who, "faces his target", Vector3.Dot(way, user.Object.Forward) > 0.98f, true);
        if (user.IsMyUser)
            Expect(who, "hears steps", VeltoAudioManager.Instance.IsPlayingSE(SEAudioDefine.INGAME_RUN), false);
    }

    /// <summary>
    /// No array counts as no buffs. Sorting makes the order irrelevant, while doubles still count.
    /// </summary>
    static string Names(IBuffStatus[]? buffs) => string.Join(' ', (buffs ?? []).Select(static buff => buff.Effect).Order());

    /// <summary>
    /// One hit on him in any blow under way is enough to put off all his checks.
    /// </summary>
    bool IsBeingHit(BattleCharacter character) =>
        Shown.BlowsUnderWay.Exists(blow => Array.Exists(blow, result => result.TargetId == character.Id));

    void Expect<T>(string who, string what, T shows, T rules)
    {
        if (!EqualityComparer<T>.Default.Equals(shows, rules))
            Differ(who, what, shows, rules);
    }

    /// <summary>
    /// The sentence is the key by which the next frame finds the difference again, so only values
    /// that hold still belong in it.
    /// </summary>
    void Differ<T>(string who, string what, T shows, T rules) =>
        _now.Add($"{who}, {what}: the screen shows {shows}, the rules say {rules}");
}
