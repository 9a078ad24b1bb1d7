using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>Words that nobody speaks: in the balloon with switch 1, else as lines in the middle of the screen.</summary>
public class ADV3dNarrationCommand : ADV3dCommandBase, IADV3dShowAndAutoWaitCommand
{
    public bool IsShowComplete { get; private set; }
    public HideContentNeed HideContentNeed => HideContentNeed.NEED;
    public ShowContentType ShowContentType => ShowContentType.CAPTION;

    bool IsBalloonNarration => Data.flg1;

    protected override void _Execute()
    {
        IsPlayingCommand = true;
        IsShowComplete = false;
        if (IsBalloonNarration)
            Messages.ShowBalloonText(
                isChanged: false,
                OnShown,
                Data.talkText,
                ADV3dDefine.TextColor.NARRATION,
                TextAlign.LEFT,
                TextSize.NORMAL,
                BalloonType.NORMAL,
                isNoThumbNail: true,
                isInstant: false,
                "",
                ""
            );
        else
            UI.ShowNarration(Lines(), OnShown);
    }

    string[] Lines()
    {
        if (ADV3dUtil.UserNameTalkTextResolver(Data.talkText, Messages.UserName) is { Length: > 0 } text)
            return text.ReplaceLineEndings("\n").Split('\n');
        Log.Error("Error : ナレーションテキストが空です");
        return [];
    }

    void OnShown()
    {
        if (IsShowComplete)
            return;
        IsShowComplete = true;
        if (Commands.IsAutoMode)
            AfterAutoWait(AUTO_CAPTION_END_DELAY, CompleteOnAuto);
    }

    // Who has switched it off meanwhile wants to read on.
    void CompleteOnAuto()
    {
        if (Commands.IsAutoMode)
            Complete();
    }

    protected override void _Complete()
    {
        if (!IsShowComplete)
            ShowAtOnce();
        else if (IsBalloonNarration)
            EndPlaying();
        else
            UI.HideNarration(EndPlaying);
    }

    void ShowAtOnce()
    {
        if (IsBalloonNarration)
            Messages.ShowAllText();
        else
            UI.ShowAll();
        OnShown();
    }
}
