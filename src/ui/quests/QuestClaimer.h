#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "quests/DailyQuestSignals.h"
#include "ui/hud/indicators/PlayerExperienceViewController.h"

namespace ui::quests {

// Asks for a congratulation when the coins of a daily quest are claimed. It may be shown while the head-up
// display is. The player's level is a part of it that no other window shows.
class QuestClaimer : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  QuestClaimer(engine::compose::SignalBus& signals, const hud::PlayerExperienceViewController& level)
      : _signals(signals), _level(level) {}

  void Initialize() override {
    _claimed = _signals.On<signals::SignalClaimQuest>([this](const signals::SignalClaimQuest& claim) {
      _signals.Fire(signals::SignalShowQuestsCongratulation{claim.Coins,
                                                            [&panel = _level] { return panel.IsActive(); }});
    });
  }
  void Dispose() override { _claimed.End(); }

 private:
  engine::compose::SignalBus& _signals;
  const hud::PlayerExperienceViewController& _level;
  engine::Subscription _claimed;
};

}  // namespace ui::quests
