using System.Globalization;
using static Velto.GameState;

namespace Velto.Tools;

/// <summary>A scene for developers that shows all pictures and the model of anybody, and plays the lines of every voice.</summary>
/// <remarks>What is shown of an entry is in CharaAssetChecker.Showing.cs.</remarks>
public partial class CharaAssetChecker : SceneRoot
{
    const int LIMIT_BREAK_LOOK = 4;

    [Scene]
    TextInput _charaNameField,
        _charaAssetIdField,
        _2DassetIdField;

    [Scene]
    Toggle _toggle;

    [Scene]
    SceneObject _charaNameListObj;

    [Scene]
    ScrollArea _charaNameList;

    [Scene]
    Template<CharaCheckButton> _charaCheckButtonTemplate;

    [Scene]
    SceneObject _voiceListObj;

    [Scene]
    ScrollArea _voiceList;

    [Scene]
    Template<VoiceCheckButton> _voiceCheckButtonTemplate;

    [Scene]
    Label _voiceConsole;

    [Scene]
    TextInput _voiceCharaIdInput;

    [Scene]
    VeltoButtonBase _charaListButton,
        _voiceListButton;

    public readonly List<string> charaNames = [],
        enemyNames = [],
        enemyAssetIds = [];
    List<ICharacterData>? _charaList;
    Dictionary<string, CharacterMasterResponseData> _masterMap = [];
    SceneObject _charaNameListContent = null!,
        _voiceListContent = null!;
    bool _isOpenedCharaList,
        _isOpenedVoiceList;

    SceneObject[] Inputs => [_charaNameField.Object, _charaAssetIdField.Object, _2DassetIdField.Object, _toggle.Object];

    protected override void OnWake()
    {
        _charaNameListContent = _charaNameList.Column();
        _voiceListContent = _voiceList.Column();
        OnReturn(_charaNameField, OnAssetNameEnterd);
        OnReturn(_charaAssetIdField, OnCharaAssetIdEnterd);
        OnReturn(_2DassetIdField, On2DAssetIdEnterd);
        _toggle.Changed += _ => OnChangeToggle();
        _charaListButton.OnClickHandler = OnTappedCharaListButton;
        _voiceListButton.OnClickHandler = OnTappedVoiceListButton;
        BuildWorld();
    }

    // A field is also left by a tap on something else.
    static void OnReturn(TextInput field, Action search) =>
        field.Ended += _ =>
        {
            if (field.EndedBy == TypingEnd.Return)
                search();
        };

    protected override void OnFirstFrame()
    {
        _modelIndicator.Active = false;
        Run(LoadMasterData());
        for (var number = 1; number <= VoiceNameList.Count; number++)
        {
            var button = _voiceCheckButtonTemplate.Create(_voiceListContent);
            button.checker = this;
            button.UpdateData(number);
        }
        _voiceListObj.Active = false;
    }

    public async Routine LoadMasterData()
    {
        foreach (var input in Inputs)
            input.Active = false;
        ErrorData? error = null;
        await Works.StartUpWork.Init(failure => error = failure, null);
        if (error is not null)
        {
            _text.Text = error.ErrorMessage ?? "";
            Log.Error("CharaAssetChecker error. errorMessage:" + error.ErrorMessage);
            return;
        }
        await Wait.Until(static () => Works.StartUpWork.IsInit);
        _charaList = [.. (Master.character?.data ?? []).Select(EntryOf)];
        charaNames.AddRange(_charaList.Select(static entry => entry.Name));
        foreach (var entry in _charaList)
        {
            var button = _charaCheckButtonTemplate.Create(_charaNameListContent);
            button.checker = this;
            button.UpdateData(entry);
        }
        _charaNameListObj.Active = false;
        foreach (var row in Master.enemy?.data ?? [])
        {
            _charaList.Add(EntryOf(row));
            enemyNames.Add(row.name);
            enemyAssetIds.Add(row.asset_id);
        }
        foreach (var input in Inputs)
            input.Active = true;
        _masterMap = ServiceContainer.VeltoMasterToDictionaryManager.CharacterMasterMap;
    }

    static ICharacterData EntryOf(CharacterMasterResponseData row) =>
        new CharacterData
        {
            CharacterId = row.character_id,
            AssetId = row.asset_id,
            SkeletonType = row.skeleton_type,
            Name = row.name,
            Attribute = Utility.AttributeStringToEnum(row.attribute),
            Rarity = Utility.RarityStringToEnum(row.rarity),
        };

    static ICharacterData EntryOf(EnemyMasterResponseData row) =>
        new CharacterData
        {
            CharacterId = row.enemy_id,
            AssetId = row.asset_id,
            SkeletonType = row.skeleton_type,
            Name = row.name,
        };

    // ---- search

    public void OnCharaAssetIdEnterd() =>
        Search(entry => entry.AssetId.ToLowerInvariant().Contains(_charaAssetIdField.Text.ToLowerInvariant()));

    public void OnAssetNameEnterd() => Search(entry => entry.Name.Contains(_charaNameField.Text));

    void Search(Predicate<ICharacterData> isMeant)
    {
        if (_charaList is null)
            return;
        _charaData = _charaList.Find(isMeant);
        if (_charaData is null)
            Log.Error("not exist");
        else
            LoadAsset(_charaData);
    }

    public void OnTappedCharaListButton() => _charaNameListObj.Active = _isOpenedCharaList = !_isOpenedCharaList;

    public void OnTappedVoiceListButton() => _voiceListObj.Active = _isOpenedVoiceList = !_isOpenedVoiceList;

    // ---- voices

    public void PlayVoice(int voiceId)
    {
        string? voice,
            clips;
        if (_voiceCharaIdInput.Text.Length > 0)
        {
            ResetAsset();
            voice = $"voice_chara_{_voiceCharaIdInput.Text}";
            clips = VoiceOfNumber(_voiceCharaIdInput.Text) ?? voice;
        }
        else if (_charaData is { } entry && _masterMap.TryGetValue(entry.CharacterId, out var row))
            voice = clips = row.voice_id;
        else
            return; // nobody is chosen, or a beast
        VoiceManager.Instance.Play(
            clips,
            voiceId,
            VeltoAudioManager.AudioTag.COMMON,
            isLoaded =>
                _voiceConsole.Text = isLoaded
                    ? $"Play中: {voice} {voiceId}"
                    : $"<color=red>Playできませんでした: {voice} {voiceId}</color>",
            null
        );
    }

    // Voices have names here; a number means the one in that place.
    string? VoiceOfNumber(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
            ? _masterMap.Values.Select(static row => row.voice_id).Distinct().Order().ElementAtOrDefault(number - 1)
            : null;

    // ---- checks of all entries at once, which nobody has written

    public void CheckAllAssets() => Check(isAllAssets: true);

    public void CheckAllImageAssets() => Check(isAllAssets: false);

    void Check(bool isAllAssets)
    {
        if (_charaList is not null)
            Run(_CheckAllAssets(isAllAssets));
    }

    static async Routine _CheckAllAssets(bool isAllAssets) => await Wait.Frame;

    [Spare]
    public void OnCompleteLoad(string key, bool isSucces) { }
}
