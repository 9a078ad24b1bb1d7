namespace Velto;

public sealed class BannerListRequestDto(string display, int sequence) : UserDataRequestDto("banner.list", [display], sequence);
