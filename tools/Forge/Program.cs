using System.Globalization;
using Emberway.Forge;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
try
{
    var workshop = new Workshop();
    switch (args)
    {
        case []:
            return workshop.Build() ? 0 : 1;
        case ["sheet", var name, var path]:
            ContactSheet.Write(workshop.Find(name), path);
            return 0;
        case ["sheet", var name, var path, var zoom] when int.TryParse(zoom, out var pixels) && pixels > 0:
            ContactSheet.Write(workshop.Find(name), path, pixels);
            return 0;
        default:
            Console.Error.WriteLine(
                """
                Forge                            makes everything that has changed, into assets/
                Forge sheet NAME out.png [ZOOM]  draws a contact sheet of a model or a family, four times its size or as often as ZOOM says
                """
            );
            return 2;
    }
}
catch (ForgeException e)
{
    Console.Error.WriteLine($"Forge : error FORGE : {e.Message}");
    return 1;
}
