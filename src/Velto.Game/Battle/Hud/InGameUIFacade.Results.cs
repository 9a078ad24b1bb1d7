/*
 * Turns the outcome of a skill into numbers, titles and buff texts over the fighters, drawn mostly
 * by _uiField. ShowSkillResultEffect handles a whole result at once; a special skill is split into
 * ShowSpecialSkillEffect for a single hit and ShowSpecialSkillResult for the sum, and of these two
 * only the latter passes the HP change to the status panels. The three look up target and
 * executor, and NumberOver decides whether and where a number can stand. Delayed buff texts wait
 * in _buffTextsToCome, so that EndBuffTexts can cancel them.
 */
namespace Velto;

// Which numbers, titles and buff texts the results of a skill put over the characters.
public partial class InGameUIFacade
{
    /// <summary>
    /// Taken from the text itself, whose climb is worked out from the same interval; a value of its
    /// own here would let successive words run into each other.
    /// </summary>
    protected const float BuffTextInterval = InGameBuffDebuffEffectText.INTERVAL;
    static readonly Vector2 AboveStatus = new(0, 20);
    /// <summary>
    /// Holds the delayed calls made by ShowBuffText. Those that have already run stay in it until
    /// EndBuffTexts empties it.
    /// </summary>
    readonly List<int> _buffTextsToCome = [];

    protected SceneObject Container => _uiField.Object;

    public void ShowSkillResultEffect(SkillResultData data)
    {
        if (data.results.IsNullOrEmpty())
            return;
        // The gear belongs to the player's own active character, so a chain skill executed by
        // anybody else leaves it as it is.
        if (data.chainSkillGear > 0 && InGameView.World.GetMyActiveCharacter().Live?.BattleCharaId == data.executeBattleCharaId)
            UpdateChainSkillGear(data.chainSkillGear);
        // Gathered over the whole loop and shown by one call at the end, since the turns are
        // counted anew in each call: shown result by result, the texts of one user would all start
        // at delay 0.
        var buffs = new List<SkillEffectBuffDebufData>();
        foreach (var result in data.results.Where(IsAboutCharacter))
        {
            // Comes before the check below, because the status panels must follow the HP even when
            // the field shows nothing of this pair.
            ShowChangeHp(result.TargetId, result.ConversionHp);
            if (FindConcerned(data, result.TargetId) is not var (target, executor))
                continue;
            var number = NumberOver(target, executor, SkillResultUtility.ResolveDamageState(result));
            if (number is not null)
                ShowFieldEffectText(number, result.ConversionHp, result.SkillType, executor.IsPlayerCharacter);
            ShowTitles(data, result, target, executor);
            // && binds before ||: ordinary buffs need a target over whom a number can be shown,
            // while a revival is told without one.
            if (number is not null && HasBuffsToTell(target, result) || IsRevival(result))
                buffs.Add(new(target, result));
        }
        ShowBuffDebuffEffectTexts(buffs);
    }

    /// <summary>One of the many hits of a special skill.</summary>
    public void ShowSpecialSkillEffect(SkillResultData data, ISkillResult result)
    {
        if (Find(data, result.TargetId) is not var (target, executor))
            return;
        // A hit whose number can't be shown has its buffs left out too, but its titles are still
        // tried below, as they have a check of their own.
        if (NumberOver(target, executor, SkillResultUtility.ResolveDamageState(result)) is { } number)
        {
            _uiField.ShowFieldEffectText(number, result.ConversionHp);
            if (HasBuffsToTell(target, result))
                ShowBuffDebuffEffectTexts([new(target, result)]);
        }
        ShowTitles(data, result, target, executor);
    }

    /// <summary>The sum of those hits, for each target.</summary>
    public void ShowSpecialSkillResult(SkillResultData data)
    {
        if (data.results.IsNullOrEmpty())
            return;
        var buffs = new List<SkillEffectBuffDebufData>();
        foreach (var hits in data.results.Where(IsAboutCharacter).GroupBy(static result => result.TargetId))
        {
            // Only real losses are added up. Hits of -120, -80 and +50 give -200; a target that
            // was only healed or only hit by absorption gets 0, and then neither the panels nor
            // the field show a number.
            var hp = hits.Where(static hit => !hit.IsAbsorption && hit.ConversionHp < 0).Sum(static hit => hit.ConversionHp);
            ShowChangeHp(hits.Key, hp);
            if (FindConcerned(data, hits.Key) is not var (target, executor))
                continue;
            // The sum is shown as normal damage, since the hits behind it may each have had a
            // different state.
            var number = NumberOver(target, executor, DamageState.NORMAL_DAMAGE);
            // Who was missed each time has no sum.
            if (number is not null && hp < 0)
                ShowFieldEffectText(number, hp, SkillType.SPECIAL, executor.IsPlayerCharacter);
            // Titles and buffs still go hit by hit, as a sum can't tell which of the hits missed
            // or was critical.
            foreach (var hit in hits)
            {
                ShowTitles(data, hit, target, executor);
                if (number is not null && HasBuffsToTell(target, hit) || IsRevival(hit))
                    buffs.Add(new(target, hit));
            }
        }
        ShowBuffDebuffEffectTexts(buffs);
    }

    /// <summary>One after the other over each user; revivals come last.</summary>
    public virtual void ShowBuffDebuffEffectTexts(IList<SkillEffectBuffDebufData>? dataList)
    {
        if (dataList.IsNullOrEmpty())
            return;
        // Grouped by user and not by character, so that the words for several characters of one
        // user queue up in a single place.
        foreach (var entries in dataList.GroupBy(static entry => entry.BelongUserId))
        {
            var user = InGameView.World.GetUser(entries.Key);
            // If the text can't stand at the user's own place, it goes 20 above his status panel
            // instead.
            if (!SkillResultUtility.IsBuffDebuffEffectTextShowable(user, RootRectTr, out var at))
                at = _fieldUserStatusController.GetUserStatusPosition(entries.Key) + AboveStatus;
            var effects = EffectsToTell(entries);
            // The delay comes from the index in the list, so a null still uses up its turn: with
            // three effects of which the second is null, the words come at 0 and 1.0 seconds.
            for (var turn = 0; turn < effects.Count; turn++)
                if (effects[turn] is { } effect)
                    ShowBuffText(at, effect, user.Live is { IsMyUser: true }, turn * BuffTextInterval);
        }
    }

    public void ShowSkillResultEffectTitle(
        Vector2 screenPos,
        ISkillResult result,
        SkillResultData data,
        bool isExecuteTarget,
        InGameCharacter targetChara,
        InGameCharacter executeChara
    )
    {
        // Called once for each side by ShowTitles. Quick and confusion belong to the whole skill
        // and go over the executor; miss and critical belong to the single result and go over the
        // target.
        if (isExecuteTarget)
        {
            if (data.isQuick && executeChara.BelongUser.IsMyUser)
                _fieldMyUserStatus.SuccessQuick(executeChara.BattleCharaId);
            if (data.isConfusion)
                _uiField.ShowSkillResultEffect(screenPos, SkillResultEffectType.CONFUSION);
        }
        // A friend who keeps the stronger buff that he has was not missed.
        else if (result.IsMiss && BattleUtility.GetSkillEffectCategory(result.SkillEffectType) != SkillEffectCategory.BUFF)
        {
            // Only the sound depends on this check; the title appears either way.
            if (InGameCharaUtil.IsPlayableSE(targetChara, isNoLot: false))
                HudSounds.Play(SEAudioDefine.INGAME_MISS_00);
            _uiField.ShowSkillResultEffect(screenPos, SkillResultEffectType.MISS);
        }
        else if (result.IsCritical)
            _uiField.ShowSkillResultEffect(screenPos, SkillResultEffectType.CRITICAL);
    }

    public void ShowFieldEffectText(SkillEffectTargetData data, int conversionHp, SkillType skillType, bool isPlayerSkill)
    {
        // The special style is kept for damage done by a player's special skill. Healing by the
        // same skill, or an enemy's special, gets the ordinary number.
        if (conversionHp < 0 && skillType == SkillType.SPECIAL && isPlayerSkill)
            _uiField.ShowFieldEffectTextSpecial(data, conversionHp);
        else
            _uiField.ShowFieldEffectText(data, conversionHp);
    }

    /// <summary>
    /// NumberOver asks this for every number, so an override also decides whether ordinary buffs
    /// are told, as they depend on that number.
    /// </summary>
    public virtual bool IsFieldSkillResultNumberShowable(InGameCharacter targetChara, SceneObject container, out Vector2 screenPos) =>
        SkillResultUtility.IsFieldSkillResultNumberShowable(targetChara, container, out screenPos);

    public void Dead(InGameCharacter? targetChara) => ShowTitle(targetChara, SkillResultEffectType.DEAD);

    public void ShowQuick(InGameCharacter? targetChara) => ShowTitle(targetChara, SkillResultEffectType.QUICK);

    public void ShowReward(Vector3 worldPos)
    {
        if (SkillResultUtility.CheckDisplayable(worldPos, Container, out var at))
            _uiField.DropReward(at);
        // Outside the if, so the footer hears of the reward even when the place where it drops
        // isn't on the screen.
        _footer.OnGetReward();
    }

    protected void ShowBuffText(Vector2 at, SkillEffectType effect, bool isMine, float delay) =>
        _buffTextsToCome.Add(DelayedCall.Execute(delay, () => _uiField.ShowBuffDebuffEffectText(at, effect, isMine), this));

    /// <summary>The camera leaves those of whom they speak, and they would hang in the air.</summary>
    void EndBuffTexts()
    {
        // Those still waiting are cancelled before the visible ones are ended; otherwise a waiting
        // one would still come up afterwards.
        _buffTextsToCome.ForEach(DelayedCall.Cancel);
        _buffTextsToCome.Clear();
        _uiField.EndBuffTexts();
    }

    /// <returns>In order. In place of a null nothing is told.</returns>
    protected static List<SkillEffectType?> EffectsToTell(IEnumerable<SkillEffectBuffDebufData> entries)
    {
        // Buffs of all entries go first and revivals after them, hence the two loops. A revival
        // with [SPEED_UP, null] and another entry with [CRITICAL_UP] give SPEED_UP, null,
        // CRITICAL_UP, REVIVE, told at 0, 1.0 and 1.5 seconds.
        var effects = new List<SkillEffectType?>();
        foreach (var entry in entries)
        foreach (var buff in entry.AddBuffStatusList ?? [])
            effects.Add(buff?.Effect);
        foreach (var entry in entries)
            if (IsRevival(entry.SkillResult))
                effects.Add(SkillEffectType.REVIVE);
        return effects;
    }

    static bool IsAboutCharacter(ISkillResult result) => result.TargetType == BattleTargetType.BATTLE_CHARACTR;

    static bool IsRevival(ISkillResult result) => result.SkillEffectType == SkillEffectType.REVIVE;

    static bool HasBuffsToTell(InGameCharacter target, ISkillResult result) =>
        target.IsOnField && result.AddActiveSkillBuffStatus.IsNotNullOrEmpty();

    /// <summary>
    /// Gives null unless both fighters are live, so that callers can work with the pair without
    /// further checks.
    /// </summary>
    static (InGameCharacter Target, InGameCharacter Executor)? Find(SkillResultData data, string targetId) =>
        InGameView.World.GetInGameCharacter(targetId).Live is { } target
        && InGameView.World.GetInGameCharacter(data.executeBattleCharaId).Live is { } executor
            ? (target, executor)
            : null;

    /// <summary>None also for what others do to each other elsewhere on the field.</summary>
    static (InGameCharacter Target, InGameCharacter Executor)? FindConcerned(SkillResultData data, string targetId) =>
        Find(data, targetId) is { } pair && SkillResultUtility.IsFieldShowableWithUserType(pair.Executor, pair.Target) ? pair : null;

    /// <summary>
    /// Null means that no number can be shown over the target; otherwise the data already carries
    /// the screen position that the check has found.
    /// </summary>
    SkillEffectTargetData? NumberOver(InGameCharacter target, InGameCharacter executor, DamageState state) =>
        IsFieldSkillResultNumberShowable(target, Container, out var at) ? new(target, executor) { screenPos = at, state = state } : null;

    /// <summary>
    /// Both panels get the same id without a question of whose character it is, and both ignore a
    /// change of 0.
    /// </summary>
    void ShowChangeHp(string charaId, int hp)
    {
        ShowMyUserStatusChangeHp(charaId, hp);
        ShowSideUserStatusChangeHp(charaId, hp);
    }

    void ShowTitles(SkillResultData data, ISkillResult result, InGameCharacter target, InGameCharacter executor)
    {
        if (SkillResultUtility.IsSkillResultTitleShowable(target, Container, out var at))
            ShowSkillResultEffectTitle(at, result, data, isExecuteTarget: false, target, executor);
        // The executor is checked for himself, with a new position, so his title can appear while
        // the target's can't, and the other way round.
        if (SkillResultUtility.IsSkillResultTitleShowable(executor, Container, out at))
            ShowSkillResultEffectTitle(at, result, data, isExecuteTarget: true, target, executor);
    }

    void ShowTitle(InGameCharacter? chara, SkillResultEffectType type)
    {
        if (SkillResultUtility.IsSkillResultTitleShowable(chara, Container, out var at))
            _uiField.ShowSkillResultEffect(at, type);
    }
}
