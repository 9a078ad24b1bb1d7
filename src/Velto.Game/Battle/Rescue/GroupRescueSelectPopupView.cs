namespace Velto;

/// <summary>The frame around the groups that can be called. A tap calls one, and the popup stays.</summary>
public class GroupRescueSelectPopupView : GroupRescueSelectPopupViewBase
{
    [Scene]
    GroupRescueSelectListDataSource _dataSource;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("GROUP_RESCUE_TITLE"));
        SetupCloseButton();
        Setup();
        await Wait.Frame;
    }

    void Setup()
    {
        SetFooterButton();
        var popup = GroupRescueSelectPopup!;
        if (popup.ChatGroupDataList.Count == 0)
            Log.Error("ChatGroupDataが取得できないのでグループ一覧を表示できません");
        _dataSource.Setup([.. popup.ChatGroupDataList], popup.SelectedGroupIdList?.ToList(), OnGroupCellTappedDelegate);
    }

    void SetFooterButton() => AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);

    void OnGroupCellTappedDelegate(ChatGroupCell cell) =>
        ExecuteOnGroupSelected(new GroupRescueSelectedCellInfo(cell.GroupName, cell.GroupId));
}
