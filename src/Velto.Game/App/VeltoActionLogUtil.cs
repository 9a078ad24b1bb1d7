using QVX;
using QVX.DTO;

namespace Velto;

/// <summary>Reports to the maker when players download all assets, or decide against it.</summary>
public static class VeltoActionLogUtil
{
    public static void TutorialPartialDLPackageLog(bool isEnd) => Send("tutorial_start", "part_package", isEnd ? "end" : "start");

    /// <summary>Without a value: the player is being asked.</summary>
    public static void TutorialFullDLPackageLog(bool? isEnd) =>
        Send(
            "tutorial_end",
            "full_package",
            isEnd switch
            {
                null => "confirm",
                true => "end",
                false => "start",
            }
        );

    public static void OptionDLPackageLog(bool isEnd) => Send("config", "full_package", isEnd ? "end" : "start");

    static void Send(string download, string package, string status) =>
        QVXBase.AddActionLog(
            CreateActionLog(
                "download_package",
                "1-0-0",
                new()
                {
                    ["download_type"] = download,
                    ["package_type"] = package,
                    ["download_status"] = status,
                },
                "",
                true,
                null,
                ""
            )
        );

    public static ActionLog CreateActionLog(
        string actionType,
        string schemaVersion,
        Dictionary<string, object?>? contents,
        string serviceUserId,
        bool activeUser,
        string[]? pageCategories,
        string pageId
    ) => new(actionType, schemaVersion, contents, serviceUserId, activeUser, pageCategories, pageId);

    /// <summary>Nothing to see: every report is in the log already.</summary>
    [Spare]
    public static void DumpActionLog(ActionLog actionLog) { }
}
