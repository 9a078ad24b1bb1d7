namespace Velto;

/// <summary>What is asked of an overlay.</summary>
public enum ModalBehaviourType
{
    CLOSE,
    OPEN,
    TOGGLE,
}
