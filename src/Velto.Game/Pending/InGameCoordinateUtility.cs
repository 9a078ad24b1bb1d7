namespace Velto;

public static partial class InGameCoordinateUtility
{
    public static bool TryGetUserHeight(string battleUserId, out float result) => throw new NotSupportedException("Not built yet.");
}
