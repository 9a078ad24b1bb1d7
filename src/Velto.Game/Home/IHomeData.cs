namespace Velto;

/// <summary>What this machine remembers of the home screen.</summary>
public interface IHomeData
{
    int LastCharacterIndex { get; }
    string LastAdvBgName { get; }
    long LastAccessDate { get; }
}
