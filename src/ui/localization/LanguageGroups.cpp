/*
 * Turns the system's language name into an ELanguage and then into one that has texts. Convert
 * gives the wish, and FindSubstitution follows Groups from there until it meets a member of
 * available. The constructor of LocalizationService runs them in this order.
 */
#include "ui/localization/LanguageGroups.h"

#include <algorithm>

namespace ui::localization {

ELanguage LanguageGroups::Convert(std::string_view systemLanguage) {
  return engine::ParseEnum<ELanguage>(systemLanguage).value_or(ELanguage::English);
}

ELanguage LanguageGroups::FindSubstitution(const std::vector<ELanguage>& available, ELanguage desire) const {
  constexpr int mostReplacements = 10;  // groups may lead to each other
  // With only German and Russian available, Ukrainian takes two passes: the first moves to
  // Russian, the second returns it. Without the limit, two groups that name each other would loop
  // for ever.
  for (int i = 0; i <= mostReplacements; ++i) {
    if (std::ranges::count(available, desire)) return desire;
    const auto group = std::ranges::find_if(
        Groups, [&](const LanguageGroup& each) { return std::ranges::count(each.Desire, desire) > 0; });
    // A language in no group goes on as English, so without German texts Dutch goes by way of
    // German to English.
    desire = group == Groups.end() ? ELanguage::English : group->Substitution;
  }
  // The result can be a language that is not in available; SetCurrentLanguage then takes the last
  // one there is.
  return ELanguage::English;
}

// The count must match the list. Too many entries do not compile, but missing ones would be
// zero-filled and pass for Belarusian with an empty name.
constexpr std::array<LanguageName, 29> LanguageName::All = {{
    {ELanguage::Belarusian, "Belarusian", "be"}, {ELanguage::Bulgarian, "Bulgarian", "bg"},
    {ELanguage::Catalan, "Catalan", "ca"},       {ELanguage::Czech, "Czech", "cs"},
    {ELanguage::Danish, "Danish", "da"},         {ELanguage::Dutch, "Dutch", "nl"},
    {ELanguage::English, "English", "en"},       {ELanguage::Estonian, "Estonian", "et"},
    {ELanguage::Finnish, "Finnish", "fi"},       {ELanguage::French, "French", "fr"},
    {ELanguage::German, "German", "de"},         {ELanguage::Greek, "Greek", "el"},
    {ELanguage::Italian, "Italian", "it"},       {ELanguage::Japanese, "Japanese", "ja"},
    {ELanguage::Korean, "Korean", "ko"},         {ELanguage::Latvian, "Latvian", "lv"},
    {ELanguage::Norwegian, "Norwegian", "nb"},   {ELanguage::Polish, "Polish", "pl"},
    {ELanguage::Portuguese, "Portuguese", "pt"}, {ELanguage::Russian, "Russian", "ru"},
    {ELanguage::SerboCroatian, "Serbian", "sr"}, {ELanguage::Slovak, "Slovak", "sk"},
    {ELanguage::Slovenian, "Slovenian", "sl"},   {ELanguage::Spanish, "Spanish", "es"},
    {ELanguage::Swedish, "Swedish", "sv"},       {ELanguage::Thai, "Thai", "th"},
    {ELanguage::Turkish, "Turkish", "tr"},       {ELanguage::Ukrainian, "Ukrainian", "uk"},
    {ELanguage::Vietnamese, "Vietnamese", "vi"},
}};

}  // namespace ui::localization
