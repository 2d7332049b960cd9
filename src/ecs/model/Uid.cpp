/*
 * Turns a Uid into text and back, so that 42 becomes "Uid #42" and 42 again.
 */
#include "ecs/model/Uid.h"

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"

namespace ecs {
namespace {

constexpr std::string_view prefix = "Uid #";

}  // namespace

std::string Uid::ToString() const {
  return std::string(prefix) + std::to_string(_value);
}

Uid Uid::Parse(std::string_view text) {
  // Checked first, since substr would otherwise throw the standard library's own exception.
  if (text.size() < prefix.size()) throw engine::OutOfRangeError("text");
  const auto value = engine::ParseNumber<std::int32_t>(text.substr(prefix.size()));
  if (!value) throw engine::Error("Input string was not in a correct format.");
  return Uid(*value);
}

}  // namespace ecs
