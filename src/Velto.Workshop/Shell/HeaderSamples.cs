namespace Velto.Workshop;

static class HeaderSamples
{
    [Sample]
    static void Usual(HeaderViewModel vm)
    {
        vm.UserName = "Mirelle";
        vm.RankCount = 128;
        vm.MaxExpCount = 1000;
        vm.CurrentExpCount = 640;
        vm.CurrentStamina = 86;
        vm.MaxStamina = 120;
        vm.StaminaTime = "17:08";
        vm.StoneCount = 4250;
        vm.GoldCount = 1_286_430;
    }

    [Sample]
    static void Overfull(HeaderViewModel vm)
    {
        Usual(vm);
        vm.UserName = "Alexandria the Wide";
        vm.RankCount = 7;
        vm.CurrentStamina = 999;
        vm.StaminaTime = "";
        vm.IsExchangeable = true;
    }
}
