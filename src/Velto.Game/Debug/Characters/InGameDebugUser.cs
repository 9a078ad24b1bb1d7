namespace Velto.Tools;

/// <summary>A user who only owns the fighter that is looked at, and turns to nobody.</summary>
public class InGameDebugUser : InGameUser
{
    protected override void OnWake()
    {
        base.OnWake();
        _helper = Object.GetOrAttach<DebugCharaCreateHelper>();
        Object.Position = default; // users wait off the field
    }

    public override void Setup(CreateUserInfo userInfo) => _userInfo = userInfo;

    /// <summary>Or a model that comes late would take the place of the next one.</summary>
    internal void StopCreation() => _helper.StopRoutines();

    protected override void OnFrame() { }
}
