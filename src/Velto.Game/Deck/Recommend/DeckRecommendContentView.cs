namespace Velto;

/// <summary>The choices of a recommendation: an attribute, the number that matters most, and whether the characters stay.</summary>
public class DeckRecommendContentView : Component, IDeckAttributePopupContentDelegate, IDeckImportantPointPopupContentDelegate
{
    [Scene]
    Label _bodyText;

    [Scene]
    SceneObject _attributeButtonContainer,
        _importantPointButtonContainer,
        _checkBoxContainer;

    [Scene]
    Template<DeckRecommendButton> _buttonTemplate;

    [Scene]
    Template<DeckAttributePopupContent> _attributePopupTemplate;

    [Scene]
    Template<DeckImportantPointPopupContent> _importantPointPopupTemplate;

    DeckRecommendButton? _attributeButton,
        _importantPointButton;
    DeckPopupContent? _choice;

    public Attribute Attribute { get; private set; } = Attribute.ALL;
    public DeckImportantPoint DeckImportantPoint { get; private set; } = DeckImportantPoint.TOTAL_RATING;
    public bool IsFixCharacter { get; private set; }

    public void Setup(Dictionary<DeckSettingTarget, bool>? targetDictionary)
    {
        _attributeButton = _buttonTemplate.Create(_attributeButtonContainer);
        _attributeButton.OnClickHandler = ChangeAttribute;
        _attributeButton.Setup(Attribute);
        SetAttribute(Attribute);
        _importantPointButton = _buttonTemplate.Create(_importantPointButtonContainer);
        _importantPointButton.OnClickHandler = ChangeImportantPoint;
        SetImportantPoint(DeckImportantPoint);
        if (targetDictionary is null)
            return;
        if (targetDictionary.ContainsKey(DeckSettingTarget.CHARACTER))
            AddCheckBox();
        var targets = targetDictionary.Where(static target => target.Value).Select(static target => I18nHelper.Get($"{target.Key}"));
        _bodyText.Text = string.Join(I18nHelper.Get("CENTER_POINT"), targets) + I18nHelper.Get("RECOMMEND_TARGET_SUFFIX");
    }

    void AddCheckBox() =>
        CommonUIFactory.Instance.CreateCheckBoxButton(
            CheckBoxButton.ButtonType.NORMAL,
            Attribute.NONE,
            _checkBoxContainer,
            DeckSettingTarget.CHARACTER,
            CheckBoxButton.ButtonWidth.WIDTH_920,
            I18nHelper.Get("RECOMMEND_FIX_CHECKBOX_LABEL"),
            initialState: false,
            SetFixCharacter
        );

    public void SetAttribute(Attribute attribute)
    {
        Attribute = attribute;
        _attributeButton.Live?.SetLabel(I18nHelper.Get($"{attribute}"));
        _attributeButton.Live?.UpdateIcon(attribute);
    }

    public void SetImportantPoint(DeckImportantPoint importantPoint)
    {
        DeckImportantPoint = importantPoint;
        _importantPointButton.Live?.SetLabel(I18nHelper.Get($"{importantPoint}"));
    }

    public void SetFixCharacter(bool isFix) => IsFixCharacter = isFix;

    public void ChangeAttribute() => Open(_attributePopupTemplate).Setup(Attribute, this);

    public void ChangeImportantPoint() => Open(_importantPointPopupTemplate).Setup(DeckImportantPoint, this);

    T Open<T>(Template<T> template)
        where T : DeckPopupContent
    {
        _choice.Live?.Object.Destroy();
        var choice = template.Create(Object);
        _choice = choice;
        Run(choice.Show(null));
        return choice;
    }
}
