namespace Velto;

// A hunt has no lobby and no end yet: whoever began one could never leave its last picture.
public sealed class HuntLaterEvent;
