namespace Velto;

/// <summary>Whoever drives screens, from inside a family or from a scene: both open the same popups and know the same ways.</summary>
public interface IGameController
{
    Kernel Kernel { get; }
}
