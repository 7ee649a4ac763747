# Shared by play and check: finds out what the machine lacks and installs it where that is allowed.

need_sdk() {
  if ! command -v dotnet >/dev/null; then
    echo "The .NET SDK is missing. Install version 10 from your system's packages or from dot.net, then run this again." >&2
    exit 1
  fi
  dotnet --version >/dev/null 2>&1 || { dotnet --version >&2 || true; exit 1; }
  export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
}

has_library() { { ldconfig -p 2>/dev/null || /sbin/ldconfig -p; } | grep "$1" >/dev/null; }

# need_packages what-for package...
need_packages() {
  local purpose=$1; shift
  [ $# -gt 0 ] || return 0
  if [ "$(id -u)" = 0 ] && command -v apt-get >/dev/null; then
    echo "Installing $purpose: $*"
    { apt-get update -q && DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends "$@"; } </dev/null >/tmp/emberway-setup.log 2>&1 && return 0
    tail -n 5 /tmp/emberway-setup.log >&2
  fi
  echo "Missing $purpose. On Debian and its relatives: sudo apt-get install $*" >&2
  return 1
}

# Windows and macOS bring all of this along.
need_display_and_sound() {
  [ "$(uname -s)" = Linux ] || return 0
  local missing=()
  has_library 'libGL\.so\.1' || missing+=(libgl1 libglx-mesa0 libgl1-mesa-dri)
  has_library 'libX11\.so\.6' || missing+=(libx11-6)
  has_library 'libXrandr\.so\.2' || missing+=(libxrandr2)
  has_library 'libXinerama\.so\.1' || missing+=(libxinerama1)
  has_library 'libXcursor\.so\.1' || missing+=(libxcursor1)
  has_library 'libXi\.so\.6' || missing+=(libxi6)
  # Newer releases have the second name.
  has_library 'libasound\.so\.2' || missing+=("$(apt-cache show libasound2t64 >/dev/null 2>&1 && echo libasound2t64 || echo libasound2)")
  need_packages "display and sound libraries" ${missing[@]+"${missing[@]}"}
}

need_virtual_screen() {
  [ "$(uname -s)" = Linux ] && ! command -v Xvfb >/dev/null || return 0
  need_packages "a virtual screen" xvfb
}
