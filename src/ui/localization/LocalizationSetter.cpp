/*
 * Connects the text views of all panels with the provider. Initialize collects the texts, fills
 * each one and subscribes to what can change them: the language for plain texts, the view's own
 * content for dynamic ones. A controller writes a pattern from CreateLocalizationPattern into a
 * dynamic view, and Apply replaces it with the finished text.
 */
#include "ui/localization/LocalizationSetter.h"

#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Text.h"

namespace ui::localization {

void LocalizationSetter::Initialize() {
  _heard.Add(_signals.On<signals::SignalLanguageChanged>([this](const auto&) {
    for (const LocalizedText& text : _texts)
      if (!text.Dynamic) Apply(text);
  }));
  for (const ILocalizable* localizable : _localizables)
    for (const LocalizedText& text : localizable->LocalizedTexts()) {
      if (!text.Text) throw engine::Error("[Localization] The panel has no text for " + text.Key);
      _texts.push_back(text);
      // The entry is captured by value, because the vector from LocalizedTexts ends with this loop
      // while the subscription lives on.
      if (text.Dynamic) _heard.Add(text.Text->Changed().On([this, text] { Apply(text); }));
      Apply(text);
    }
}

void LocalizationSetter::Apply(const LocalizedText& localized) const {
  if (!localized.Dynamic) return localized.Text->SetText(_provider.Get(localized.Key));

  const std::string pattern = localized.Text->Text();
  // Only text in braces is a pattern. This also stops the handler when it is called for the
  // finished text that Apply has set. The length is checked first, since front and back need a
  // character.
  if (pattern.size() < 2 || pattern.front() != '{' || pattern.back() != '}') return;
  std::vector<std::string> values;
  for (const std::string_view part :
       engine::Split(std::string_view(pattern).substr(1, pattern.size() - 2), ','))
    if (!part.empty()) {
      const std::string value(part);
      values.push_back(_provider.Contains(value) ? _provider.Get(value) : value);
    }
  const std::vector<engine::FormatArgument> arguments(values.begin(), values.end());
  localized.Text->SetText(
      engine::FormatList(_provider.Get(localized.Key), arguments.data(), arguments.size()));
}

std::string LocalizationSetter::CreateLocalizationPattern(const std::vector<std::string>& args) {
  std::string pattern = "{";
  // Values are not escaped: one that contains a comma, such as "1,5", arrives in Apply as two.
  for (const std::string& arg : args) pattern += arg + ",";
  return pattern + "}";
}

}  // namespace ui::localization
