/*
 * Splits a text at its dots and reads up to three numbers, leaving 0 for those not given; ToString
 * always writes all three.
 */
#include "engine/base/Version.h"

#include <array>

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"

namespace engine {
namespace {

std::optional<int> ParseWithBlanksAndSign(std::string_view text) {
  text = Trimmed(text);
  // "+5" becomes "5", but "+-5" keeps its plus, so that it does not turn into "-5".
  if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
  return ParseNumber<int>(text);
}

}  // namespace

Version Version::FromString(std::string_view version) {
  std::array<int, 3> numbers{};
  const auto parts = Split(version, '.');
  // Parts after the third are not even parsed: "1.2.3.x" gives 1.2.3.
  for (std::size_t i = 0; i < std::min(parts.size(), numbers.size()); ++i) {
    const auto number = ParseWithBlanksAndSign(parts[i]);
    if (!number) throw ArgumentError("version " + std::string(version) + " has wrong format");
    numbers[i] = *number;
  }
  return {numbers[0], numbers[1], numbers[2]};
}

std::string Version::ToString() const {
  return std::to_string(Major) + "." + std::to_string(Minor) + "." + std::to_string(Patch);
}

}  // namespace engine
