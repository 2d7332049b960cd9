/*
 * Keeps the chosen language as an index into the table's list and looks up texts in it. Every
 * change of language ends in SetLanguageByIndex, which checks the index, stores it and fires the
 * signal. LocalizationProvider asks the service for the language at each Get, so it needs no
 * signal itself. Both classes hold references to the LocalizationData, which must outlive them.
 */
#include "ui/localization/LocalizationService.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace ui::localization {

LocalizationService::LocalizationService(const LocalizationData& data, const LanguageGroups& groups,
                                         engine::compose::SignalBus& signals, std::string systemLanguage)
    : _languages(data.Languages), _signals(signals) {
  // An empty list must be refused first: SetCurrentLanguage would otherwise ask for index -1.
  if (_languages.empty()) throw engine::Error("[Localization] There are no languages");
  // This already fires SignalLanguageChanged, before anyone can have the finished service; who
  // subscribes later must read CurrentLanguage himself.
  SetCurrentLanguage(groups.FindSubstitution(_languages, LanguageGroups::Convert(systemLanguage)));
}

void LocalizationService::SetCurrentLanguage(ELanguage language) {
  const auto found = std::ranges::find(_languages, language);
  SetLanguageByIndex(found == _languages.end() ? Count() - 1 : static_cast<int>(found - _languages.begin()));
}

void LocalizationService::SetLanguageByIndex(int languageIndex) {
  if (languageIndex < 0 || languageIndex >= Count()) throw engine::OutOfRangeError("languageIndex");
  // Stored before the signal, so that listeners who ask for a text at once get the new language.
  // The signal is fired even when the index stays the same.
  _current = languageIndex;
  _signals.Fire(signals::SignalLanguageChanged{});
}

std::string LocalizationProvider::Get(const std::string& domainKey) const {
  try {
    const Key* key = _data.Find(domainKey);
    if (!key) throw engine::ArgumentError("There is no text " + domainKey);
    const std::string text = key->Get(_service.CurrentLanguage());
    // When English has no text either, the result is empty and not an error; only an unknown key
    // throws above.
    return text.empty() ? key->Get(ELanguage::English) : text;
  } catch (const engine::Error&) {
    engine::LogError("[Localization] Can't get translate \"" + domainKey + "\"");
    throw;
  }
}

}  // namespace ui::localization
