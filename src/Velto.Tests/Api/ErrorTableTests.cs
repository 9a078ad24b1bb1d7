namespace Velto.Tests;

public class ErrorTableTests
{
    [Theory]
    [InlineData(null, ErrorActionType.TO_TITLE, "common.errors"), InlineData("never.heard.of", ErrorActionType.TO_TITLE, "common.errors")]
    // csharpier-ignore
    [InlineData("NETWORK.TIMEOUT", ErrorActionType.TO_TITLE, "common.errors"), InlineData("network.timeout", ErrorActionType.DO_RETRY, "network.timeout")]
    [InlineData("guild.update.forbidden", ErrorActionType.RELOAD_CONTENT, "guild.update.forbidden")]
    public void EveryCodeHasAWayOut(string? code, ErrorActionType action, string row)
    {
        var found = ApiErrorUtility.GetErrorHandlingData(code);
        Assert.Equal((action, row), (found.ErrorActionType, found.ErrorCode));
    }

    [Fact]
    public void FailuresAreJudgedAsAWhole()
    {
        var refused = new ErrorData
        {
            IsInternetReachable = true,
            StatusCode = 400,
            ErrorResponse = new() { code = "present.invalid_present_id" },
        };
        Assert.Null(ApiErrorUtility.GetErrorHandlingData(new ErrorData { IsCanceled = true }));
        Assert.Equal("network.not_reachable", ApiErrorUtility.GetErrorHandlingData(new ErrorData { IsTimeout = true })!.ErrorCode);
        Assert.Equal("network.timeout", ApiErrorUtility.GetErrorHandlingData(new ErrorData { IsInternetReachable = true })!.ErrorCode);
        Assert.Equal("present.invalid_present_id", ApiErrorUtility.GetErrorHandlingData(refused)!.ErrorCode);
        Assert.True(ApiErrorUtility.IsDoAnyProcessingActionError(refused, "present.invalid_present_id"));
        Assert.False(ApiErrorUtility.IsDoAnyProcessingActionError(refused, "network.timeout"));
        Assert.Equal(54, ApiErrorUtility.ErrorHandlingDatas.Length);
    }
}
