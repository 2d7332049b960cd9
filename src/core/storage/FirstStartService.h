#pragma once

#include <functional>
#include <optional>

#include "core/services/IDateTimeService.h"
#include "core/storage/IPlayerPrefsManager.h"

namespace core {

// Knows when the game was first started on this device. The diary counts its days from that moment.
class IFirstStartService {
 public:
  virtual ~IFirstStartService() = default;
  // Call it once for each start. The action runs at the very first start only, after its moment has been
  // stored.
  virtual void SaveFirstStart(const std::function<void()>& firstStartAction) = 0;
  virtual std::optional<engine::DateTime> GetFirstStartTimeUtc() = 0;
};

class FirstStartService final : public IFirstStartService {
 public:
  static constexpr std::string_view FirstStartKey = "Game.FirstStart";
  static constexpr std::string_view FirstStartTimeKey = "Game.FirstStartTime";

  FirstStartService(IPlayerPrefsManager& prefsManager, IDateTimeService& dateTimeService)
      : _prefsManager(prefsManager), _dateTimeService(dateTimeService) {}

  void SaveFirstStart(const std::function<void()>& firstStartAction) override;
  std::optional<engine::DateTime> GetFirstStartTimeUtc() override;

 private:
  IPlayerPrefsManager& _prefsManager;
  IDateTimeService& _dateTimeService;
  std::optional<engine::DateTime> _firstTimeUtc;
};

}  // namespace core
