using Engine;

namespace Tests;

public sealed class LogPrinterTests
{
    [Fact]
    public void A_program_goes_on_when_nobody_reads_what_it_prints()
    {
        using var test = new TestHost();
        using var reader = new ManualResetEventSlim();
        using var printer = new LogPrinter(() => new FullPipe(reader));
        test.Host.Logged += printer.Write;
        for (var i = 0; i < 5000; i++) Log.Info("More than anybody reads.");
        reader.Set();
    }

    [Fact]
    public void All_is_printed_before_the_program_ends()
    {
        using var test = new TestHost();
        var output = new StringWriter();
        using (var printer = new LogPrinter(() => output))
        {
            test.Host.Logged += printer.Write;
            Log.Warning("one");
            Log.Info("two");
        }
        Assert.Equal(["Warning: one", "Info: two"], output.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries));
    }

    sealed class FullPipe(ManualResetEventSlim reader) : StringWriter
    {
        public override void WriteLine(string? value) => reader.Wait();
    }
}
