namespace Velto;

/// <summary>Places to write anything out while debugging; a build that is given away writes nothing.</summary>
[Spare]
public static class ObjectExtension
{
    public static string ToJson(this object? obj, bool format = false) => "warning: this method only for debugging.";

    public static void ToJsonFile(this object? obj, bool format = false) { }
}
