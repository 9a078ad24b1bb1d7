namespace Velto;

/// <summary>Base of the guides of a calendar: one line about tomorrow, and after a tap one about the last day.</summary>
public abstract class LogincampaignCharacterBase : PresentingCharacter
{
    [Scene]
    protected Presenter _character;

    [Scene]
    CharacterMessage _message;

    LogincampaignDisplayData _data = null!;

    public Action? OnShowNextReward,
        OnShowFinalReward;

    protected abstract CommonAnimType[] LoadMotions { get; }

    /// <summary>Fetched with the model, so that no call comes later than its gesture.</summary>
    protected abstract LogincampaignCharacterVoiceType[] LoadVoices { get; }

    public async Routine Setup(LogincampaignDisplayData data)
    {
        _data = data;
        if (data.logincampaignData.CharacterData is not { } guide)
            return;
        var voices = VoiceManager.Instance.Live is null
            ? []
            : Array.ConvertAll(
                LoadVoices,
                type =>
                    Run(
                        VoiceManager.Load(
                            VoiceManager.ResolveAudioClipName(guide.VoiceId, (int)type),
                            null,
                            VeltoAudioManager.AudioTag.OUTGAME
                        )
                    )
            );
        await _character.Load(
            CoreCharaCreateInfo.CreateHumanoidInfo(
                guide.AssetId,
                guide.SkeletonType,
                Rarity.ALL,
                0,
                "",
                WeaponCategory.NONE,
                LoadMotions,
                IdleType.IDLE2
            )
        );
        foreach (var loading in voices)
            await loading;
    }

    protected void PlayVoice(LogincampaignCharacterVoiceType type) =>
        _character.Character?.Talk(_data.logincampaignData.CharacterData!.VoiceId, (int)type);

    /// <param name="gesture">Goes with the line of that number.</param>
    protected async Routine SayLines(LogincampaignCharacterVoiceType between, Action<int>? gesture)
    {
        var campaign = _data.logincampaignData;
        var today = campaign.DailyRewardList.GetSafeValue(campaign.CurrentDay - 1);
        if (_data.nextReward is not null)
        {
            Say(0, today?.Message1);
            DelayedCall.Execute(0.5f, OnShowNextReward, this);
        }
        // The second line promises the last day, which may be out of reach.
        if (campaign.IsDisplayFinalReward && _data.finalReward is null && !_data.isLastDay)
            return;
        if (_data.nextReward is not null)
        {
            await WaitForTap();
            PlayVoice(between);
        }
        Say(1, today?.Message2);
        if (_data.finalReward is not null)
            DelayedCall.Execute(0.3f, OnShowFinalReward, this);

        void Say(int number, string? line)
        {
            gesture?.Invoke(number);
            _character.Character?.SyncLip(8, SyncLipType.NORMAL, CharacterDefine.Mouth.NORMAL);
            _message.ShowMessage(LogincampaignCharacterMessage.Fill(line ?? "", _data));
        }
    }
}
