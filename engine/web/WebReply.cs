using System.Text;

namespace Engine;

/// <summary>A server's answer, or the reason why there is none. The body of a refusal can be read as well.</summary>
public readonly record struct WebReply(byte[] Body, string? Error)
{
    public bool IsSuccess => Error == null;
    public string Text => Encoding.UTF8.GetString(Body);
}
