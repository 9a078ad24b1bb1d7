namespace Vessa;

/// <summary>How far the load of a bundle is; Cancel when nobody wanted it any more.</summary>
public enum LoadStaus
{
    NotStart,
    Loading,
    Complete,
    Error,
    Cancel,
}
