#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/CompleteActionSourceType.h"
#include "ecs/model/FrictionlessCraftRequest.h"
#include "ecs/model/GameContext.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/crafting/FrictionlessCraftView.h"
#include "ui/framework/UiController.h"

namespace ui::crafting {

// Adverts are still to come. Until then the button for them cannot be pressed.
class FrictionlessCraftViewController : public UiController<FrictionlessCraftView>,
                                        public engine::compose::IInitializable,
                                        public engine::compose::IDisposable {
 public:
  FrictionlessCraftViewController(FrictionlessCraftView& view, ecs::GameContext& game,
                                  ecs::ActionContext& action, const containers::ItemIcons& icons,
                                  engine::compose::SignalBus& signals)
      : UiController(view), _game(game), _action(action), _icons(icons), _signals(signals) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }
  void Open(ecs::FrictionlessCraftRequest request);  // before its window opens

 private:
  void ShowLackingItems();
  void RequestCraft(ecs::CompleteActionSourceType how);
  void Close();

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const containers::ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  std::optional<ecs::FrictionlessCraftRequest> _request;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::crafting
