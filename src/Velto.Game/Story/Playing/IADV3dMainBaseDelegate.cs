namespace Velto;

/// <summary>Whoever keeps the player's wish to have stories read on by themselves.</summary>
public interface IADV3dMainBaseDelegate
{
    bool IsAutoMode { get; set; }
}
