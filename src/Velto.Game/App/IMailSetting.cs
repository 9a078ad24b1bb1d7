namespace Velto;

/// <summary>What a mail of the game says, and to whom.</summary>
public interface IMailSetting
{
    string To { get; }
    string Subject { get; }
    string Body { get; }
}
