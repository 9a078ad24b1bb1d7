namespace Velto;

// The answers of a choice.
public partial class ADV3dUIManager
{
    const float AnswerPitch = 280,
        RisePerAnswer = 100,
        FirstAnswerY = 140;

    readonly List<ADV3dSelectionItemController> _selectionItems = [];

    public void ShowSelect(int count, string[] texts, string[] jumpLabel, Action? onCloseSelect)
    {
        DisableScreenTap();
        var info = _viewInfo.ShowSelectItemInfo;
        for (var i = 0; i < count; i++)
        {
            var item = _selectionItemTemplate.Create(_selectionItemContainer);
            item.SetButtonEnabled(false);
            item.SetText(texts[i]);
            item.Setup(onCloseSelect);
            item.JumpLabel = jumpLabel[i];
            item.Object.Position = new(0, (count - 1) * RisePerAnswer - i * AnswerPitch + FirstAnswerY, 0);
            item.Object.Scale = new(info.targetScale);
            item.Object.ScaleTo(1, info.duration, info.ease).Delay(i * info.delay).OnDone(() => item.SetButtonEnabled(true));
            _selectionItems.Add(item);
        }
        _selectionBg.Enabled = true;
    }

    /// <returns>Whether any answers were shown.</returns>
    public bool CloseSelect(Action? onCloseSelect)
    {
        if (_selectionItems.Count == 0)
        {
            EnableScreenTap();
            return false;
        }
        var others = 0;
        foreach (var item in _selectionItems)
        {
            // One that is still appearing must not take taps at its end.
            Tween.Stop(item.Object);
            item.SetButtonEnabled(false);
            if (item.IsSelected)
                DismissChosen(item.Object, onCloseSelect);
            else
                DismissOther(item.Object, others++);
        }
        _selectionBg.Enabled = false;
        _selectionItems.Clear();
        return true;
    }

    void DismissChosen(SceneObject item, Action? onCloseSelect)
    {
        var info = _viewInfo.HideSelectedItemInfo;
        item.FadeTo(0, info.duration, Ease.OutSine).Delay(info.delay);
        item.ScaleTo(0, info.duration, info.ease)
            .Delay(info.delay)
            .OnDone(() =>
            {
                onCloseSelect?.Invoke();
                EnableScreenTap();
                item.Destroy();
            });
    }

    void DismissOther(SceneObject item, int number)
    {
        var info = _viewInfo.HideNoSelectItemInfo;
        item.FadeTo(0, info.duration, info.ease).Delay(number * info.delay);
        item.ScaleTo(info.targetScale, info.duration, info.ease).Delay(number * info.delay).OnDone(item.Destroy);
    }
}
