namespace Velto;

/// <summary>Darkens the screen over a fallen party, and ends a lost battle in black.</summary>
public class InGameGameOver : Component
{
    const float DIMMED = 0.3f,
        TEXT_DURATION = 3;

    [Scene]
    Image _txt,
        _blackCover;

    [Scene]
    VeltoButtonBase _displayButton;
    Tween? _gameOverSeq;

    static bool IsPartyDead => InGameView.World.GetMyUser()?.IsAllCharacterDead == true;

    protected override void OnWake()
    {
        Hide();
        _displayButton.OnClickHandler = OnClickDisplay;
    }

    public void Show(Action? onComplete)
    {
        InGameView.World.GetMyActiveCharacter()?.ExecuteRetire();
        _blackCover.Enabled = true;
        Cover(1, 2);
        _displayButton.Object.Active = true;
        _txt.Color = new(1, 1, 1, 0);
        _txt.Enabled = true;
        _gameOverSeq = new Sequence()
            .For(_txt)
            .At(0, _txt.Object.ScaleTo(1, TEXT_DURATION, Ease.OutSine))
            .At(0, _txt.FadeTo(DIMMED, TEXT_DURATION, Ease.OutSine))
            .OnDone(() => onComplete?.Invoke());
    }

    public void OnClickDisplay()
    {
        if (_gameOverSeq is null)
            return;
        _gameOverSeq.Finish();
        _displayButton.Object.Active = false;
    }

    public void Hide()
    {
        // Somebody else's continue must not take the end away from who has given up.
        if (_gameOverSeq is not null)
            return;
        Tween.Stop(_blackCover);
        _blackCover.Color = new(0, 0, 0, 0);
        _blackCover.Enabled = false;
        _txt.Enabled = false;
        _displayButton.Object.Active = false;
    }

    public async Routine OnChangeBattleState(BattleState state)
    {
        switch (state)
        {
            case BattleState.WAVE_START when IsPartyDead:
                Cover(1, 0.2f);
                await Wait.Seconds(0.4f);
                Cover(DIMMED, 0.4f);
                break;
            case BattleState.QUEST_CONTINUE_WAIT:
                _blackCover.Enabled = true;
                Cover(DIMMED, 0.2f, Ease.Linear);
                break;
            case BattleState.WAVE_BATTLE or BattleState.QUEST_RESULT when !IsPartyDead:
                Hide();
                break;
        }
    }

    void Cover(float alpha, float seconds, Ease ease = Ease.OutSine)
    {
        Tween.Stop(_blackCover);
        _blackCover.FadeTo(alpha, seconds, ease);
    }
}
