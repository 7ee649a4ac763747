using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>
/// Counts all presses of the main mouse button. The window library only reports the button's state once a frame, so shorter taps, as touchpads make
/// them, would be lost.
/// </summary>
abstract partial class ClickCounter : IDisposable
{
    public static ClickCounter Create()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                return new Windows();
            if (OperatingSystem.IsMacOS())
                return new Mac();
            return new X11();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException or InvalidOperationException)
        {
            Log.Warning($"Very short taps may be missed: {error.Message}");
            return new None();
        }
    }

    /// <summary>The number of presses since the counter was created.</summary>
    public abstract int Read();

    public virtual void Dispose() { }

    sealed class None : ClickCounter
    {
        public override int Read() => 0;
    }

    sealed partial class Windows : ClickCounter
    {
        const int ButtonsSwapped = 23;

        int count;

        /// <summary>The lowest bit is set when the key was pressed since the last call.</summary>
        public override int Read() => count += GetAsyncKeyState(GetSystemMetrics(ButtonsSwapped) != 0 ? 2 : 1) & 1;

        [LibraryImport("user32")]
        private static partial short GetAsyncKeyState(int key);

        [LibraryImport("user32")]
        private static partial int GetSystemMetrics(int index);
    }

    sealed partial class Mac : ClickCounter
    {
        const int WholeSession = 0;
        const int LeftMouseDown = 1;

        readonly uint start = CGEventSourceCounterForEventType(WholeSession, LeftMouseDown);

        public override int Read() => (int)(CGEventSourceCounterForEventType(WholeSession, LeftMouseDown) - start);

        [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
        private static partial uint CGEventSourceCounterForEventType(int state, int type);
    }

    /// <summary>Listens to the mouse devices over its own connection.</summary>
    sealed unsafe partial class X11 : ClickCounter
    {
        const int AllMasterDevices = 1;
        const int RawButtonPress = 15;
        const int GenericEvent = 35;

        readonly nint display;
        readonly int extension;
        readonly int mainButton = 1;
        int count;

        [StructLayout(LayoutKind.Sequential)]
        struct Event
        {
            public int Type;
            public nuint Serial;
            public int Sent;
            public nint Display;
            public int Extension;
            public int Kind;
            public uint Cookie;
            public RawEvent* Data;
            public fixed long Rest[18];
        }

        [StructLayout(LayoutKind.Sequential)]
        struct RawEvent
        {
            public int Type;
            public nuint Serial;
            public int Sent;
            public nint Display;
            public int Extension;
            public int Kind;
            public nuint Time;
            public int Device;
            public int Source;
            public int Button;
        }

        [StructLayout(LayoutKind.Sequential)]
        struct Mask
        {
            public int Device;
            public int Length;
            public byte* Bits;
        }

        public X11()
        {
            display = XOpenDisplay(0);
            if (display == 0 || XQueryExtension(display, "XInputExtension", out extension, out _, out _) == 0)
                throw new InvalidOperationException("the screen doesn't tell about its mice");
            var (major, minor) = (2, 0);
            XIQueryVersion(display, ref major, ref minor);
            var bits = stackalloc byte[] { 0, 1 << (RawButtonPress - 8) };
            var mask = new Mask
            {
                Device = AllMasterDevices,
                Length = 2,
                Bits = bits,
            };
            XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            XSync(display, 0);
            var order = stackalloc byte[32];
            for (var i = XGetPointerMapping(display, order, 32) - 1; i >= 0; i--)
            {
                if (order[i] == 1)
                    mainButton = i + 1;
            }
        }

        public override int Read()
        {
            while (XPending(display) > 0)
            {
                Event item;
                XNextEvent(display, &item);
                if (item.Type != GenericEvent || item.Extension != extension || XGetEventData(display, &item) == 0)
                    continue;
                if (item.Kind == RawButtonPress && item.Data->Button == mainButton)
                    count++;
                XFreeEventData(display, &item);
            }
            return count;
        }

        public override void Dispose() => XCloseDisplay(display);

        const string Screen = "libX11.so.6";
        const string Mice = "libXi.so.6";

        [LibraryImport(Screen)]
        private static partial nint XOpenDisplay(nint name);

        [LibraryImport(Screen)]
        private static partial int XCloseDisplay(nint display);

        [LibraryImport(Screen)]
        private static partial nint XDefaultRootWindow(nint display);

        [LibraryImport(Screen, StringMarshalling = StringMarshalling.Utf8)]
        private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);

        [LibraryImport(Screen)]
        private static partial int XGetPointerMapping(nint display, byte* order, int length);

        [LibraryImport(Screen)]
        private static partial int XSync(nint display, int discard);

        [LibraryImport(Screen)]
        private static partial int XPending(nint display);

        [LibraryImport(Screen)]
        private static partial int XNextEvent(nint display, Event* item);

        [LibraryImport(Screen)]
        private static partial int XGetEventData(nint display, Event* item);

        [LibraryImport(Screen)]
        private static partial void XFreeEventData(nint display, Event* item);

        [LibraryImport(Mice)]
        private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

        [LibraryImport(Mice)]
        private static partial int XISelectEvents(nint display, nint window, Mask* masks, int count);
    }
}
