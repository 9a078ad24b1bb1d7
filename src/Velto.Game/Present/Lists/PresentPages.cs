namespace Velto;

/// <summary>Tells where a list of presents ends.</summary>
public static class PresentPages
{
    extension(IUserPresentTabData? page)
    {
        /// <summary>A page that isn't full has none after it.</summary>
        public bool IsLast => page?.Presents is not { Count: >= VeltoConfig.PRESENT_PAGE_SIZE };
    }
}
