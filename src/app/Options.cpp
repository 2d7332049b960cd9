/*
 * Turns the words of the command line into Options, and writes the help text. Parse goes through
 * the words once from left to right, and an option that needs a value takes the word after it;
 * when an option is repeated, the last value counts. Numbers and scene names are checked on the
 * way, and the first mistake ends the parsing with an engine::Error. The scenes that are accepted
 * and those that Help lists both come from FirstScenes, so the two agree.
 */
#include "app/Options.h"

#include <algorithm>
#include <charconv>
#include <concepts>
#include <limits>
#include <utility>

#include "app/SceneContext.h"
#include "engine/base/Errors.h"

namespace app {
namespace {

template <std::integral Number>
Number Read(const std::string& option, const std::string& text) {
  Number number{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  // The whole text must be a number: "12x" stops at the x, "" and "+5" fail at once, and "-3" can
  // be read as an int but is refused as negative. A number too large for the type is reported as
  // an error, not wrapped round.
  if (error != std::errc{} || end != text.data() + text.size() || std::cmp_less(number, 0))
    throw engine::Error(option + " wants a whole number from 0 to " +
                        std::to_string(std::numeric_limits<Number>::max()) + ", not \"" + text + "\"");
  return number;
}

// Checks only names given with --scene; the default in Options does not come through here. The
// name must match letter for letter.
std::string ReadScene(const std::string& name) {
  if (!std::ranges::count(FirstScenes(), name))
    throw engine::Error("The game can't begin with a scene " + name + ". --help lists those it can.");
  return name;
}

}  // namespace

Options Options::Parse(const std::vector<std::string>& words) {
  Options options;
  for (std::size_t i = 0; i < words.size(); ++i) {
    const std::string& word = words[i];
    const auto value = [&]() -> const std::string& {
      // Moves i onto the value, so that the loop does not take it for an option next. word still
      // refers to the option, which the message needs. The next word is taken whatever it looks
      // like: "--data-dir --debug" names a folder "--debug".
      if (++i == words.size()) throw engine::Error(word + " wants a value");
      return words[i];
    };
    if (word == "--headless")
      options.IsHeadless = true;
    else if (word == "--frames")
      options.Frames = Read<int>(word, value());
    else if (word == "--screenshot")
      options.Screenshot = value();
    else if (word == "--data-dir")
      options.DataDir = value();
    else if (word == "--scene")
      options.Scene = ReadScene(value());
    else if (word == "--seed")
      options.Seed = Read<std::uint64_t>(word, value());
    else if (word == "--debug")
      options.IsDebug = true;
    else if (word == "--fly")
      options.StartsFlight = true;
    else if (word == "--tutorial")
      options.ForcesTutorial = true;
    else if (word == "--missing")
      options.ListsMissing = true;
    else if (word == "--help" || word == "-h")
      options.ShowsHelp = true;
    else if (word == "--version")
      options.ShowsVersion = true;
    else
      throw engine::Error("There is no option " + word + ". --help lists them.");
  }
  return options;
}

std::string Options::Help() {
  std::string scenes;
  for (const std::string& scene : FirstScenes()) scenes += (scenes.empty() ? "" : ", ") + scene;
  return "wickerwind [options]\n"
         "  --headless         run without window and sound, as fast as possible\n"
         "  --frames N         end after N frames\n"
         "  --screenshot FILE  write the last frame into a PNG file\n"
         "  --data-dir DIR     keep the player's files in DIR\n"
         "  --scene NAME       begin with that scene: " +
         scenes +
         "\n"
         "  --seed N           play with the same random numbers each time\n"
         "  --debug            show developers' helpers, and the log in the terminal\n"
         "  --fly              with --debug: take off at once; F lands and takes off again\n"
         "  --tutorial         give a new player the lessons even with --headless or --debug\n"
         "  --missing          list promised files that are still to be made\n"
         "  --version, --help\n";
}

}  // namespace app
