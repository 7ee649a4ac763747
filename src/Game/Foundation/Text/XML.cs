using System.Xml;
using System.Xml.Serialization;

namespace Emberway.Utils;

/// <summary>
/// Stores records as XML files, encrypted like saves on request. Files are replaced only when they are complete, and are never decrypted on disk.
/// </summary>
public static class XML
{
    /// <summary>Empty when the file doesn't exist.</summary>
    public static string ReadAllText(string path) => File.Exists(path) ? SafeFile.Read(path) : "";

    public static void WriteAllText(string path, string content) => SafeFile.Write(path, content);

    public static void EncryptXML(string path) => WriteAllText(path, ReadAllText(path).EncryptString());

    public static void DecryptXML(string path) => WriteAllText(path, ReadAllText(path).DecryptString());

    public static void SaveXMLAs<T>(T item, string path, bool encryptXML)
    {
        using var text = new StringWriter();
        using (var document = XmlWriter.Create(text, new XmlWriterSettings { Indent = true, OmitXmlDeclaration = true }))
            new XmlSerializer(typeof(T)).Serialize(document, item);
        WriteAllText(path, encryptXML ? text.ToString().EncryptString() : text.ToString());
    }

    /// <summary>A new record when the file doesn't exist.</summary>
    public static T? LoadXMLAs<T>(string path, bool decryptXML)
        where T : class, new() => ReadAllText(path) is { Length: > 0 } text ? Parse<T>(text, decryptXML) : new T();

    public static T? LoadXMLAsFromResources<T>(string path, bool decryptXML)
        where T : class => Resources.ReadText(path) is { } text ? Parse<T>(text, decryptXML) : null;

    /// <summary>Null when the document contains another type of record.</summary>
    static T? Parse<T>(string text, bool decrypt)
        where T : class
    {
        using var reader = XmlReader.Create(new StringReader(decrypt ? text.DecryptString() : text));
        var serializer = new XmlSerializer(typeof(T));
        return serializer.CanDeserialize(reader) ? serializer.Deserialize(reader) as T : null;
    }
}
