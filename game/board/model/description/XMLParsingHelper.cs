using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Loc.Models.Levels;

/// <summary>Attributes of XML elements as values; an attribute that is missing gives the default, a wrong one throws.</summary>
public static class XMLParsingHelper
{
    public static int ParseIntAttr(XElement element, string name, int otherwise = 0) =>
        element.Attribute(name) is { } attribute ? int.Parse(attribute.Value, CultureInfo.InvariantCulture) : otherwise;

    [Spare] public static float ParseFloatAttr(XElement element, string name, float otherwise = 0) =>
        element.Attribute(name) is { } attribute ? float.Parse(attribute.Value, CultureInfo.InvariantCulture) : otherwise;

    /// <summary>True or false in any letter case.</summary>
    public static bool ParseBoolAttr(XElement element, string name, bool otherwise = false) =>
        element.Attribute(name) is { } attribute ? bool.Parse(attribute.Value) : otherwise;

    public static string? ParseStringAttr(XElement element, string name, string? otherwise = null) => element.Attribute(name)?.Value ?? otherwise;

    /// <summary>True for the texts "true" and "1" only.</summary>
    public static bool ParseStringBoolAttr(XElement element, string name, bool otherwise = false) =>
        element.Attribute(name) is { } attribute ? attribute.Value is "true" or "1" : otherwise;

    [Spare] public static void SetAttr(XElement element, string name, object value)
    {
        try
        {
            element.SetAttributeValue(name, value);
        }
        catch (Exception exception) when (exception is ArgumentException or XmlException)
        {
            Log.Error($"SetAttr exception, message = {exception.Message}");
        }
    }

    /// <summary>Null, after a line in the log, for a file that is missing, empty or not XML.</summary>
    [Spare] public static XDocument? GetXmlDocument(string path)
    {
        try
        {
            var text = File.Exists(path) ? File.ReadAllText(path) : "";
            if (text != "") return XDocument.Parse(text);
            Log.Error($"File for {path} does not exist!");
        }
        catch (Exception exception) when (exception is XmlException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"Could not convert text to XML, file {path} with error: {exception.Message}");
        }
        return null;
    }
}
