namespace Velto;

/// <summary>To which side the eye turns for the next opponent.</summary>
public enum TargetingChangeType
{
    LEFT,
    RIGHT,
}
