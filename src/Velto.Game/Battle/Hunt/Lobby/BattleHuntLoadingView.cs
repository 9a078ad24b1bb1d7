namespace Velto;

/// <summary>Opens and closes the lobby of a hunt, and keeps it up to date while the battle loads behind it.</summary>
public class BattleHuntLoadingView : BattleHuntLoadingViewBase
{
    [Scene]
    SceneObject _background;

    [Scene]
    InGameHuntCharacterContent _charaContent;

    [Scene]
    InGameHuntLoadingFooter _footer;

    [Scene]
    InGameHuntChatContent _chatContent;

    [Scene]
    InGameHuntLoadingHeader _header;
    readonly List<IDisposable> _bindings = [];

    protected override void IsActiveChanged(bool value)
    {
        if (!value)
        {
            Run(FinishHuntLoading());
            return;
        }
        CoverField(true);
        _background.Active = true;
        _charaContent.Object.Active = true;
        _footer.Object.Active = true;
        _chatContent.Object.Active = true;
        _header.Object.Active = true;
        // What was put into the hidden panel has no places yet.
        PhraseDataListChanged(BattleHuntLoading?.PhraseDataList);
    }

    protected override void PhraseDataListChanged(IUserPhraseData[]? value)
    {
        if (value is not null && _chatContent.IsRunning)
            _chatContent.Setup(value, ExecuteHuntLoadingSendPhrase);
    }

    protected override void RemainingSecChanged(int value)
    {
        if (value >= 0)
            _header.UpdateRemainingTime(value);
    }

    protected override void LoadingVMChanged(LoadingViewModel? value)
    {
        if (value is null)
            return;
        _bindings.ForEach(static binding => binding.Dispose());
        _bindings.Clear();
        _bindings.Add(value.GenericProgressProperty.Bind(_footer.UpdateGauge, onlyWhenChanged: true).EndWith(this));
        _bindings.Add(value.CurrentStatusMessageProperty.Bind(_footer.UpdateMessage, onlyWhenChanged: true).EndWith(this));
    }

    protected override void CharaCreateInfosOnAdd(InGameHuntLoadingCharaCreateInfo item) => _charaContent.OnAddedCharaCreateInfo(item);

    protected override void CharaCreateInfosOnRemove(InGameHuntLoadingCharaCreateInfo item) => _charaContent.OnRemovedCharaCretaeInfo(item);

    protected override void OnPublishMessageDataOnAdd(ChatMessageData item) =>
        _charaContent.OnPublishPhraseMessage(item.Message, item.UserId);

    static void CoverField(bool isCovered)
    {
        if (InGameView.HasInstance)
            InGameView.World.SetCovered(isCovered);
    }

    async Routine FinishHuntLoading()
    {
        await Answer.To(_chatContent.Hide);
        _chatContent.Object.Active = false;
        await Answer.To(_header.Hide);
        _header.Object.Active = false;
        await _charaContent.OnFinishedHuntLoading();
        // While all is dark: what is drawn for the first time takes its while.
        CoverField(false);
        _charaContent.Object.Active = _background.Active = _footer.Object.Active = false;
        ExecuteHuntLoadingComplete();
    }
}
