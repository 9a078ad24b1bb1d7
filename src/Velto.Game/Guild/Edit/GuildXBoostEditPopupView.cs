namespace Velto;

/// <summary>One hour to move for each of the guild's daily times. No two may begin together.</summary>
public class GuildXBoostEditPopupView : GuildXBoostEditPopupViewBase, IGuildTimeEditViewDelegate
{
    [Scene]
    Template<GuildTimeEditView> _timeEditViewTemplate;

    [Scene]
    SceneObject _timeEditViewContainer;

    [Scene]
    Label _cautionText;

    readonly List<GuildTimeEditView> _timeEditViews = [];
    MainButton? _okButton;
    string _caution = "";

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GUILD_XBOOST"));
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        _okButton = GetButton("OK");
        Setup();
        return base.CreatePopup(data);
    }

    void Setup()
    {
        var popup = GuildXBoostEditPopup!;
        // Before a change, how long that will hold; after it, what is left of that.
        var wait = popup.IsEditEnabled
            ? VeltoCommonSetting.guild.XBOOST_INTERVAL_TIME
            : GameState.Works.UserGuildDataManager.GetXBoostEditWait();
        _cautionText.Text = _caution = I18nHelper.Get("GUILD_XBOOST_CAUTION", DateUtils.ToHours(wait - 1) + 1);
        foreach (var time in popup.XBoostTimes ?? [])
        {
            var editor = _timeEditViewTemplate.Create(_timeEditViewContainer);
            editor.Setup(I18nHelper.Get("GUILD_XBOOST_TIME_TITLE", $"{_timeEditViews.Count + 1}"), time, this);
            _timeEditViews.Add(editor);
        }
        SetActiveButton(popup.IsEditEnabled);
    }

    public void OnChangeCount(GuildTimeEditView view, int count)
    {
        var areApart = _timeEditViews.DistinctBy(static editor => editor.Hour).Count() == _timeEditViews.Count;
        _cautionText.Text = areApart ? _caution : I18nHelper.Get("GUILD_XBOOST_TOGETHER");
        SetActiveButton(areApart && GuildXBoostEditPopup is { IsEditEnabled: true });
    }

    void SetActiveButton(bool active)
    {
        if (active)
            _okButton.Live?.EnableTap();
        else
            _okButton.Live?.DisableTap();
    }

    // Before the opener hears that it was closed. Only the hours count.
    public override Routine Hide()
    {
        var today = DateUtils.NowDateTime().Date;
        GuildXBoostEditPopup?.XBoostTimes = _timeEditViews.ConvertAll(editor => today.AddHours(editor.Hour));
        return base.Hide();
    }
}
