/*
 * Turns events and their segments into readable text. The event walks its described members, so
 * one added to the description appears here by itself, and passes its segments to the function for
 * them.
 */
#include "analytics/client/ZxEventModel.h"

#include "engine/describe/Members.h"

namespace analytics::client {

using engine::describe::Value;

std::string ToText(const SegmentModel& segmentation) {
  std::string text;
  for (const auto& [key, value] : segmentation) {
    if (!text.empty()) text += ';';
    text += key + '=' + value.ToText();
  }
  return text;
}

std::string ZxEventModel::ToText() const {
  std::string text;
  for (const engine::describe::Member& member : engine::describe::About<ZxEventModel>()) {
    if (!text.empty()) text += ", ";
    text.append(member.Name).append(": ");
    // An absent Segmentation still leaves its name, with nothing after it.
    if (member.Name != "Segmentation")
      text += engine::describe::Get(*this, member.Name)->ToText();
    else if (Segmentation)
      text += client::ToText(*Segmentation);
  }
  return text;
}

}  // namespace analytics::client
