#pragma once

#include <string>
#include <vector>

#include "engine/describe/Describe.h"

// The texts of panels in all languages, as Texts/Localization.json holds them.
namespace ui::localization {

ENUM(ELanguage, Belarusian = 0, Bulgarian, Catalan, Czech, ChineseSimplified, ChineseTraditional, Danish,
     Dutch, English, Estonian, Finnish, French, German, Greek, Italian, Japanese, Korean, Latvian, Norwegian,
     Polish, Portuguese, Russian, SerboCroatian, Slovak, Slovenian, Spanish, Swedish, Thai, Turkish,
     Ukrainian, Vietnamese = 30)

struct Value {
  ELanguage Language{};
  std::string Text;
};
DESCRIBE(Value, Language, Text)

struct Key {
  std::string Name;
  std::vector<Value> Values;
};
DESCRIBE(Key, Name, Values)

struct LocalizationData {
  std::vector<ELanguage> Languages;  // that the player can choose, in turn
  std::vector<Key> Keys;
};
DESCRIBE(LocalizationData, Languages, Keys)

}  // namespace ui::localization
