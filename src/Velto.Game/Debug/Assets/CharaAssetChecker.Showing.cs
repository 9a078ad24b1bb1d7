using Vessa;

namespace Velto.Tools;

// The pictures and the model of one entry.
public partial class CharaAssetChecker
{
    [Scene]
    VeltoRawImage _face;

    [Scene]
    CharaThumb _thumb;

    [Scene]
    VeltoRawImage _burstup,
        _fullIlust,
        _halfIlust,
        _2dAsset;

    [Scene]
    SceneObject _modelIndicator;

    [Scene]
    Label _text;

    SceneObject _anchor = null!;
    SceneObject? _model;
    ICharacterData? _charaData;
    int _limitBreak;

    void BuildWorld()
    {
        var world = new SceneObject("World", Object);
        var eye = new SceneObject("Eye", world) { Position = new(0.68f, 1.55f, 6.9f) };
        eye.LookAt(eye.Position with { Z = 0 });
        ShellCameras.Film(world, eye, fieldOfView: 40);
        _anchor = new("Anchor", world);
    }

    public void LoadAsset(ICharacterData charaData)
    {
        _voiceCharaIdInput.Text = "";
        _charaData = charaData;
        var assetId = charaData.AssetId;
        _face.UpdateImage(ABInfoResolver.GetCharaFaceupThumbInfo(assetId, _limitBreak), null);
        _thumb.UpdateData(new CharaThumbData((IUserCharacterData)new UserCharacterData(charaData) { LimitBreak = _limitBreak }), null);
        _burstup.UpdateImage(ABInfoResolver.GetCharaBustupThumbInfo(assetId, _limitBreak), null);
        _fullIlust.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(assetId, _limitBreak), null);
        _halfIlust.UpdateImage(ABInfoResolver.GetCharaHalfIllustInfo(assetId, _limitBreak), null);
        StopRoutines(); // also a model that is still being built
        Run(LoadModel(charaData, _limitBreak));
        _text.Text = $"{charaData.CharacterId} \n{charaData.Name}";
    }

    public async Routine LoadModel(ICharacterData data, int limitbreak)
    {
        DestroyModel();
        _modelIndicator.Active = true;
        var factory = CharacterFactory.Instance;
        await Run(
            CharacterDefine.IsBeastSkeleton(data.SkeletonType)
                ? factory.CreateBeastChara<OutGameCharaController>(
                    CoreCharaCreateInfo.CreateBeastCreateInfo(data.AssetId, data.SkeletonType),
                    Object,
                    TakeModel
                )
                : factory.CreateHumanoidChara<OutGameCharaController>(
                    CoreCharaCreateInfo.CreateHumanoidInfo(data, limitbreak),
                    Object,
                    TakeModel
                )
        );
        await Wait.Frame;
    }

    void TakeModel(OutGameCharaController? controller, LoadError? error)
    {
        if (error is null && controller is not null)
        {
            _model = controller.Object;
            _model.Parent = _anchor;
            _model.Initialize();
        }
        else
            controller?.Object.Destroy();
        _modelIndicator.Active = false;
    }

    void DestroyModel()
    {
        _model?.Destroy();
        _model = null;
    }

    public void ResetAsset()
    {
        _charaData = null;
        foreach (var picture in (VeltoRawImage[])[_face, _burstup, _fullIlust, _halfIlust])
            picture.ResetImage();
        _text.Text = "";
        DestroyModel();
    }

    public void On2DAssetIdEnterd() => _2dAsset.UpdateImage(_2DassetIdField.Text, null);

    public void OnChangeToggle()
    {
        _limitBreak = _toggle.IsOn ? LIMIT_BREAK_LOOK : 0;
        if (_charaData is { } entry)
            LoadAsset(entry);
    }
}
