/*
 * Keeps the battle's log entries, oldest first, and writes the newest of their lines into one
 * label. BattleLogView reports entries added and removed; each is split into coloured lines once,
 * when it is added, and UpdateMessages later only picks from these. While the panel is pushed out
 * the label isn't touched, so Show has to catch up. _isVisible says whether the panel is pulled
 * in, _isEnabled whether it may be used at all, and nothing here sets the latter back to true once
 * Disable has run.
 */
namespace Velto;

/// <summary>The last lines of what has happened, in a panel that the player pulls in from the right edge.</summary>
public class InGameBattleLog : Component
{
    public record DisplayBattleLogData(BattleLogData logData, LineIndexedString[] displayMessages);

    /// <summary>
    /// An index of 0 marks the first line of an entry, by which UpdateMessages finds where one
    /// begins.
    /// </summary>
    public record LineIndexedString(string Value, int LineIndex);

    const float HIDE_POS_X = 642,
        BOSS_PANEL_HEIGHT = 196,
        SLIDE_DURATION = 0.2f,
        TURN_DURATION = 0.3f,
        FADE_DURATION = 0.3f;
    /// <summary>
    /// Lines of others are indented by two blanks, so 20 letters and the indent come to the same 22
    /// as the player's own.
    /// </summary>
    const int MY_LINE_LENGTH = 22,
        OTHER_LINE_LENGTH = 20;

    [Scene]
    Label _messageText;

    [Scene]
    SceneObject _rootRectTr,
        _rootCanvasGroup;

    [Scene]
    Image _toggleArrow;

    readonly List<DisplayBattleLogData> _logList = [];
    bool _isVisible;
    bool _isEnabled = true;

    public void BattleLogListOnAdd(BattleLogData data, Action<BattleLogData>? onComplete)
    {
        _logList.Add(new(data, CreateLines(data)));
        UpdateMessages();
        onComplete?.Invoke(data);
    }

    public void BattleLogListOnRemove(BattleLogData data, Action<BattleLogData>? onComplete)
    {
        // Compared by reference, so that only this very entry goes and another with the same
        // content stays. The label isn't rewritten here; it follows with the next UpdateMessages.
        _logList.RemoveAll(entry => ReferenceEquals(entry.logData, data));
        onComplete?.Invoke(data);
    }

    public void OnToggleClicked()
    {
        if (_isVisible)
            Hide(false);
        else
            Show();
    }

    public void Show()
    {
        if (_isVisible || !_isEnabled)
            return;
        // Must come before UpdateMessages, which does nothing until Slide has set _isVisible.
        Slide(isVisible: true);
        UpdateMessages();
    }

    public void Hide(bool disable)
    {
        // Disabling waits for the end of the fade. Until then _isEnabled is still true, so the
        // slide below also starts, and with 0.2 seconds it is over before the fade of 0.3.
        if (disable)
            _rootCanvasGroup.FadeTo(0, FADE_DURATION).OnDone(Disable);
        if (_isVisible && _isEnabled)
            Slide(isVisible: false);
    }

    /// <summary>A special skill has the screen to itself.</summary>
    public void SetCovered(bool isCovered) => Object.Active = _isEnabled && !isCovered;

    /// <summary>Where there is no boss it takes his panel's place, and so leaves the enemies' heads free.</summary>
    public void MakeRoomForBoss(bool isBossWave) => _rootCanvasGroup.MoveYTo(isBossWave ? 0 : BOSS_PANEL_HEIGHT, SLIDE_DURATION);

    public void Disable()
    {
        _isEnabled = false;
        Object.Active = false;
    }

    /// <summary>The panel never begins in the middle of an entry.</summary>
    public void UpdateMessages()
    {
        if (!_isVisible)
            return;
        // Our own TakeLast would go through the whole log for each line.
        var lines = Enumerable
            .TakeLast(_logList.SelectMany(static entry => entry.displayMessages), InGameDefine.BATTLE_LOG_DISPLAY_MAX)
            .SkipWhile(static line => line.LineIndex > 0);
        // If the limit were 4 and the lines had the indices 0, 1, 0, 1, 2, the last four would be
        // 1, 0, 1, 2; the leading 1 is dropped and one whole entry remains. An entry longer than
        // the limit leaves nothing to show.
        _messageText.Text = string.Join('\n', lines.Select(static line => line.Value));
    }

    /// <summary>
    /// Losses are stored as negative HP and turned round for the text, so -150 reads as 150. Types
    /// without an arm give an empty message.
    /// </summary>
    public virtual string CreateBattleLogMessage(BattleLogData data) =>
        data.type switch
        {
            BattleLogType.CHAIN or BattleLogType.CHARGE_DAMAGE or BattleLogType.SPECIAL_DAMAGE or BattleLogType.BURN_DAMAGE =>
                string.Format(data.message, data.battleUserName, -data.conversionHp),
            BattleLogType.SPECIAL_RECOVER or BattleLogType.RECOVER => string.Format(data.message, data.battleUserName, data.conversionHp),
            BattleLogType.CHAIN_SKILL
            or BattleLogType.CHARGE_SKILL
            or BattleLogType.SPECIAL_SKILL
            or (>= BattleLogType.DEBUFF and <= BattleLogType.SKILL_FLASH) => string.Format(data.message, data.battleUserName),
            BattleLogType.BREAK_ENEMY or BattleLogType.QUEST_START or BattleLogType.KILL_ENEMY => data.message,
            _ => "",
        };

    public virtual string ResolveDisplayColorCode(BattleLogData data) =>
        data.type switch
        {
            BattleLogType.CHAIN => "#E5E5E5FF",
            BattleLogType.CHAIN_SKILL or BattleLogType.CHARGE_SKILL => "#FCFF00FF",
            BattleLogType.SPECIAL_SKILL or BattleLogType.SPECIAL_DAMAGE or BattleLogType.SPECIAL_RECOVER => "#FF00CCFF",
            BattleLogType.CHARGE_DAMAGE => "#FFAA84FF",
            BattleLogType.RECOVER or BattleLogType.CHARA_REVIVE or BattleLogType.USER_REVIVE => "#48FFA7FF",
            BattleLogType.DEBUFF or BattleLogType.BURN_DAMAGE => "#E22B2BFF",
            BattleLogType.CHARA_DEAD or BattleLogType.USER_DEAD => "#80ABB2FF",
            BattleLogType.SKILL_FLASH => "#FEAFFFFF",
            BattleLogType.BREAK_ENEMY or BattleLogType.KILL_ENEMY => "#4BDFFFFF",
            BattleLogType.QUEST_START => "#E1D47EFF",
            _ => "#FFFFFFFF",
        };

    LineIndexedString[] CreateLines(BattleLogData data)
    {
        // Split before escaping and colouring, so that the length counts only what is read. Each
        // line then gets its own colour tag, as UpdateMessages may show a later line without the
        // one before it.
        var lines = StringUtils.SplitAtBlanks(CreateBattleLogMessage(data), data.isMyUser ? MY_LINE_LENGTH : OTHER_LINE_LENGTH);
        var indent = data.isMyUser ? "" : "  ";
        var color = ResolveDisplayColorCode(data);
        return [.. lines.Select((line, index) => new LineIndexedString($"{indent}<color={color}>{Label.Escape(line)}</color>", index))];
    }

    void Slide(bool isVisible)
    {
        _isVisible = isVisible;
        // Stops a slide or turn still under way, so that quick clicks don't leave two tweens
        // pulling in opposite directions. The fade and the move for the boss run on
        // _rootCanvasGroup instead.
        Tween.Stop(_rootRectTr);
        Tween.Stop(_toggleArrow.Object);
        _rootRectTr.MoveXTo(isVisible ? 0 : HIDE_POS_X, SLIDE_DURATION);
        _toggleArrow.Object.ScaleTo(new Vector3(isVisible ? 1 : -1, 1, 1), TURN_DURATION);
    }
}
