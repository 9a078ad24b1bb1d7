namespace Velto;

/// <summary>Hears before a page slides in and after it.</summary>
public interface IGuildSliderControllerDelegate
{
    void OnBeforeSlide(int index, GuildSubContentBase? target, bool toRight);
    void OnAfterSlide(int index, GuildSubContentBase? target, bool toRight);
}
