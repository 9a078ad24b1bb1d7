/*
 * Passes taps on one numbered place to an IDeckSlotDelegate together with its number, and gives
 * subclasses setters that skip missing labels, images and objects. Setup stores the delegate and
 * the number; a subclass then asks for the click handlers it wants, which go through the virtual
 * OnTapSlot and OnLongTapSlot. A slot without a button or a delegate stays silent.
 */
namespace Velto;

/// <summary>Base of the numbered places of a deck that hold a character, a weapon or a skill.</summary>
public abstract class DeckSlot : Component
{
    [Scene(Optional = true)]
    protected Label? _text;

    [Scene]
    protected SceneObject _thumbnailAnchor;

    [Scene(Optional = true)]
    protected VeltoButtonBase? _slotButton;

    IDeckSlotDelegate? _target;

    public VeltoButtonBase? Button => _slotButton.Live;
    public int SlotIndex { get; protected set; }

    public virtual void Setup(IDeckSlotDelegate? target, int slot)
    {
        _target = target;
        SlotIndex = slot;
    }

    /// <summary>
    /// The lambda reads SlotIndex when the tap comes, not when the handler is set, so a later
    /// change of the number is followed.
    /// </summary>
    public void SetupButtonClickHandler() => SetButtonClickHandler(() => OnTapSlot(SlotIndex));

    public void SetupButtonLongClickHandler() => SetButtonLongClickHandler(() => OnLongTapSlot(SlotIndex));

    public void SetButtonClickHandler(Action? onClick) => Button?.OnClickHandler = onClick;

    public void SetButtonLongClickHandler(Action? onLongClick) => Button?.OnLongClickHandler = onLongClick;

    public virtual void SetSeType(VeltoButtonBase.SeType type) => Button?.SetSeType(type);

    public virtual void OnTapSlot(int slotIndex) => _target?.OnTapSlot(slotIndex);

    public virtual void OnLongTapSlot(int slotIndex) => _target?.OnLongTapSlot(slotIndex);

    protected static void SetText(Label? label, string text) => label.Live?.Text = text;

    protected static void SetTextColor(Label? label, Color color) => label.Live?.Color = color;

    protected static void SetImage(Image? image, Sprite? sprite) => image.Live?.Sprite = sprite;

    protected static void SetActive(SceneObject? target, bool isActive) => target.Live?.Active = isActive;

    protected static void SetActive(Component? target, bool isActive) => target.SetActive(isActive);
}
