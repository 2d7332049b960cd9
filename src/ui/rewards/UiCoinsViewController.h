/*
 * Shows the player's coins and logs presses on the button beside them. The number is read from the
 * profile when the view is shown; nothing here follows later changes.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/rewards/UiCoinsView.h"

namespace ui::rewards {

class UiCoinsViewController : public UiController<UiCoinsView>, public engine::compose::IInitializable {
 public:
  UiCoinsViewController(UiCoinsView& view, const core::profile::IPlayerService& player)
      : UiController(view), _player(player) {}

  // Coins can't be bought yet.
  void Initialize() override {
    // The subscription is kept in a member so that it lasts beyond this method.
    _click = View.ButtonAddCoins->Clicked().On([] { engine::LogInfo("buttonAddCoins"); });
  }

 protected:
  // Replaces whatever number an animation has left in the text with the real balance.
  void OnShow() override { View.TextCoins->SetText(engine::ToText(_player.Coins())); }

 private:
  const core::profile::IPlayerService& _player;
  engine::Subscription _click;
};

}  // namespace ui::rewards
