namespace Velto;

/// <summary>Joins the chat's panel to the battle.</summary>
public class BattleChatView : BattleChatViewBase
{
    InGameChat _chat => Object.Get<InGameChat>()!;

    protected override void AfterBind()
    {
        _chat.sendStamp += ExecuteSendBattleStamp;
        _chat.sendPhrase += ExecuteSendPhrase;
    }

    protected override void IsEnableChanged(bool value) => _chat.IsEnableChanged(value);

    protected override void PhraseListChanged(string[]? value) => _chat.SetupPhraseButton(value ?? []);

    protected override void OnPublishBattleMessageDataOnAdd(ChatMessageData item) => _chat.ShowStampOnUser(item);

    protected override void BattleStampsOnAdd(string item) => _chat.SetupStampButton(item, ExecuteBattleStampLoaded);
}
