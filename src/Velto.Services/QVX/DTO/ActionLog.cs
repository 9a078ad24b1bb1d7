namespace QVX.DTO;

/// <summary>Something that the player did, for the publisher's statistics.</summary>
public readonly record struct ActionLog(
    string actionType,
    string schemaVersion,
    Dictionary<string, object?>? contents,
    string serviceUserId,
    bool activeUser,
    string[]? pageCategories,
    string pageId
)
{
    public int PageCategoriesLength => pageCategories?.Length ?? 0;
    public string? ContentsString => JsonParser.ToJson(contents);
}
