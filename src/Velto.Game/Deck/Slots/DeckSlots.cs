namespace Velto;

/// <summary>Base of the rows of slots.</summary>
public abstract class DeckSlots : Component
{
    [Scene]
    protected SceneObject _slotsContainer;
}
