namespace Velto;

/// <summary>A guide who is there on time, waves and is glad.</summary>
public class LogincampaignCharacterNormal : LogincampaignCharacterBase
{
    protected override CommonAnimType[] LoadMotions => [CommonAnimType.IDLE2_LOOP, CommonAnimType.HEY, CommonAnimType.GLAD];
    protected override LogincampaignCharacterVoiceType[] LoadVoices =>
        [LogincampaignCharacterVoiceType.HELLO, LogincampaignCharacterVoiceType.THANKYOU];
    protected override float SecondsToFinalReward => 0.3f;

    protected override LogincampaignCharacterInfo[] CreateLines(string first, string second) =>
        [
            new()
            {
                motion = CommonAnimType.HEY,
                face = CharacterDefine.Face.SMILE,
                message = first,
            },
            new()
            {
                motion = CommonAnimType.GLAD,
                face = CharacterDefine.Face.SMILE,
                message = second,
            },
        ];

    protected override void Gesture(LogincampaignCharacterInfo line)
    {
        _character.Act(line.motion, line.face);
        MoveLips();
    }

    public override async Routine Show()
    {
        _character.Show();
        _character.Act(CommonAnimType.IDLE2_LOOP, CharacterDefine.Face.SMILE);
        _character.CreateAppearEffect();
        await Wait.Seconds(0.4f);
    }

    public override Routine ShowMessage()
    {
        PlayVoice(LogincampaignCharacterVoiceType.HELLO);
        return SayLines(LogincampaignCharacterVoiceType.THANKYOU);
    }
}
