#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "core/services/IDateTimeService.h"
#include "core/storage/IPlayerPrefsManager.h"

namespace core {

// Knows when the game was first started on this device. The diary counts its days from that moment. A start
// with the computer's clock behind comes before it: then that start counts as the first, until the clock is
// right again.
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
  static constexpr std::string_view StartsBeforeKey = "Game.StartTimesBeforeFirst";

  FirstStartService(IPlayerPrefsManager& prefsManager, IDateTimeService& dateTimeService)
      : _prefsManager(prefsManager), _dateTimeService(dateTimeService) {}

  void SaveFirstStart(const std::function<void()>& firstStartAction) override;
  std::optional<engine::DateTime> GetFirstStartTimeUtc() override;

 private:
  const std::vector<engine::DateTime>& Moments();
  void Add(engine::DateTime moment);

  IPlayerPrefsManager& _prefsManager;
  IDateTimeService& _dateTimeService;
  std::optional<std::vector<engine::DateTime>> _moments;
};

}  // namespace core
