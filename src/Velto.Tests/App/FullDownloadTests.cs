namespace Velto.Tests;

public class FullDownloadTests
{
    static readonly string[] All =
    [
        "adv-12.dat",
        "adv_voice_full_12.dat",
        "adv_voice_full_13.dat",
        "adv_voice_free.dat",
        "event_a_top_list.dat",
        "event_a_boss.dat",
        "event_home.dat",
        "home_a.dat",
        "prop_1.dat",
    ];

    [Theory]
    [InlineData(false, "adv-12 adv_voice_full_12 adv_voice_full_13 adv_voice_free home_a prop_1")]
    [InlineData(false, "adv-12 adv_voice_full_13 adv_voice_free home_a prop_1", "adv-12", "adv-free-13")]
    [InlineData(true, "adv-12 adv_voice_full_12 adv_voice_full_13 adv_voice_free event_a_boss home_a prop_1")]
    public void NeitherToldStoriesNorClosedEventsAreFetched(bool isEventOpen, string expected, params string[] cleared)
    {
        // Not every event has a picture for the home screen.
        IEventScheduleData[] open = isEventOpen
            ?
            [
                new EventScheduleData { AssetId = "event_a", FeatureHomeAssetId = "event_home" },
                new EventScheduleData { AssetId = "event_b" },
            ]
            : [];
        Assert.Equal(expected, string.Join(' ', FullDownload.Choose(All, cleared, open)).Replace(".dat", ""));
    }
}
