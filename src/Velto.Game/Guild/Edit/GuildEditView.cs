namespace Velto;

/// <summary>The form of a guild: name, words, emblem, who may join, and its share of the members' gold.</summary>
public class GuildEditView : GuildSubContentBase, IGuildSliderControllerDelegate
{
    readonly int CELL_COUNT = 4;

    [Scene]
    Image _nameInputImage;

    [Scene]
    TextInput _nameInputField,
        _descriptionInputField;

    [Scene]
    Label _nameInputCaution;

    [Scene]
    GuildSliderController _emblemSelectView;

    [Scene]
    GuildEmblemContainer _emblemContainer1,
        _emblemContainer2;

    [Scene]
    SceneObject _checkBoxContainer;

    [Scene]
    Counter _taxCounter;

    IGuildEditViewDelegate? _target;
    List<GuildEmblemCellData> _emblems = [];
    GuildEmblemCellData? _selectedEmblem;

    public bool IsAutoApprove { get; private set; }
    public int TaxRate { get; private set; }

    public string GetEditName() => _nameInputField.Text;

    public string GetEditDescription() => _descriptionInputField.Text;

    public GuildEmblemCellData? GetEmblem() => _selectedEmblem;

    public void Setup(GuildEditData? editData, IGuildEditViewDelegate? target)
    {
        if (editData is null)
            return;
        _target = target;
        SetupName(editData);
        _descriptionInputField.Text = editData.description;
        _descriptionInputField.Changed += OnUpdateDescription;
        IsAutoApprove = editData.isAutoApprove;
        CommonUIFactory.Instance.CreateCheckBoxButton(
            CheckBoxButton.ButtonType.NORMAL,
            Attribute.NONE,
            _checkBoxContainer,
            filterValue: null,
            CheckBoxButton.ButtonWidth.WIDTH_450,
            I18nHelper.Get("GUILD_EDIT_AUTO_APPROVE"),
            IsAutoApprove,
            SetAutoApprove
        );
        SetupEmblemSelectView(editData);
        var rules = VeltoCommonSetting.guild;
        _taxCounter.Setup(editData.taxRate, rules.MAXIMUM_TAX_RATE, OnCounterChanged, rules.MINIMUM_TAX_RATE);
    }

    void SetupName(GuildEditData editData)
    {
        _nameInputField.Text = editData.name;
        _nameInputField.Changed += OnUpdateName; // at each letter, or the first tap on OK would only end the typing
        _nameInputField.Interactable = editData.isEditNameEnabled;
        _nameInputImage.Object.Active = editData.isEditNameEnabled;
        _nameInputCaution.Text = I18nHelper.Get(
            "GUILD_EDIT_NAME_CAUTION",
            DateTimeStringUtils.GetRemainingTime(VeltoCommonSetting.guild.NAME_INTERVAL_TIME)
        );
        _nameInputCaution.Object.Active = editData.editMode == GuildEditData.EditMode.EDIT;
    }

    void SetAutoApprove(bool isOn) => IsAutoApprove = isOn;

    void OnCounterChanged(int value) => TaxRate = value;

    void OnUpdateName(string text) => _target?.OnEndEdit();

    void OnUpdateDescription(string text) => _target?.OnEndEdit();

    // ---- emblems

    void SetupEmblemSelectView(GuildEditData editData)
    {
        var emblems = editData.emblems;
        if (emblems is not { Count: > 0 })
        {
            Log.Error("Emblems is Empty.");
            _emblemSelectView.Object.Active = false;
            return;
        }
        _emblems = emblems;
        _emblemContainer1.Setup(GetEmblems(0), OnSelectEmblem);
        _emblemContainer2.Setup(GetEmblems(1), OnSelectEmblem);
        var pageCount = (emblems.Count + CELL_COUNT - 1) / CELL_COUNT;
        _emblemSelectView.Setup(pageCount, _emblemContainer1, _emblemContainer2, this);
        _selectedEmblem = emblems.Find(static emblem => emblem.isSelected);
    }

    List<GuildEmblemCellData> GetEmblems(int index) => [.. _emblems.Skip(index * CELL_COUNT).Take(CELL_COUNT)];

    void OnSelectEmblem(GuildEmblemCellData cell)
    {
        _selectedEmblem?.isSelected = false;
        _selectedEmblem = cell;
        cell.isSelected = true;
        UpdateCurrentContent();
    }

    void UpdateCurrentContent()
    {
        if (_emblemSelectView.CurrentContent is GuildEmblemContainer page)
            page.UpdateData(GetEmblems(_emblemSelectView.CurrentIndex), _emblemSelectView.CurrentIndex);
    }

    public void OnBeforeSlide(int index, GuildSubContentBase? target, bool toRight)
    {
        if (target is GuildEmblemContainer page)
            page.UpdateData(GetEmblems(index), index);
    }

    public void OnAfterSlide(int index, GuildSubContentBase? target, bool toRight) { }
}
