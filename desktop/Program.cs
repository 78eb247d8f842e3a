using Desktop;

try
{
    using var session = new Session(args);
    session.Run();
    return 0;
}
catch (PlatformNotSupportedException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
