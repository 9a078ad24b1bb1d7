namespace Velto;

/// <summary>A guide who is late: far away at first, she comes running at a tap and falls over. Another tap spares her the way.</summary>
public class LogincampaignCharacterIrvantheTardy : LogincampaignCharacterBase
{
    bool _isLying;

    protected override CommonAnimType[] LoadMotions => [CommonAnimType.RUN_LOOP, CommonAnimType.IDLE2_LOOP, CommonAnimType.FALLDOWN_READY];
    protected override LogincampaignCharacterVoiceType[] LoadVoices => Enum.GetValues<LogincampaignCharacterVoiceType>();
    protected override float SecondsToFinalReward => 0;

    protected override LogincampaignCharacterInfo[] CreateLines(string first, string second) =>
        [new() { message = first }, new() { message = second }];

    // From the ground she waves at nobody, and only the first line is hers.
    protected override void Gesture(LogincampaignCharacterInfo line)
    {
        if (!_isLying)
            MoveLips();
        _isLying = true;
    }

    public override async Routine Show() => await Wait.Frame;

    public override async Routine ShowMessage()
    {
        if (_character.Character is null)
            return;
        var way = new LogincampaignCharacterIrvantheTardyCharacter(_character);
        way.Appear();
        _character.CreateAppearEffect();
        await WaitForTap();

        PlayVoice(LogincampaignCharacterVoiceType.FIND);
        await Answer.To(way.Jump);

        var isRunning = true;
        DelayedCall.Execute(1.1f, () => PlayVoice(LogincampaignCharacterVoiceType.HELLO), this);
        way.Run(() => PlayVoice(LogincampaignCharacterVoiceType.FALLDOWN_BEFORE), () => isRunning = false);
        if (await WaitForTap(() => !isRunning))
        {
            PlayVoice(LogincampaignCharacterVoiceType.FALLDOWN_BEFORE);
            way.RunSkip();
        }
        await SayLines(LogincampaignCharacterVoiceType.FALLDOWN_AFTER);
    }
}
