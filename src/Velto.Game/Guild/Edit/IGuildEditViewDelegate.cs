namespace Velto;

/// <summary>Hears what the player types into the guild's form.</summary>
public interface IGuildEditViewDelegate
{
    void OnEndEdit();
}
