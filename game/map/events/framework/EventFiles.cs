using System.Text;

/// <summary>Keeps what events remember in enciphered files, so that nobody fills a chest with a text editor.</summary>
static class EventFiles
{
    /// <summary>Null when there is no file that can be read.</summary>
    public static T? Read<T>(string name, string key) where T : class =>
        Host.One<GameFiles>().Read(name, content => Json.Read<T>(Utilites.Decrypt(Encoding.UTF8.GetString(content), key)));

    public static void Write<T>(string name, T record, string key) =>
        Host.One<GameFiles>().WriteText(name, Utilites.Encrypt(Json.Write(record), key));
}
