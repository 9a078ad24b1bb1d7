namespace Velto;

/// <summary>Opens or closes the quest shortcut over any screen.</summary>
public class QuestShortcutEvent
{
    public ModalBehaviourType type;
    public TargetMapData? targetMapData;

    /// <summary>Closing also forgets that it was in use.</summary>
    public bool saveState = true;

    /// <summary>Closing brings the header back to what it was.</summary>
    public bool headerResume = true;
}
