namespace Velto;

/// <summary>A character's experience bar, which runs full once for each level gained.</summary>
public class ResultExpGauge : Component
{
    const float START_DELAY = 0.5f,
        TOTAL_DURATION = 1.5f;

    [Scene]
    Image _gaugeMain;

    [Scene]
    Label _currentRestExpText;

    [Scene]
    Sprite _lvMaxGaugeMainTex;
    float _maxGaugeWidth,
        _resultGaugeWidth;
    int _restExp;
    BattleResultCharacter _resultCharaData = new();
    ResultDeckCharacterCell? _parentCell;

    IUserCharacterData Before => _resultCharaData.BeforeCharacter!;
    int LevelAfter => _resultCharaData.LevelAfterBattle;
    float Width
    {
        get => _gaugeMain.Object.Size.X;
        set => _gaugeMain.Object.SetWidth(value);
    }

    public void SetCurrentStatus(BattleResultCharacter resultCharaData, ResultDeckCharacterCell parentCell)
    {
        _resultCharaData = resultCharaData;
        _parentCell = parentCell;
        _maxGaugeWidth = Object.Size.X;
        if (Before.Level >= Before.MaxLevel)
        {
            ShowMaxLevel();
            return;
        }
        if (ExpSpan.Of(resultCharaData.CharacterExpTable, Before.Level) is not { } before)
            return;
        Width = _maxGaugeWidth * before.ShareAt(Before.TotalExp);
        _restExp = before.Next - Before.TotalExp;
        _currentRestExpText.Text = I18nHelper.Get("BATTLE_RESULT_MORE_EXP", _restExp);
        if (ExpSpan.Of(resultCharaData.CharacterExpTable, LevelAfter) is { } after)
            _resultGaugeWidth =
                _maxGaugeWidth * (LevelAfter == Before.MaxLevel ? 1 : after.ShareAt(Before.TotalExp + resultCharaData.EarnedExp));
    }

    public float CalcTweenDuration(int lvDiff) => TOTAL_DURATION / Math.Max(lvDiff, 1);

    public void UpdateRestExp(int currentLv, float gaugePercentage)
    {
        _restExp = ExpSpan.Of(_resultCharaData.CharacterExpTable, currentLv)?.RestAt(gaugePercentage) ?? 0;
        _currentRestExpText.Text = I18nHelper.Get("BATTLE_RESULT_MORE_EXP", _restExp);
    }

    public async Routine StartGaugeTweenRoutine()
    {
        await Wait.Seconds(START_DELAY);
        if (Before.Level >= Before.MaxLevel)
            return;
        var duration = CalcTweenDuration(LevelAfter - Before.Level);
        for (var level = Before.Level; _resultCharaData.IsLevelUp && level < LevelAfter; level++)
        {
            await Fill(level, _maxGaugeWidth, duration * (1 - Width / _maxGaugeWidth));
            _parentCell?.LvUpEffect(level + 1);
            if (level + 1 == Before.MaxLevel)
            {
                ShowMaxLevel();
                return;
            }
            Width = 0;
        }
        await Fill(LevelAfter, _resultGaugeWidth, duration * _resultGaugeWidth / _maxGaugeWidth);
        if (_restExp >= 1)
            return;
        _parentCell?.LvUpEffect(LevelAfter);
        ShowAfterBattle(0);
    }

    public void SkipGaugeEffect()
    {
        Tween.Stop(_gaugeMain.Object);
        if (Before.Level < LevelAfter)
            _parentCell?.LvUpEffect(LevelAfter);
        if (Math.Max(Before.Level, LevelAfter) >= Before.MaxLevel)
        {
            ShowMaxLevel();
            return;
        }
        ShowAfterBattle(_resultGaugeWidth);
        if (_restExp < 1)
            ShowAfterBattle(0);
    }

    Tween Fill(int level, float width, float seconds) =>
        _gaugeMain
            .Object.SizeTo(_gaugeMain.Object.Size with { X = width }, seconds)
            .OnStep(() => UpdateRestExp(level, Width / _maxGaugeWidth));

    void ShowAfterBattle(float width)
    {
        Width = width;
        UpdateRestExp(LevelAfter, width / _maxGaugeWidth);
    }

    void ShowMaxLevel()
    {
        _currentRestExpText.Text = I18nHelper.Get("MAX_LEVEL");
        _currentRestExpText.Color = Color.Named("max");
        _gaugeMain.Sprite = _lvMaxGaugeMainTex;
        Width = _maxGaugeWidth;
    }
}
