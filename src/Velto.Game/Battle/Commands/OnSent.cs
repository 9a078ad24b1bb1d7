namespace Velto;

/// <summary>Hears how the room took what was sent to it, or that nothing was sent.</summary>
/// <param name="isError">The room refused it. What the rules of the battle refuse is never sent, and no error.</param>
public delegate void OnSent(bool isError);

/// <inheritdoc cref="OnSent"/>
/// <param name="record">None when nothing was sent.</param>
public delegate void OnSent<in T>(bool isError, T record);
