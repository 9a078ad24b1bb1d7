namespace Velto;

/// <summary>The character whose limit is to be broken, in person beside its values.</summary>
public class CharacterInformationView : Component
{
    const float MODEL_TURN = -160;

    [Scene]
    Label _description;

    [Scene]
    CharacterInfoFrontCanvasView _frontCanvasInfo;

    [Scene]
    SceneObject _paramBoxAnchor,
        _modelAnchor,
        _modelIndicator,
        _emptyImage;

    CharacterParameterBox _paramBox = null!;
    Routine? _modelLoad;

    public SceneObject? CharaObj { get; private set; }

    /// <summary>False while a model loads.</summary>
    public bool CanTapCharaCell => _modelLoad is not { IsEnded: false };

    protected override void OnWake()
    {
        _paramBox = CommonUIFactory.Instance.CreateCharacterParameterBox(_paramBoxAnchor, null);
        SetEmpty();
    }

    public void SetEmpty()
    {
        RemoveModel();
        _emptyImage.Active = true;
        _modelIndicator.Active = false;
        _paramBox.Setup(null);
        _frontCanvasInfo.Construct();
        _frontCanvasInfo.SetEmpty();
    }

    public void UpdateDescription(string text) => _description.Text = text;

    public void UpdateDataForComparison(CharacterLimitBreakExpectedData? expectedData, CharacterLimitBreakCharacterData? baseData)
    {
        if (expectedData is null || baseData is null)
            return;
        _frontCanvasInfo.UpdateData(expectedData, baseData);
        UpdateDataForComparison(expectedData.CharaData, baseData.CharaData);
    }

    public void UpdateDataForComparison(IUserCharacterData? newData, IUserCharacterData? oldData)
    {
        if (newData is null || oldData is null)
            return;
        _paramBox.Setup(oldData);
        _paramBox.RefleshForComparison(newData, oldData);
        RemoveModel();
        _modelLoad = Run(LoadModel(newData));
    }

    // Also one that is still on its way.
    void RemoveModel()
    {
        _modelLoad?.Stop();
        _modelAnchor.DestroyChildren();
        CharaObj = null;
    }

    async Routine LoadModel(IUserCharacterData character)
    {
        _emptyImage.Active = false;
        _modelIndicator.Active = true;
        var model = await MenuCharacters.Create(character, character.LimitBreak, _modelAnchor, character.AttackSpecialtyWeapon);
        CharaObj = model?.Object;
        CharaObj?.Rotation = Turn.Degrees(0, MODEL_TURN, 0);
        _modelIndicator.Active = false;
    }
}
