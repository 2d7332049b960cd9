#pragma once

#include "ecs/runtime/IBootstrap.h"
#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/hud/IMoveController.h"
#include "ui/hud/MoveView.h"

namespace ecs {
class InputContext;
}

namespace ui::hud {

class MoveViewController : public UiController<MoveView>,
                           public IMoveController,
                           public ecs::IResetable,
                           public engine::compose::IInitializable,
                           public engine::compose::IDisposable {
 public:
  MoveViewController(MoveView& view, ecs::InputContext& input) : UiController(view), _input(input) {}

  engine::Vector2 Velocity() const override { return View.Velocity; }
  void OnJumpComplete() override { View.Stick->OnJumpComplete(); }

  void Initialize() override;
  void Dispose() override { _jump.End(); }
  void Reset() override { View.Stick->Reset(); }

 protected:
  void OnHide() override { View.Velocity = {}; }

 private:
  ecs::InputContext& _input;
  engine::Subscription _jump;
};

}  // namespace ui::hud
