#pragma once

#include "engine/canvas/TextView.h"
#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"
#include "ui/localization/LocalizationService.h"

namespace ui::localization {

// A text of a panel and the key that it shows.
struct LocalizedText {
  engine::canvas::TextView* Text = nullptr;
  std::string Key;
  bool Dynamic = false;  // the key's text is filled in with the values of a pattern that a controller sets
};

// A panel with texts that are translated. Bind it under this interface too, and the setter finds it.
class ILocalizable {
 public:
  virtual ~ILocalizable() = default;
  virtual std::vector<LocalizedText> LocalizedTexts() const = 0;
};

// Fills in the translated texts of all panels, and again when the language changes.
class LocalizationSetter : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  LocalizationSetter(std::vector<ILocalizable*> localizables, const ILocalizationProvider& provider,
                     engine::compose::SignalBus& signals)
      : _localizables(std::move(localizables)), _provider(provider), _signals(signals) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }

  // What a controller sets a dynamic text to: "{Experience.Level.Hero,}". Values that are keys themselves are
  // translated.
  static std::string CreateLocalizationPattern(const std::vector<std::string>& args);

 private:
  void Apply(const LocalizedText& localized) const;

  const std::vector<ILocalizable*> _localizables;
  const ILocalizationProvider& _provider;
  engine::compose::SignalBus& _signals;
  std::vector<LocalizedText> _texts;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::localization
