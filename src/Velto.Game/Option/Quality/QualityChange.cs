namespace Velto;

/// <summary>Another quality may change the size of the picture, which nobody should have to watch.</summary>
static class QualityChange
{
    extension(FamilyController controller)
    {
        public async Routine ChangeQualityInTheDark(QualitySettingData data, string noticeKey, Action? noticed)
        {
            controller.Publish(
                new DynamicBgEvent
                {
                    type = DynamicBgType.BLACK,
                    actionType = DynamicBgActionType.START,
                    blackBgAlpha = 1,
                    duration = 0.15f,
                }
            );
            await Wait.Seconds(0.5f);
            VeltoQualitySettingManager.Instance.UpdateQuality(data);
            await Wait.Seconds(0.2f);
            PopupRequests.PublishSimplePopup(
                controller.Kernel,
                (_, notice) =>
                {
                    notice.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                    notice.BodyText = I18nHelper.Get(noticeKey);
                    notice.ButtonType = PopupFooterButtonType.CLOSE;
                    notice.DynamicBgType = DynamicBgType.BLACK;
                },
                onClose: _ => noticed?.Invoke()
            );
        }
    }
}
