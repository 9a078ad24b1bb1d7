namespace Velto;

/// <summary>The door to the battle's world.</summary>
public class InGameWorldFacade : InGameModuleFacadeBase
{
    public InGameUser? GetMyUser() => Object.AllBelow<InGameUser>().FirstOrDefault(static user => user.IsMyUser);
}
