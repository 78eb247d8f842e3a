using ContentBuilder.Levels;
using LevelTool;

// Works on the levels of the project in which it is run.
Order order;
try
{
    order = Order.Read(args);
}
catch (FormatException exception)
{
    Console.Error.WriteLine($"{exception.Message}\n\n{Order.Help}");
    return 2;
}
try
{
    var levels = LevelFile.ReadAll("content/levels/boards", order.Includes);
    return order.Command switch
    {
        "check" => Check.Run(levels, order),
        "tune" => Tune.Run(levels, order),
        "waits" => Waits.Run(levels, order),
        _ => Sheet.Run(levels, order),
    };
}
catch (SourceException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
