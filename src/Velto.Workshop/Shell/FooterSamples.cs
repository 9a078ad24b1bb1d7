namespace Velto.Workshop;

static class FooterSamples
{
    [Sample]
    static void Home(FooterViewModel vm)
    {
        vm.CurrentContent = OutGameContentsType.Home;
        vm.ChatIconData = new() { NormalNotiCount = 12 };
    }

    [Sample]
    static void HelpWanted(FooterViewModel vm)
    {
        vm.CurrentContent = OutGameContentsType.WeaponEnhance;
        vm.IsActiveNoti = true;
        vm.ChatIconData = new() { Type = ChatFooterIconType.HELP, HelpNotiCount = 3 };
    }
}
