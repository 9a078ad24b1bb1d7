/*
 * Plays the story that the view model names: StartADV loads the JSON, Read checks it, ResolveMain
 * creates a player for its version, and the player reports back through callbacks. Both ends,
 * OnStoryComplete and GiveUp, run UnloadView before they raise their command, so the screen is
 * black and _main is null when the outside hears of it. _main and _isLoading tell ADVIdChanged and
 * OnLoadContentView whether a story is there or still being fetched.
 */
using System.Text.Json;

namespace Velto;

/// <summary>Fetches a story's script and has it told.</summary>
public class ADVView : ADVViewBase
{
    [Scene]
    Image _blackoutScreen;

    /// <summary>Behind what is asked and given after a story.</summary>
    [Scene]
    SceneObject _afterglow;

    [Scene]
    SceneObject _advMainContainer;

    [Scene]
    Template<ADV3dMainBase> _mainV0Template,
        _mainV1Template;
    ADV3dMainBase? _main;
    bool _isLoading,
        _isFirstChanged;

    protected override void ADVIdChanged(string? value)
    {
        Log.Info($"[ADV] Target StoryId: {value}");
        // The first change is only noted and starts nothing, whatever its value; a story can load
        // from the second on.
        if (!_isFirstChanged)
        {
            _isFirstChanged = true;
            return;
        }
        _blackoutScreen.Enabled = false;
        _afterglow.Active = false;
        // A new id while a story is there doesn't start another: it unloads the present one and
        // reports a failed load, as an empty id does. During a fetch, a further id that isn't
        // empty is ignored.
        if (_main != null || string.IsNullOrEmpty(value))
            GiveUp();
        else if (!_isLoading)
            Run(StartADV(value));
    }

    protected override void IsBackButtonPressedChanged(bool value) => _main.Live?.OnExecuteContentBack();

    /// <summary>
    /// After a refused script there is no player, and a null _main counts as loaded, so the wait
    /// doesn't hang on a failure.
    /// </summary>
    protected override async Routine OnLoadContentView() =>
        await Wait.Until(() => !_isLoading && _main.Live is null or { LoadingState: ADV3dLoadingState.COMPLETE_LOAD });

    async Routine StartADV(string storyId)
    {
        _isLoading = true;
        string? json = null;
        await LoadJson(storyId, (_, text) => json = text);
        if (Read(storyId, json) is not { } script)
        {
            GiveUp();
            return;
        }
        Log.Info("[ADV] Json Read Success");
        _main = ResolveMain(script.ver);
        // Before it starts: when everything is here already, the download is over at once.
        _main.OnChangeLoadingState += state => OnChangeLoadingState(state, script);
        _main.OnLoadFailed += GiveUp;
        _main.StartADVWithDto(script, ExecuteADVLoadProgress, OnStoryComplete);
        // From here on OnLoadContentView depends on the player's own LoadingState.
        _isLoading = false;
    }

    public async Routine LoadJson(string advId, Action<bool, string?> onLoadComplete)
    {
        var request = VeltoAssetManager.Instance.LoadAsset(advId + ".dat", null, Object);
        await Wait.Until(() => request.IsDone);
        var text = request.GetAsset<TextAsset>()?.Text;
        onLoadComplete(text is not null, text);
    }

    /// <summary>
    /// Null means refused, with the reason already logged: no text, JSON that is malformed or holds
    /// null, or a fault from ScriptFaults, of which only the first is reported.
    /// </summary>
    static ADV3dDto? Read(string storyId, string? json)
    {
        if (json is null)
            return Refuse("JSONロードエラー : " + storyId, $"[ADV] Jsonリクエストエラー. storyId: {storyId}");
        try
        {
            var script = JsonSerializer.Deserialize<ADV3dDto>(json, ADV3dUtil.Json);
            if (script is null)
                return Refuse("JSONが壊れています : " + storyId, "[ADV] Jsonの読み込みに失敗しています");
            var fault = ScriptFaults
                .Of(script, static id => ServiceContainer.WorkManager.NpcDataManager.GetData(id) is not null)
                .FirstOrDefault();
            return fault is null ? script : RefuseDamaged(fault);
        }
        catch (JsonException fault)
        {
            return RefuseDamaged(fault.Message);
        }
    }

    static ADV3dDto? RefuseDamaged(string why) =>
        Refuse("JSONが壊れています : " + why, $"[ADV] Json読み込み時にエラーが発生. Exception.Message: {why}");

    static ADV3dDto? Refuse(string error, string note)
    {
        Log.Error(LogUtils.ADV(error));
        Log.Info(note);
        return null;
    }

    public ADV3dMainBase ResolveMain(DtoVer version)
    {
        Log.Info($"[ADV] DTO Ver: {version}");
        // VER_0 gets the first template, any other version the second.
        return (version == DtoVer.VER_0 ? _mainV0Template : _mainV1Template).Create(_advMainContainer);
    }

    /// <summary>
    /// Fades out the present music after the download, unless the first played step has a command
    /// with the BGM already wanted. With fewer than two steps there is no such step, and the music
    /// stops.
    /// </summary>
    static void OnChangeLoadingState(ADV3dLoadingState state, ADV3dDto script)
    {
        if (state == ADV3dLoadingState.COMPLETE_DOWNLOAD && !BeginsWithWhatPlays(script))
            VeltoAudioManager.Instance.StopBGM(ADV3dDefine.AUDIO_FADEOUT_TIME, null);
    }

    // Step 0 is never played.
    static bool BeginsWithWhatPlays(ADV3dDto script) =>
        script.steps is [_, var first, ..]
        && first.commands.Exists(static command => VeltoAudioManager.Instance.IsWantedBGM(command.audioId));

    public void OnStoryComplete(bool isSkipped)
    {
        UnloadView();
        ExecuteADVStoryComplete(isSkipped);
    }

    void GiveUp()
    {
        UnloadView();
        ExecuteADVLoadFailed();
    }

    /// <summary>
    /// Works without a player too, as after a refused script. The black screen and the afterglow
    /// stay until ADVIdChanged takes them away.
    /// </summary>
    public void UnloadView()
    {
        _isLoading = false;
        _blackoutScreen.Color = Color.Black;
        _blackoutScreen.Enabled = true;
        _afterglow.Active = true;
        _main.Live?.Object.Destroy();
        _main = null;
    }
}
