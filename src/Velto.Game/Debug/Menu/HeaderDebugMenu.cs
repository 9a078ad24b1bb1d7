namespace Velto;

/// <summary>Leads developers straight into a battle, a story, the labyrinth or a city.</summary>
public class HeaderDebugMenu : Component
{
    const string ADVJSON_LIST_PATH = "adv_story_jsonlist.dat",
        SAMPLE_STORY = "adv_story_sample1",
        FIRST_CITY = "map-world-001/map-region-001/map-city-001-001";

    [Scene]
    VeltoButtonBase _toIngameBtn,
        _toADVBtn,
        _closeBtn,
        _movieBtn,
        _toLabyrinthMap,
        _toQuestCity;

    [Scene]
    TextInput _inputADVIdField;

    [Scene]
    DropDown _ADVIDList;

    static string TestMovie => DeploymentSettings.Get("TEST_MOVIE", TutorialMovieDefine.PV_PATH);

    protected override void OnFirstFrame()
    {
        _inputADVIdField.Text = SAMPLE_STORY;
        LoadADVJsonList(ADVJSON_LIST_PATH);
    }

    public void Setup(HeaderDebugMenuData data)
    {
        _toIngameBtn.OnClickHandler = () => data.onClickToIngame?.Invoke();
        _toADVBtn.OnClickHandler = () => OpenStory(data);
        _movieBtn.OnClickHandler = PlayMovie;
        _closeBtn.OnClickHandler = Close;
        _toLabyrinthMap.OnClickHandler = () => data.onClickToLabyrinthMap?.Invoke();
        _toQuestCity.OnClickHandler = () => data.onClickToQuest?.Invoke(FIRST_CITY);
        _ADVIDList.Changed += index =>
            _inputADVIdField.Text = _ADVIDList.Options.ElementAtOrDefault(index) ?? TutorialInGameDefine.BATTLE0_ADV_ID;
    }

    public void LoadADVJsonList(string listPath) => Run(FillList(listPath));

    async Routine FillList(string listPath)
    {
        var request = VeltoAssetManager.Instance.LoadAsset(listPath, null, Object);
        await Wait.Until(() => request.IsDone);
        if (request.GetAsset<TextAsset>() is { } list)
            _ADVIDList.AddOptions(list.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries));
        else
            Log.Error($"listPath Loading Fail: {listPath}");
    }

    void OpenStory(HeaderDebugMenuData data)
    {
        if (_inputADVIdField.Text.Length == 0)
            return;
        data.onClickToADV?.Invoke(_inputADVIdField.Text);
        Close();
    }

    void Close() => Object.Active = false;

    static void PlayMovie()
    {
        var movie = Engine.Current.SceneRoot.AddChild<VeltoFullScreenVideo>();
        movie.Object.Layer = "Overlay";
        movie.HasButton = false;
        movie.OnError = movie.End;
        movie.Play(TestMovie);
    }
}
