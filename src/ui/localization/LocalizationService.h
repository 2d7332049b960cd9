#pragma once

#include "engine/compose/SignalBus.h"
#include "ui/localization/LanguageGroups.h"

namespace signals {

struct SignalLanguageChanged {};

}  // namespace signals

namespace ui::localization {

// The language that the player reads. At each start it is the system's, or the nearest that there is.
class ILocalizationService {
 public:
  virtual ~ILocalizationService() = default;
  virtual const std::vector<ELanguage>& AvailableLanguages() const = 0;
  virtual ELanguage CurrentLanguage() const = 0;
  virtual void SetCurrentLanguage(
      ELanguage language) = 0;  // one that is not available gives the last that is
  virtual void SetLanguageByIndex(int languageIndex) = 0;
  virtual void NextLanguage() = 0;  // after the last comes the first
  virtual void PreviousLanguage() = 0;
};

class LocalizationService : public ILocalizationService {
 public:
  LocalizationService(const LocalizationData& data, const LanguageGroups& groups,
                      engine::compose::SignalBus& signals, std::string systemLanguage);

  const std::vector<ELanguage>& AvailableLanguages() const override { return _languages; }
  ELanguage CurrentLanguage() const override { return _languages[_current]; }
  void SetCurrentLanguage(ELanguage language) override;
  void SetLanguageByIndex(int languageIndex) override;
  void NextLanguage() override { SetLanguageByIndex((_current + 1) % Count()); }
  void PreviousLanguage() override { SetLanguageByIndex((_current + Count() - 1) % Count()); }

 private:
  int Count() const { return static_cast<int>(_languages.size()); }

  const std::vector<ELanguage>& _languages;
  engine::compose::SignalBus& _signals;
  int _current = 0;
};

// Texts in the current language, by the names of their keys.
class ILocalizationProvider {
 public:
  virtual ~ILocalizationProvider() = default;
  virtual std::string Get(const std::string& domainKey) const = 0;  // throws when there is no such key
  virtual bool Contains(const std::string& domainKey) const = 0;
};

// What is not translated yet is shown in English.
class LocalizationProvider : public ILocalizationProvider {
 public:
  LocalizationProvider(const LocalizationData& data, const ILocalizationService& service)
      : _data(data), _service(service) {}

  std::string Get(const std::string& domainKey) const override;
  bool Contains(const std::string& domainKey) const override { return _data.Contains(domainKey); }

 private:
  const LocalizationData& _data;
  const ILocalizationService& _service;
};

}  // namespace ui::localization
