namespace Velto;

public partial class VeltoButtonBase : Component, IClick
{
    public enum SeType { OK, DECISION, CANCEL, NONE, SELECT }

    public Action? OnClickHandler;
    bool _isEnabled = true;

    public void SetSeType(SeType type) { }
    public void EnableTap() => _isEnabled = true;
    public void DisableTap() => _isEnabled = false;
    public void OnPointerClick(PointerEvent e) { if (_isEnabled) OnClickHandler.SafeInvoke(); }
}
