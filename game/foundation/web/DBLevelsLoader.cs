using System.Xml;
using System.Xml.Linq;

namespace Core;

/// <summary>Reads texts from services that report their errors as XML.</summary>
public static class DBLevelsLoader
{
    public static void Execute(DBRequestBase request) => Host.One<Web>().Send(
        GetWebRequest(request) with { Headers = request.Headers, Patience = request.Patience },
        reply => request.Callback(new(reply.Text, reply.Error ?? ErrorIn(reply.Text))));

    static WebRequest GetWebRequest(DBRequestBase request) =>
        request.Parameters.Count == 0 ? new(request.URL) : WebRequest.Form(request.URL, request.Parameters);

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
