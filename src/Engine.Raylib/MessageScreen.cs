using System.Text;
using Raylib_cs;
using Window = Raylib_cs.Raylib;

namespace Emberway.Engine.Raylib;

/// <summary>Shows the player why the game can't continue. It uses none of the game's content, which may be the cause of the error.</summary>
public static class MessageScreen
{
    const int Margin = 20;
    const int LetterSize = 20;

    public static void Show(GameWindow window, string title, string reason)
    {
        // An interrupted frame leaves its settings behind: letters would be solid blocks, or drawn into a texture that nobody sees.
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Window.GetRenderWidth(), Window.GetRenderHeight());
        while (!Window.WindowShouldClose() && !Window.IsKeyPressed(KeyboardKey.Escape))
        {
            window.Measure();
            var width = Window.GetRenderWidth() - 2 * Margin;
            Window.BeginDrawing();
            Window.ClearBackground(new Raylib_cs.Color(31, 20, 25, 255));
            Window.DrawText(title, Margin, Margin, TitleSize(title, width), Raylib_cs.Color.Gold);
            Window.DrawText(Wrap($"{reason}\n\nEscape closes the window.", width), Margin, Margin + LetterSize * 3, LetterSize, Raylib_cs.Color.RayWhite);
            Window.EndDrawing();
        }
    }

    static int TitleSize(string title, int width)
    {
        var size = LetterSize * 3 / 2;
        while (size > LetterSize && Window.MeasureText(title, size) > width)
            size--;
        return size;
    }

    /// <summary>Breaks lines between words, and inside words that are longer than a line, such as paths.</summary>
    static string Wrap(string text, int width)
    {
        var wrapped = new StringBuilder();
        foreach (var line in text.Split('\n'))
        {
            var start = 0;
            while (start < line.Length)
            {
                var length = line.Length - start;
                while (length > 1 && Window.MeasureText(line.Substring(start, length), LetterSize) > width)
                    length--;
                if (start + length < line.Length && line.LastIndexOf(' ', start + length - 1, length) is > 0 and var space && space > start)
                    length = space - start + 1;
                wrapped.Append(line, start, length).Append('\n');
                start += length;
            }
            if (line.Length == 0)
                wrapped.Append('\n');
        }
        return wrapped.ToString();
    }
}
