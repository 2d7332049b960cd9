#include <cstdio>
#include <exception>

#include "app/composition/Application.h"
#include "content/Check.h"

int main(int count, char** words) {
  try {
    const app::Options options = app::Options::Parse({words + 1, words + count});
    if (options.ShowsHelp) return std::fputs(app::Options::Help().c_str(), stdout), 0;
    if (options.ShowsVersion) return std::puts("Wickerwind " WICKERWIND_VERSION), 0;

    app::Application game(options);
    if (options.ListsMissing) {
      for (const std::string_view name : game.Systems().Missing())
        std::printf("system %.*s\n", static_cast<int>(name.size()), name.data());
      for (const std::string& name : content::MissingFiles()) std::printf("file %s\n", name.c_str());
      return 0;
    }
    return game.Run() ? 0 : 1;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
  }
}
