/*
 * Generates four files for a context: a lookup that gives each component its number, name and
 * record type, and a matcher that chooses entities by those numbers. WriteMatcher builds all lists
 * in one pass over the kinds and offers them to each of the four patterns, which take what they
 * have a place for. The generated matcher relies on the lookup for the numbers, their count and
 * Info.
 */
#include "Writers.h"

namespace components {
namespace {

// The enum is unscoped, so a number turns into an int by itself, as Of in the matcher expects.
constexpr std::string_view lookupHeader = R"(#pragma once

#include <array>

#include "engine/entities/ContextInfo.h"

namespace ecs {

// The numbers of the @Context@ components.
struct @Context@ComponentsLookup {
  enum : int {
@Numbers@  };
  static constexpr int TotalComponents = @Count@;
  static const std::array<std::string_view, TotalComponents> componentNames;
  static const std::array<std::string_view, TotalComponents> componentTypes;

  static const engine::entities::ContextInfo& Info();
};

}  // namespace ecs
)";

// The arrays are defined before Info, whose constant info is made from them.
constexpr std::string_view lookupSource = R"(#include "ecs/model/@Context@ComponentsLookup.h"

namespace ecs {

constexpr std::array<std::string_view, @Context@ComponentsLookup::TotalComponents>
    @Context@ComponentsLookup::componentNames{
@Names@};

constexpr std::array<std::string_view, @Context@ComponentsLookup::TotalComponents>
    @Context@ComponentsLookup::componentTypes{
@Records@};

const engine::entities::ContextInfo& @Context@ComponentsLookup::Info() {
  static constexpr engine::entities::ContextInfo info{"@Context@", componentNames, componentTypes};
  return info;
}

}  // namespace ecs
)";

// A function named after a kind returns a shared matcher, while AllOf and AnyOf build a new one at
// each call.
constexpr std::string_view matcherHeader = R"(#pragma once

#include "ecs/model/@Context@ComponentsLookup.h"
#include "engine/entities/Matcher.h"

namespace ecs {

// Chooses @Context@ entities by their components, each named by its matcher or its number.
class @Context@Matcher {
  using Number = @Context@ComponentsLookup;
  using Matcher = engine::entities::Matcher;

 public:
  template <class... Kinds>
  static Matcher AllOf(const Kinds&... kinds) {
    return Matcher::AllOf(Number::Info(), {kinds...});
  }
  template <class... Kinds>
  static Matcher AnyOf(const Kinds&... kinds) {
    return Matcher::AnyOf(Number::Info(), {kinds...});
  }

@Matchers@
 private:
  static const Matcher& Of(int kind);  // always the same object
};

}  // namespace ecs
)";

// The vector is filled at the first call and not changed afterwards, so references into it stay
// valid. The index is not checked: kind must lie between 0 and TotalComponents - 1.
constexpr std::string_view matcherSource = R"(#include "ecs/model/@Context@Matcher.h"

#include <vector>

namespace ecs {

const engine::entities::Matcher& @Context@Matcher::Of(int kind) {
  static const std::vector<Matcher> matchers = [] {
    std::vector<Matcher> all;
    for (int i = 0; i < Number::TotalComponents; ++i) all.push_back(AllOf(i));
    return all;
  }();
  return matchers[kind];
}

}  // namespace ecs
)";

}  // namespace

void WriteMatcher(const Context& context, Output& output) {
  std::string numbers, names, records, matchers;
  // The enum takes kind.Number, but names and records are placed by position. The kinds must
  // therefore come in the order of their numbers, from 0 and without gaps: the kind with number 2
  // must be third.
  for (const Kind& kind : context.Kinds) {
    numbers += "    " + kind.Name + " = " + std::to_string(kind.Number) + ",\n";
    names += "        \"" + kind.Name + "\",\n";
    records += "        \"" + kind.Record + "\",\n";
    matchers += "  static const Matcher& " + kind.Name + "() { return Of(Number::" + kind.Name + "); }\n";
  }
  // Sizes both arrays and ends the loop that fills the matchers, so it must count the same kinds
  // as the lists.
  const std::string count = std::to_string(context.Kinds.size());
  for (const auto& [name, pattern] :
       {std::pair("ComponentsLookup.h", lookupHeader), std::pair("ComponentsLookup.cpp", lookupSource),
        std::pair("Matcher.h", matcherHeader), std::pair("Matcher.cpp", matcherSource)})
    output.Write(context.Name + name, Fill(pattern, {{"Context", context.Name},
                                                     {"Count", count},
                                                     {"Numbers", numbers},
                                                     {"Names", names},
                                                     {"Records", records},
                                                     {"Matchers", matchers}}));
}

}  // namespace components
