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
        default:
            Console.Error.WriteLine(
                """
                Forge                     makes everything that has changed, into assets/
                Forge sheet NAME out.png  draws a contact sheet of a model or a family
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
