namespace Velto;

/// <summary>Base of the guides of a calendar: one line about tomorrow, and after a tap one about the last day.</summary>
public abstract class LogincampaignCharacterBase : PresentingCharacter
{
    [Scene]
    protected Presenter _character;

    [Scene]
    LogincampaignCharacterMessage _message;

    LogincampaignDisplayData _data = null!;
    LogincampaignCharacterInfo[] _characterInfoList = [];

    public Action? OnShowNextReward,
        OnShowFinalReward;

    protected abstract CommonAnimType[] LoadMotions { get; }

    /// <summary>Fetched with the model, so that no call comes later than its gesture.</summary>
    protected abstract LogincampaignCharacterVoiceType[] LoadVoices { get; }

    /// <summary>From a line that names the last day until that day lights up.</summary>
    protected abstract float SecondsToFinalReward { get; }

    /// <summary>The two lines of the day, each with its gesture.</summary>
    protected abstract LogincampaignCharacterInfo[] CreateLines(string first, string second);

    /// <summary>What the guide does while saying that line.</summary>
    protected abstract void Gesture(LogincampaignCharacterInfo line);

    /// <param name="callback">Whether the guide has come.</param>
    public void Setup(LogincampaignDisplayData data, Action<bool>? callback)
    {
        _data = data;
        var campaign = data.logincampaignData;
        var today = campaign.DailyRewardList.GetSafeValue(campaign.CurrentDay - 1);
        _characterInfoList = CreateLines(today?.Message1 ?? "", today?.Message2 ?? "");
        _message.Setup(data);
        Run(LoadCharacter(campaign.CharacterData, callback));
    }

    async Routine LoadCharacter(ICharacterData? guide, Action<bool>? callback)
    {
        if (guide is null)
        {
            callback?.Invoke(false);
            return;
        }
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
        callback?.Invoke(_character.Character is not null);
    }

    protected void PlayVoice(LogincampaignCharacterVoiceType type) =>
        _character.Character?.Talk(_data.logincampaignData.CharacterData!.VoiceId, (int)type);

    protected void MoveLips() => _character.Character?.SyncLip(8, SyncLipType.NORMAL, CharacterDefine.Mouth.NORMAL);

    protected async Routine SayLines(LogincampaignCharacterVoiceType between)
    {
        if (_data.nextReward is not null)
        {
            Say(_characterInfoList[0]);
            DelayedCall.Execute(0.5f, OnShowNextReward, this);
        }
        // The second line promises the last day, which may be out of reach.
        if (_data.logincampaignData.IsDisplayFinalReward && _data.finalReward is null && !_data.isLastDay)
            return;
        if (_data.nextReward is not null)
        {
            await WaitForTap();
            PlayVoice(between);
        }
        Say(_characterInfoList[1]);
        if (_data.finalReward is not null)
            DelayedCall.Execute(SecondsToFinalReward, OnShowFinalReward, this);

        void Say(LogincampaignCharacterInfo line)
        {
            Gesture(line);
            Run(_message.ShowMessage(line.message));
        }
    }
}
