namespace Velto;

/// <summary>Who is told of the button below a list of friends.</summary>
public interface IFriendBaseListViewDelegate
{
    void OnExecuteFunction();
}
