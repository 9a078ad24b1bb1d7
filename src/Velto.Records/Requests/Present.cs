namespace Velto;

public sealed class PresentListRequestDto(PresentListQueriesDto[] queries, int sequence)
    : UserDataRequestDto("present.list", [queries], sequence);

public sealed class PresentOpenPackageRequestDto(string tab, PresentOpenPackageFilterDto filter, int sequence)
    : UserDataRequestDto("present.openPackage", [tab, filter], sequence);

public sealed class PresentOpenRequestDto(string user_present_id, int sequence)
    : UserDataRequestDto("present.open", [user_present_id], sequence);

[ApiRecord]
public sealed partial class PresentListQueriesDto
{
    public string tab;
    public int page;
    public PresentListFilterDto filter;
}

[ApiRecord]
public sealed partial class PresentListFilterDto
{
    public string category;
    public List<string> position;
    public List<string> rarity;
    public List<string> attribute;
}

[ApiRecord]
public sealed partial class PresentOpenPackageFilterDto
{
    public string category;
    public List<string> position;
    public List<string> rarity;
    public List<string> attribute;
}
