#pragma once

#include <string_view>
#include <vector>

#include "engine/describe/Type.h"

namespace engine::describe {

// An operation of a service, with its marks for those who listen to its calls. They stand here so that the
// service itself needs none.
//
//   const Operation Craft{"Craft", {"stationUid", "craftedItemType"},
//                         {{.For = "Metrics", .Key = "craft_item"},
//                          {.Of = "craftedItemType", .For = "Metrics", .Key = "item"}}};
struct Operation {
  static constexpr std::string_view Result = "return";  // what a mark of the returned value is "Of"

  std::string_view Name;
  std::vector<std::string_view> Arguments;  // in their order
  std::vector<Mark> Marks;                  // of the whole operation where Of is empty

  // Null when the service has nothing to say about it.
  const Mark* FindMark(std::string_view service, std::string_view of = {}) const {
    for (const Mark& mark : Marks)
      if (mark.For == service && mark.Of == of) return &mark;
    return nullptr;
  }
};

}  // namespace engine::describe
