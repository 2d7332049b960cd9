/*
 * Declares the rules and the state of the wheel apart from its display. Readers use
 * ISpinnerService to ask about free spins, draw a reward and reach the spinner, while IVoSave lets
 * a new spinner be put in place. The spinner is shared: a caller changes the object from
 * GetSpinner and then calls StoreSpinner to keep the change.
 */
#pragma once

#include "core/profile/IVoSave.h"
#include "core/services/IDateTimeService.h"
#include "core/services/IRandomProvider.h"
#include "core/settings/ISpinnerRewards.h"
#include "core/storage/IDao.h"
#include "ui/rewards/SpinnerVo.h"

namespace ui::rewards {

class ISpinnerService {
 public:
  virtual ~ISpinnerService() = default;
  // Implementations answer this from the interval below in SpinnerService, so the two can't
  // disagree.
  virtual bool CanFreeSpin() const = 0;
  virtual std::optional<engine::TimeSpan> IntervalToNextFreeSpin() const = 0;  // none when there is one now
  virtual const std::vector<ecs::RewardVo>& AllRewards() const = 0;
  // Throws in SpinnerService when there is no spinner to write.
  virtual void StoreSpinner() = 0;
  virtual std::shared_ptr<SpinnerVo> GetSpinner() = 0;  // null before the first one has been saved
  virtual ecs::RewardVo Spin() = 0;                     // each reward is equally likely
};

class SpinnerService : public ISpinnerService, public core::profile::IVoSave<SpinnerVo> {
 public:
  SpinnerService(core::IDao<SpinnerVo>& dao, const core::settings::ISpinnerRewards& rewards,
                 const core::IDateTimeService& time, core::IRandomProvider& random)
      : _dao(dao), _rewards(rewards), _time(time), _random(random) {}

  bool CanFreeSpin() const override { return !IntervalToNextFreeSpin(); }
  std::optional<engine::TimeSpan> IntervalToNextFreeSpin() const override;
  // Lends the list of the settings without copying it.
  const std::vector<ecs::RewardVo>& AllRewards() const override { return _rewards.AllRewards(); }
  void StoreSpinner() override;
  std::shared_ptr<SpinnerVo> GetSpinner() override;
  ecs::RewardVo Spin() override;
  // Takes the place of the spinner held so far and writes it at once. Pointers handed out earlier
  // still lead to the old one.
  void Save(std::shared_ptr<SpinnerVo> vo) override;

 private:
  core::IDao<SpinnerVo>& _dao;
  const core::settings::ISpinnerRewards& _rewards;
  const core::IDateTimeService& _time;
  core::IRandomProvider& _random;
  // Null until GetSpinner finds one in storage or Save brings one.
  std::shared_ptr<SpinnerVo> _spinner;
};

}  // namespace ui::rewards
