namespace Velto;

/// <summary>One user in the battle world, with his characters.</summary>
public class InGameUser : InGameViewModuleBase
{
    public string Id { get; set; } = "";

    public string UserName { get; set; } = "";

    public bool IsMyUser { get; set; }

    public bool IsPlayerUser { get; set; }

    public int Index { get; set; }

    public int FieldPotionIndex { get; set; }

    public SceneObject CachedTransform => Object;

    public Vector3 Position => Object.Position;

    public Vector3 GlobalPosition => Object.WorldPosition;

    public string? TargetUserId { get; set; }

    public InGameUser? TargetUser { get; set; }

    public PositionType EnemyPositionType { get; set; }

    public InGameCharacter? ActiveCharacter { get; set; }

    public bool IsAllCharacterDead { get; set; }

    public bool IsAutoMode { get; set; }

    public InGameCharacter? GetCharacter(string? battleCharaId)
    {
        return default;
    }

    public InGameCharacter? GetCharacter(int index)
    {
        return default;
    }

    public List<InGameCharacter> GetCharacters() => [];

    public IEnumerable<InGameCharacter> GetAliveCharacters() => [];

    public int GetCharacterCount()
    {
        return default;
    }

    public void ShowPreload() { }

    public void HidePreload() { }

    public virtual void SetActiveCharacter(string? battleCharaId, Action? fireCommand)
    {
        fireCommand?.Invoke();
    }

    public void ChangeTargetUser(string? targetUserId, Action? fireCommand, Action? onComplete)
    {
        fireCommand?.Invoke();
        onComplete?.Invoke();
    }

    public virtual void LookAtTargetUser() { }

    public virtual void OnEmotion(Emotion e, float duration) { }

    public void ShowStamp(ImageLoaderInfo info, float duration) { }
}
