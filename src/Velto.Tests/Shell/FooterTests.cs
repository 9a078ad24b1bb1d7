using Velto.Workshop;

namespace Velto.Tests;

public class FooterTests : EngineTest
{
    [Fact]
    public void ButtonsChangeTheScreenAndTheMapOpensTheShortcut()
    {
        var footer = ScreenStage.Open<FooterViewModel>();
        var heard = new List<string>();
        Engine.Kernel.Events.OnEvent<ContentChangeEvent>().Subscribe(e => heard.Add($"{e.state} {e.content}"));
        Engine.Kernel.Events.OnEvent<QuestShortcutEvent>().Subscribe(e => heard.Add($"shortcut {e.type}"));
        Engine.Kernel.Events.OnEvent<OutGameChatEvent>().Subscribe(e => heard.Add($"chat {(e.IsChatButton ? e.TabType : "closed")}"));
        footer.Tap("Guild");
        footer.Tap("Quest");
        footer.Tap("Chat");
        Assert.Equal(["chat closed", "shortcut CLOSE", "START Guild", "chat closed", "shortcut TOGGLE", "chat GUILD"], heard);
    }

    [Theory]
    [InlineData(OutGameContentsType.WeaponEvolution, OutGameContentsType.CultivationMenu)]
    [InlineData(OutGameContentsType.GachaTop, OutGameContentsType.GachaDetail)]
    [InlineData(OutGameContentsType.GachaResult, OutGameContentsType.GachaDetail)]
    [InlineData(OutGameContentsType.Quest, OutGameContentsType.Map)]
    [InlineData(OutGameContentsType.Home, OutGameContentsType.Home)]
    [InlineData(OutGameContentsType.Present, null)]
    public void TheButtonOfTheOpenScreenShines(OutGameContentsType content, OutGameContentsType? selected)
    {
        var footer = ScreenStage.Open<FooterViewModel>(vm => vm.CurrentContent = content);
        Assert.Equal(selected, ((FooterView)footer.Shown).ButtonList.SingleOrDefault(static button => button.IsSelected)?.ContentType);
    }

    [Fact]
    public void RequestsForHelpTakeTheChatButtonForTwoMinutes()
    {
        var footer = ScreenStage.Open<FooterViewModel>();
        Engine.Kernel.Events.Publish(
            new FooterChatIconNotiEvent
            {
                Notification = new()
                {
                    [ChatTabType.HELP] = 3,
                    [ChatTabType.PRIVATE] = 1,
                    [ChatTabType.GROUP] = 2,
                    [ChatTabType.GUILD] = 4,
                    [ChatTabType.All] = 99,
                },
            }
        );
        footer.See(new("3", "ChatFooterIcon"));
        Engine.TurnSeconds(119);
        footer.See(new("3", "ChatFooterIcon"));
        Engine.TurnSeconds(2);
        footer.See(new("7", "ChatFooterIcon"));
    }
}
