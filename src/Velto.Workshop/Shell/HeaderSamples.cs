namespace Velto.Workshop;

static class HeaderSamples
{
    [Sample]
    static void Usual(HeaderViewModel vm)
    {
        (vm.UserName, vm.RankCount, vm.MaxExpCount, vm.CurrentExpCount) = ("Mirelle", 128, 1000, 640);
        (vm.CurrentStamina, vm.MaxStamina, vm.StaminaTime) = (86, 120, "17:08");
        (vm.StoneCount, vm.GoldCount) = (4250, 1_286_430);
    }

    [Sample]
    static void Overfull(HeaderViewModel vm)
    {
        Usual(vm);
        (vm.UserName, vm.RankCount, vm.CurrentStamina, vm.StaminaTime, vm.IsExchangeable) = ("Alexandria the Wide", 7, 999, "", true);
    }
}
