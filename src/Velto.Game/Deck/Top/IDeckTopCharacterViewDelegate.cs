namespace Velto;

/// <summary>Hears what the player does with the party's models, and when they have arrived.</summary>
public interface IDeckTopCharacterViewDelegate
{
    void OnClickCharacter(int index);
    void OnFlickCharacter(int index, VeltoFlick.FlickDirection direction);
    void OnLoadComplete(CharacterModelView view);
    void OnLoadAllComplete();
}
