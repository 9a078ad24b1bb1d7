namespace Velto;

/// <summary>The opacity of anything that is shown.</summary>
public interface IAlphaFacade
{
    float Alpha { get; set; }
}
