namespace Velto;

/// <summary>The days, a stamp on today's, and a guide who explains what comes next. A tap skips ahead.</summary>
public class LogincampaignCalendar : Component
{
    const string NEXT_REWARD = "[NEXT_REWARD]", FINAL_REWARD = "[FINAL_REWARD]", FINAL_REWARD_REMAINING_DAYS = "[FINAL_REWARD_REMAINING_DAYS]";

    [Scene] LogincampaignRewards _rewards;
    [Scene] Presenter _character;
    [Scene] Label _title, _term;
    [Scene] SceneObject _termContainer, _tapView;
    [Scene] VeltoButtonBase _closeButton, _skipButton;
    LogincampaignDisplayData _data = null!;
    LogincampaignDelegate _logincampaignDelegate = null!;
    Routine? _showRoutine;
    bool _skipped, _messageSkipped, _hasEntered;

    public async Routine<bool> Setup(LogincampaignDisplayData data, LogincampaignDelegate logincampaignDelegate)
    {
        (_data, _logincampaignDelegate) = (data, logincampaignDelegate);
        var campaign = data.logincampaignData;
        _title.Text = campaign.TitleText;
        _termContainer.Active = campaign.IsDisplayReceiptTerm;
        if (campaign.IsDisplayReceiptTerm) _term.Text = I18nHelper.Get("LOGINCAMPAGIN_RECIVE_TERM", DateTimeStringUtils.GetDateTimeString(campaign.ReceiptTerm.ToLocalTime()));
        _rewards.Setup(data);
        _skipButton.OnClickHandler = Skip;
        _tapView.Active = _closeButton.Object.Active = false;
        if (campaign.CharacterData is not { } guide) return false;
        CommonAnimType[] motions = [CommonAnimType.HEY, CommonAnimType.GLAD, CommonAnimType.JUMP, CommonAnimType.IDLE2_LOOP];
        return await _character.Load(CoreCharaCreateInfo.CreateHumanoidInfo(guide.AssetId, guide.SkeletonType, Rarity.ALL, 0, "", WeaponCategory.NONE, motions, IdleType.IDLE2));
    }

    public void Show() => _showRoutine = Run(ShowAll());

    async Routine ShowAll()
    {
        await Wait.Seconds(0.1f);
        await _rewards.Show();
        await Speak();
    }

    void Skip()
    {
        if (_skipped) _messageSkipped = true;
        else
        {
            _showRoutine?.Stop();
            Run(_rewards.Show());
            Run(Speak());
        }
        _skipped = true;
    }

    async Routine Speak()
    {
        _skipped = true;
        _tapView.Active = true;
        if (!_hasEntered) _character.Enter("", CharacterDefine.Face.SMILE);
        _hasEntered = true;
        await Wait.Seconds(0.4f);
        var (campaign, today) = (_data.logincampaignData, _data.logincampaignData.DailyRewardList.GetSafeValue(_data.logincampaignData.CurrentDay - 1));
        if (_data.nextReward is not null)
        {
            Say(today?.Message1, "hey");
            await Wait.Seconds(0.5f);
            _rewards.ShowNext();
        }
        if (!campaign.IsDisplayFinalReward || _data.finalReward is not null || _data.isLastDay)
        {
            if (_data.nextReward is not null) await Wait.Until(() => _messageSkipped);
            _messageSkipped = false;
            Say(today?.Message2, "glad");
            await Wait.Seconds(0.3f);
            if (_data.finalReward is not null) _rewards.ShowFinal();
        }
        ShowResultReady();
    }

    void Say(string? line, string motion)
    {
        _character.Act(motion, CharacterDefine.Face.SMILE);
        _character.Say(Fill(line ?? "", _data));
    }

    public static string Fill(string line, LogincampaignDisplayData data)
    {
        line = ReplaceReward(ReplaceReward(line, NEXT_REWARD, data.nextReward), FINAL_REWARD, data.finalReward);
        return data.finalReward is null ? line : line.Replace(FINAL_REWARD_REMAINING_DAYS, $"{LogincampaignUtils.GetFinalRewardRemaingDays(data.logincampaignData)}");
    }

    static string ReplaceReward(string txt, string template, IReward? reward) => reward is null ? txt
        : txt.Replace(template, reward.Quantity < 1 ? reward.Name : I18nHelper.Get("LOGINCAMPAIGN_REWARD_NAME", reward.Name, reward.Quantity));

    void ShowResultReady()
    {
        _skipButton.Object.Active = _tapView.Active = false;
        _closeButton.Object.Active = true;
        _closeButton.OnClickHandler = () =>
        {
            _closeButton.Object.Active = false;
            _logincampaignDelegate.OnClose.SafeInvoke();
        };
    }
}
