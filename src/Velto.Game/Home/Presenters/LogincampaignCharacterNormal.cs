namespace Velto;

/// <summary>A guide who is there on time, waves and is glad.</summary>
public class LogincampaignCharacterNormal : LogincampaignCharacterBase
{
    protected override CommonAnimType[] LoadMotions => [CommonAnimType.IDLE2_LOOP, CommonAnimType.HEY, CommonAnimType.GLAD];
    protected override LogincampaignCharacterVoiceType[] LoadVoices =>
        [LogincampaignCharacterVoiceType.HELLO, LogincampaignCharacterVoiceType.THANKYOU];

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
        return SayLines(
            LogincampaignCharacterVoiceType.THANKYOU,
            line => _character.Act(line == 0 ? CommonAnimType.HEY : CommonAnimType.GLAD, CharacterDefine.Face.SMILE)
        );
    }
}
