namespace Velto;

/// <summary>One tip: words, words with a picture, or somebody who introduces themselves.</summary>
public class VeltoTips : Component
{
    [Scene]
    SceneObject _tipsBG,
        _tipsCharaObject;

    [Scene]
    Label _tipsTitle,
        _tipsDesc,
        _cv,
        _charaName,
        _charaDesc,
        _charaRace;

    [Scene]
    VeltoRawImage _tipsImage,
        _chara2dImage;
    Routine? _countUp;

    /// <summary>Seconds that the present tip has been there to read.</summary>
    public float Duration { get; set; }

    /// <summary>Not while a picture is still coming.</summary>
    public bool CanTap { get; private set; } = true;

    public void UpdateTipsData(ITipsData? tip)
    {
        _countUp?.Stop();
        if (tip is null)
            return;
        Duration = 0;
        CanTap = false;
        var isCharacter = tip.Type == TipsType.CHARACTER;
        _tipsBG.Active = !isCharacter;
        _tipsCharaObject.Active = isCharacter;
        _tipsImage.Object.Active = tip.Type == TipsType.IMAGE_AND_TEXT;
        _tipsTitle.Text = tip.Title;
        _tipsDesc.Text = tip.Text;
        switch (tip.Type)
        {
            case TipsType.TEXT:
                Object.Size = new(1020, 256);
                StartReading();
                break;
            case TipsType.IMAGE_AND_TEXT:
                Object.Size = new(1020, 1032);
                Load(_tipsImage, ABInfoResolver.GetTipsImageInfo(tip.TipsId));
                break;
            case TipsType.CHARACTER:
                Object.Size = new(1080, 1920);
                Introduce(tip.CharacterData!);
                break;
            default:
                Log.Error("TipsData is wrong");
                StartReading(); // or it would stay for ever
                break;
        }
    }

    void Introduce(ICharacterData character)
    {
        _charaName.Text = character.Name;
        _charaDesc.Text = character.Description;
        _cv.Text = $"CV:{character.CV}";
        _charaRace.Text = I18nHelper.Get($"RACE_{character.Race}");
        _chara2dImage.SetShowDur(0.35f);
        Load(_chara2dImage, ABInfoResolver.GetCharaFullIllustInfo(character.AssetId, 0));
    }

    void Load(VeltoRawImage image, LoadAssetBundleInfo? picture)
    {
        image.UpdateImage(picture, (_, _) => StartReading());
        if (picture is not null)
            VeltoAssetManager.PutFirst(picture.assetBundleName); // behind all that the next screen needs it would come when that is there
    }

    void StartReading()
    {
        CanTap = true;
        if (Object.ActiveInTree)
            _countUp = Run(CountUp());
    }

    async Routine CountUp()
    {
        while (true)
        {
            await Wait.Frame;
            Duration += Clock.Delta;
        }
    }

    protected override void OnDisabled() => CanTap = true;
}
