#pragma once

#include "ecs/model/GameContext.h"
#include "ui/framework/IUiInitializable.h"
#include "ui/framework/UiController.h"

namespace ui::hud {

// A panel that shows something of the player, from the start of the game on.
template <class TView>
class PlayerViewController : public UiController<TView>, public IUiInitializable {
 public:
  PlayerViewController(TView& view, ecs::GameContext& game) : UiController<TView>(view), _game(game) {}
  void Initialize() override { this->View.LinkTo(*_game.playerEntity()); }

 private:
  ecs::GameContext& _game;
};

}  // namespace ui::hud
