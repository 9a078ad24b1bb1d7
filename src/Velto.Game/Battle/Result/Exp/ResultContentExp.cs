namespace Velto;

/// <summary>The first page of the result: the characters' experience, and then what they have learnt.</summary>
public class ResultContentExp : ResultContentBase
{
    const float CELL_INTERVAL = 0.1f;

    [Scene(4)]
    ResultDeckCharacterCell[] _characters;
    ExpContentState state;
    Routine? _resultRoutine;
    BattleResultData _resultData = new();

    public bool ScreenTapped { get; private set; }
    public bool IsRebootResult => _resultData.IsReboot;
    IEnumerable<ResultDeckCharacterCell> UsedCells => _characters.Where(static cell => cell.Object.Active);
    IEnumerable<BattleResultCharacter> Results => _resultData.data?.CharacterResultInfo.Values.AsEnumerable() ?? [];

    public override void SetUp(BattleResultData resultData)
    {
        IsSkip = resultData.ingameType == InGameType.HUNT ? !HasNews(resultData) : HasNobodyLearnt(resultData);
        if (IsSkip)
            return;
        ScreenTapped = false;
        _resultData = resultData;
        var results = Results.Where(static result => result.BeforeCharacter is not null).OrderBy(static result => result.Order).ToList();
        for (var i = 0; i < _characters.Length; i++)
        {
            _characters[i].Object.Active = i < results.Count;
            if (i >= results.Count)
                continue;
            var id = results[i].CharacterId;
            _characters[i].SetUp(results[i], id, isSkillFlash: resultData.data?.SkillFlashCharacter?.CharacterId == id);
        }
    }

    // A hunt is about its score. But what a level has brought wants to be told, and an idea to be decided on before the next battle.
    static bool HasNews(BattleResultData resultData) =>
        resultData.HasSkillFlash() || resultData.data?.CharacterResultInfo.Values.Any(static character => character.IsLevelUp) == true;

    // Fighters who were only lent learn nothing.
    static bool HasNobodyLearnt(BattleResultData resultData) =>
        resultData is { IsReboot: false, data: { CharacterExp: 0 } result }
        && result.CharacterResultInfo.Values.All(static character => character.EarnedExp == 0)
        && !resultData.HasSkillFlash();

    public override async Routine StartResult()
    {
        _resultRoutine = Run(IsRebootResult ? StartOnRebootResult() : StartNormalResult());
        await Wait.Until(() => ScreenTapped);
    }

    async Routine StartNormalResult()
    {
        state = ExpContentState.SHOW;
        if (_resultData.data is { } result)
            _parent.UpdateLabel(I18nHelper.Get("BATTLE_RESULT_EARNED_EXP", result.CharacterExp));
        await OneAfterAnother(UsedCells, CELL_INTERVAL, static cell => cell.ShowRoutine());
        state = ExpContentState.LV_UP;
        await OneAfterAnother(UsedCells, CELL_INTERVAL, static cell => cell.ExpEffect());
        await ShowPopup();
    }

    // The page stays as it is: the decision in the popup ends such a result.
    async Routine StartOnRebootResult()
    {
        state = ExpContentState.POPUP;
        CheckSkillFlashPopup();
        await Wait.Until(() => _parent.IsShowingPopup);
    }

    async Routine ShowPopup()
    {
        state = ExpContentState.POPUP;
        CheckSkillFlashPopup();
        await PopupClosed();
        while (CheckFragmentsClear())
            await PopupClosed();
        while (CheckFragments())
            await PopupClosed();
        await Wait.Seconds(0.4f);
        state = ExpContentState.END;
    }

    async Routine PopupClosed()
    {
        await Wait.Frame;
        await Wait.Until(() => !_parent.IsShowingPopup);
    }

    void CheckSkillFlashPopup() => Ask(BattleResultPopupType.SKILL_FLASH, _resultData.HasSkillFlash());

    bool CheckFragmentsClear() =>
        Ask(
            BattleResultPopupType.FRAGMENTS_CLEAR,
            Results.Any(static chara => chara.IsReinForcedPassiveSkill || chara.IsReinForcedSpecialSkill)
        );

    bool CheckFragments() => Ask(BattleResultPopupType.FRAGMENTS_OPEN, Results.Any(static chara => chara.IsOpendQuest));

    bool Ask(BattleResultPopupType popup, bool isDue)
    {
        if (isDue)
            _parent.ShowPopup(popup);
        return isDue;
    }

    public override void OnTapScreen()
    {
        if (state == ExpContentState.END)
            ScreenTapped = true;
        else
            Run(SkipEffect());
    }

    public override async Routine SkipEffect()
    {
        if (state is not (ExpContentState.SHOW or ExpContentState.LV_UP))
            return;
        _resultRoutine?.Stop();
        foreach (var cell in UsedCells)
        {
            cell.SkipShowEffect();
            cell.SkipGaugeEffect();
        }
        await ShowPopup();
    }

    public override async Routine Hide()
    {
        if (IsRebootResult)
            return;
        foreach (var cell in UsedCells)
            Run(cell.HideRoutine());
        await Wait.Seconds(0.6f);
    }
}
