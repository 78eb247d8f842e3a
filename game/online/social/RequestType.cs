namespace Orvane;

public enum RequestType
{
    Ask = 0,
    Send = 1,
}
