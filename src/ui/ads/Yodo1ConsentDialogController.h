/*
 * Binds the consent dialog to a question of type SignalDisplayConsent, which the controller holds
 * by value together with the callbacks in it.
 */
#pragma once

#include "core/ads/AdvertSettings.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/device/Device.h"
#include "engine/streams/Subscriptions.h"
#include "ui/ads/Yodo1ConsentDialogView.h"
#include "ui/framework/UiController.h"

namespace ui::ads {

// Asks whether adverts may be chosen by the player's data. He can read first what becomes of them.
class Yodo1ConsentDialogController : public UiController<Yodo1ConsentDialogView>,
                                     public engine::compose::IInitializable {
 public:
  Yodo1ConsentDialogController(Yodo1ConsentDialogView& view, const core::Yodo1Settings& settings,
                               engine::compose::SignalBus& signals, engine::device::IDevice& device)
      : UiController(view), _settings(settings), _signals(signals), _device(device) {}

  void Initialize() override;

 private:
  // The argument is a pointer to a data member, so one method serves any callback of the signal
  // with the type std::function<void()>; the caller names the one to use on _question.
  void Answer(std::function<void()> signals::SignalDisplayConsent::*answer);

  const core::Yodo1Settings& _settings;
  engine::compose::SignalBus& _signals;
  engine::device::IDevice& _device;
  signals::SignalDisplayConsent _question;
  // Declared last and so destroyed first, while the members above still exist.
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::ads
