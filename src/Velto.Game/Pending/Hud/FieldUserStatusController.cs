namespace Velto;

// The gauges over the heads: not built yet, and the battle goes on without.
public class FieldUserStatusController : InGameViewModuleBase
{
    public void Init() { }

    public void Hide() { }

    public void Hide(string battleUserId) { }

    public void UpdateStatus() { }

    public void SetUsertarget(string userId, string? targetUserId) { }

    public InGameFieldUserStatus MyStatus => Object.GetOrAdd<InGameFieldUserStatus>();

    public Vector2 GetUserStatusPosition(string userId) => default;
}
