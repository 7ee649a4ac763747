using System.Diagnostics;
using System.Globalization;
using Emberway;
using Emberway.Engine;
using Emberway.Look;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
var watch = Stopwatch.StartNew();
var complaints = new List<string>();
Log.Written += (level, text) =>
{
    if (level >= LogLevel.Warning)
        complaints.Add($"{level}: {text}");
};
try
{
    if (Request.Parse(args) is not { } request)
    {
        Console.Error.WriteLine(Request.Help);
        return 2;
    }
    // The same arguments always give the same picture.
    Rng.FirstSeed = 1;
    Rng.Reset();
    GameContent.Open();
    if (request.Kind == "album")
        return Album.Write(request.Name, request.More) ? 0 : 1;
    if (request.Kind == "list")
    {
        Gallery.List(request.Name);
        return 0;
    }
    if (request.File == "")
    {
        Studio.Open(request);
        return 0;
    }
    var picture = Studio.Take(request);
    Png.Write(request.File, picture);
    Console.WriteLine($"{request.File}: {picture.Width} x {picture.Height}, {watch.ElapsedMilliseconds} ms");
    return 0;
}
catch (Exception error) when (error is ContentException or LookException or InvalidOperationException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
finally
{
    foreach (var line in complaints.Distinct())
        Console.Error.WriteLine(line);
}
