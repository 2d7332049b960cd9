#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Random.h"
#include "engine/describe/Content.h"

// The texts of panels in all languages.
namespace ui::localization {

ENUM(ELanguage, Belarusian = 0, Bulgarian, Catalan, Czech, ChineseSimplified, ChineseTraditional, Danish,
     Dutch, English, Estonian, Finnish, French, German, Greek, Italian, Japanese, Korean, Latvian, Norwegian,
     Polish, Portuguese, Russian, SerboCroatian, Slovak, Slovenian, Spanish, Swedish, Thai, Turkish,
     Ukrainian, Vietnamese = 30)

struct Value {
  ELanguage Language{};
  std::string Text;
};

// One text in all languages.
struct Key {
  std::string Id;
  std::string Name;  // by which code asks for it: "Button.Close"
  std::vector<Value> Values;

  std::string Get(ELanguage language) const;  // empty when it is not translated
  bool Exists(ELanguage language) const;
  void Set(ELanguage language, std::string text);
};

struct LocalizationData {
  static constexpr char File[] = "Texts/Localization.json";
  // Each language is one entry of that file, with its texts by their keys.
  static LocalizationData Read(engine::describe::Faults& faults);

  std::vector<ELanguage> Languages;  // that the player can choose, in turn
  std::vector<Key> Keys;

  // Null when there is none. Two of the same name or id are an error.
  const Key* Find(std::string_view name) const;
  const Key* FindById(std::string_view id) const;
  const Key& Get(std::string_view id) const;  // throws when there is none
  bool Contains(std::string_view name) const;

  // For tools that write the table. These refuse a name or an id that is there already.
  void Add(Key key);
  void Add(std::string name, engine::Random& random);  // with an empty text in each language
  std::string GenerateId(engine::Random& random) const;
};

}  // namespace ui::localization
