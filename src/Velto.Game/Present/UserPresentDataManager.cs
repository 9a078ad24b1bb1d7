namespace Velto;

/// <summary>Reads the present box. Nothing is kept: the box changes with every visit.</summary>
public class UserPresentDataManager : AbsDataManager
{
    public UserPresentDtoConverter Converter { get; } = new();
}
