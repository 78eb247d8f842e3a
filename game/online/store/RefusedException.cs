namespace Orvane;

/// <summary>A request that the server does not grant, with the number by which it names the reason.</summary>
sealed class RefusedException(int code, string message) : Exception(message)
{
    public int Code => code;
}
