namespace Velto;

/// <summary>What the player changes in the editable block of his profile.</summary>
[Spare]
public interface IMyProfileInformationAction
{
    void OnChangeUserName();
    void OnUpdateComment(string comment);
}
