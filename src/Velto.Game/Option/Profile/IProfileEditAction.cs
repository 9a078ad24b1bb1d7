namespace Velto;

/// <summary>What a player changes on his own profile.</summary>
public interface IProfileEditAction
{
    void OnChangeUserName();
    void OnUpdateComment(string comment);
}
