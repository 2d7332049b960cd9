#include <fcntl.h>
#include <unistd.h>

#include <csignal>
#include <cstdio>
#include <exception>

#include "app/composition/Application.h"
#include "content/Check.h"
#include "engine/base/TerminalLog.h"
#include "engine/render/Window.h"

// A script may have closed them. Then the files that are opened next would get their numbers, and the log
// would be written into a saved game.
static void OpenClosedStreams() {
  for (const int stream : {STDIN_FILENO, STDOUT_FILENO, STDERR_FILENO})
    if (::fcntl(stream, F_GETFD) < 0) ::open("/dev/null", O_RDWR);  // gets the lowest free number: this one
}

int main(int count, char** words) {
  OpenClosedStreams();

  // What reads the log, or a server, may end while something is written to it. By default that signal ends
  // the game. It has a handler because a browser that the game opens would inherit SIG_IGN.
  std::signal(SIGPIPE, [](int) {});

  app::Options options;
  bool isStarted = false;
  try {
    options = app::Options::Parse({words + 1, words + count});
    if (options.ShowsHelp) return std::fputs(app::Options::Help().c_str(), stdout), 0;
    if (options.ShowsVersion) return std::puts("Wickerwind " WICKERWIND_VERSION), 0;
    if (options.ListsMissing) {
      for (const std::string& name : content::MissingFiles()) std::puts(name.c_str());
      return 0;
    }

    // Players need no line for each thing that happens in the game.
    if (!options.IsHeadless && !options.IsDebug) engine::KeepInfoOffTheTerminal();
    isStarted = true;
    app::Application(options).Run();
    return 0;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    // Started from an icon, the game has no terminal that would show the error.
    if (isStarted && !options.IsHeadless) engine::render::ShowLastWords("Wickerwind", error.what());
    return 1;
  }
}
