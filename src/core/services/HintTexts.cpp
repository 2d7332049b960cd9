/*
 * Looks up the fixed texts for a hint.
 */
#include "core/services/HintTexts.h"

#include "engine/base/Errors.h"

namespace core {

const HintTexts& HintTexts::GetTexts(EHintType type) {
  // Rows stand in the order of EHintType's numbers, which index them.
  static constexpr HintTexts texts[] = {
      {"Expand your inventory?", "EXPAND"},
      {"Get FREE \n{0}", "ADD"},
      {"Get FREE fuel", "ADD FUEL"},
      {"Get FREE \n{0}", "EQUIP"},
  };
  // Keeps a cast, out-of-range number from reading past the table.
  if (!engine::ToEnum<EHintType>(static_cast<int>(type)))
    throw engine::ArgumentError("There is no such hint");
  return texts[static_cast<int>(type)];
}

}  // namespace core
