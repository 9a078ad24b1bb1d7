namespace Velto;

/// <summary>The way to the quests; it shows the event of the day and how long the guild's boost lasts.</summary>
public class HomeQuestButton : VeltoButtonBase
{
    [Scene]
    VeltoRawImage _eventThumbnaild;

    [Scene]
    SceneObject _questIcon,
        _xboostContainer;

    [Scene]
    Image _eventAttension;

    [Scene]
    Label _eventAttentionText;

    [Scene]
    HomeHuntAttention _huntAttention;

    [Scene]
    Template<XBoostAttention> _xboostTemplate;
    IEventScheduleData? _eventData;

    public void Setup(HomeDisplayData data)
    {
        _eventAttentionText.Text = I18nHelper.Get("HOME_QUEST_ATTENTION_EVENT");
        _eventAttension.Object.Active = _huntAttention.Object.Active = false;
        _eventThumbnaild.Thumbnail.Object.Add<CutCorners>();
        SetupXBoost(data.CurrentXBoostTerm);
        ResetDefaultColors();
    }

    public void SetupXBoost(ITermData? term)
    {
        var xboost = _xboostTemplate.Create(_xboostContainer);
        xboost.Setup(term);
        xboost.Show();
    }

    public void UpdateData(IEventScheduleData? eventData)
    {
        _eventData = eventData;
        _huntAttention.UpdateData(eventData);
        var hasPicture = !string.IsNullOrEmpty(eventData?.FeatureHomeAssetId);
        _eventThumbnaild.Object.Active = hasPicture;
        _questIcon.Active = !hasPicture;
        if (hasPicture)
            _eventThumbnaild.UpdateImage(ABInfoResolver.GetHomeEventScheduleImageInfo(eventData!.FeatureHomeAssetId), null);
    }

    public void ShowEventAttension()
    {
        if (_eventData is null)
            return;
        if (_eventData.HuntScheduleData?.Schedules is not { Count: > 0 })
            _eventAttension.Object.Active = true;
        else
        {
            _huntAttention.Object.Active = true;
            _huntAttention.Show();
        }
    }
}
