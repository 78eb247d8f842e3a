namespace Orvane;

public enum UseDiamondsCallbackResult
{
    Success = 0,
    Error = 1,
    NotEnought = 2,
}
