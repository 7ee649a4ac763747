using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>
/// Counts all presses of the main mouse button, and on some desktops remembers their places. The window library only reports the button's state once a
/// frame, so shorter taps, as touchpads make them, would be lost.
/// </summary>
abstract partial class ClickCounter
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

    /// <summary>
    /// Where a press, the first being 0, and its release were made, in pixels of the desktop; null for what isn't known. After a slow frame the mouse may be
    /// elsewhere.
    /// </summary>
    public virtual (Vector2? Press, Vector2? Release) PlacesOf(int press) => default;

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

    /// <summary>Listens to the mouse devices over its own connection, in a thread that asks for the mouse's place at each press and release.</summary>
    sealed unsafe partial class X11 : ClickCounter
    {
        const int AllMasterDevices = 1;
        const int RawButtonPress = 15;
        const int RawButtonRelease = 16;
        const int GenericEvent = 35;

        static nint listener;

        readonly nint display;
        readonly int extension;
        readonly int mainButton = 1;

        /// <summary>The places of the latest presses, each at the remainder of its number.</summary>
        readonly (Vector2? Press, Vector2? Release)[] places = new (Vector2?, Vector2?)[32];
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
            // Earlier versions are silent about the release, which belongs to the window.
            var (major, minor) = (2, 1);
            XIQueryVersion(display, ref major, ref minor);
            var bits = stackalloc byte[] { 0, 1 << (RawButtonPress - 8), 1 << (RawButtonRelease - 16) };
            var mask = new Mask
            {
                Device = AllMasterDevices,
                Length = 3,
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
            listener = display;
            XSetIOErrorHandler(&ScreenHasGone);
            new Thread(Listen) { IsBackground = true, Name = "Clicks" }.Start();
        }

        public override int Read()
        {
            lock (places)
                return count;
        }

        public override (Vector2? Press, Vector2? Release) PlacesOf(int press)
        {
            lock (places)
                return press >= 0 && press < count && press >= count - places.Length ? places[press % places.Length] : default;
        }

        void Listen()
        {
            while (true)
            {
                Event item;
                XNextEvent(display, &item);
                if (item.Type != GenericEvent || item.Extension != extension || XGetEventData(display, &item) == 0)
                    continue;
                if (item.Data->Button == mainButton)
                    Note(item.Kind == RawButtonPress);
                XFreeEventData(display, &item);
            }
        }

        void Note(bool pressed)
        {
            XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out _);
            lock (places)
            {
                if (pressed)
                    places[count++ % places.Length] = (new Vector2(x, y), null);
                else if (count > 0)
                    places[(count - 1) % places.Length].Release = new Vector2(x, y);
            }
        }

        /// <summary>The program ends when this returns. Only the window's own connection may do that, since the game could be saving meanwhile.</summary>
        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
        static int ScreenHasGone(nint connection)
        {
            if (connection == listener)
                Thread.Sleep(Timeout.Infinite);
            return 0;
        }

        const string Screen = "libX11.so.6";
        const string Mice = "libXi.so.6";

        [LibraryImport(Screen)]
        private static partial nint XOpenDisplay(nint name);

        [LibraryImport(Screen)]
        private static partial nint XDefaultRootWindow(nint display);

        [LibraryImport(Screen, StringMarshalling = StringMarshalling.Utf8)]
        private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);

        [LibraryImport(Screen)]
        private static partial int XGetPointerMapping(nint display, byte* order, int length);

        [LibraryImport(Screen)]
        private static partial int XSync(nint display, int discard);

        [LibraryImport(Screen)]
        private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

        [LibraryImport(Screen)]
        private static partial int XQueryPointer(
            nint display,
            nint window,
            out nint root,
            out nint child,
            out int x,
            out int y,
            out int windowX,
            out int windowY,
            out uint buttons
        );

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
