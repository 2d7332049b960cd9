#pragma once

#include <array>

#include "ui/localization/LocalizationData.h"

namespace ui::localization {

// Where there are no texts in one of the languages of Desire, those in Substitution are shown.
struct LanguageGroup {
  std::vector<ELanguage> Desire;
  ELanguage Substitution{};
};

struct LanguageGroups {
  std::vector<LanguageGroup> Groups = {
      {{ELanguage::Ukrainian, ELanguage::Belarusian}, ELanguage::Russian},
      {{ELanguage::Danish, ELanguage::Dutch}, ELanguage::German},
  };

  // The system's name of a language, such as "German". English for those without texts of their own.
  static ELanguage Convert(std::string_view systemLanguage);
  // The nearest to the desired one; English when no other leads to an available one.
  ELanguage FindSubstitution(const std::vector<ELanguage>& available, ELanguage desire) const;
};

// How languages are called where the player chooses one. The two Chinese ones are not offered.
struct LanguageName {
  ELanguage Id;
  std::string_view Name;
  std::string_view Code;

  static const std::array<LanguageName, 29> All;
};

}  // namespace ui::localization
