using System.Xml;
using System.Xml.Linq;

namespace Core;

/// <summary>Reads texts from services that report their errors as XML.</summary>
public static class DBLevelsLoader
{
    public static void Execute(DBRequestBase request) => Host.One<Web>().Send(
        request.Parameters.Count == 0
            ? new(request.URL)
            : new(request.URL, "POST", Form(request.Parameters)) { ContentType = "application/x-www-form-urlencoded" },
        reply => request.Callback(new(reply.Text, reply.Error ?? ErrorIn(reply.Text))));

    static string Form(Dictionary<string, string> parameters) =>
        string.Join('&', parameters.Select(static field => $"{Uri.EscapeDataString(field.Key)}={Uri.EscapeDataString(field.Value)}"));

    /// <summary>The message of a reply whose root says status="error"; a reply that is no XML is an error too.</summary>
    static string? ErrorIn(string text)
    {
        try
        {
            var root = XDocument.Parse(text).Root!;
            return (string?)root.Attribute("status") == "error" ? (string?)root.Attribute("msg") ?? "The service reports an error." : null;
        }
        catch (XmlException exception)
        {
            return exception.Message;
        }
    }
}
