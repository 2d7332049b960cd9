#pragma once

#include <optional>

#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"
#include "engine/scene/Link.h"
#include "engine/streams/Subscriptions.h"
#include "engine/tween/Tweens.h"
#include "ui/hud/IStickHandler.h"

namespace engine::canvas {
struct PointerEvent;
}

namespace ui::hud {

// The area for the thumb that moves the player. A handler interprets the thumb; the tutorial replaces that
// handler for a while.
class StickView : public engine::scene::Script {
 public:
  explicit StickView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  engine::scene::Link<engine::canvas::Rectangle> Stick;  // the knob
  engine::scene::Link<engine::canvas::Rectangle> Touch;  // its base
  engine::scene::Link<engine::canvas::Group> Visible;    // hides both while no finger is there
  float TouchRadius = 120;

  const std::shared_ptr<IStickHandler>& StickHandler() const { return _stickHandler; }
  void SetStickHandler(std::shared_ptr<IStickHandler> handler);
  void SetDefaultStick();

  void Subscribe(IStickHandler::Output onTouch);
  void Reset() {
    Visible->Alpha = 0;
    _pushedFrom.reset();
    _stickHandler->Reset();
  }

  // For keys: acts like a thumb at this distance from the middle, unseen. (0, 0) releases the stick.
  void Push(engine::Vector2 deflection);

  void OnCreated() override;

 private:
  engine::Vector2 ToLocalPoint(const engine::canvas::PointerEvent& event) const;

  engine::tween::Tweens& _tweens;
  engine::Vector2 _defaultStickPosition;
  IStickHandler::Output _onTouch;
  std::shared_ptr<IStickHandler> _stickHandler;
  std::optional<engine::Vector2> _pushedFrom;
  engine::streams::Subscriptions _pointer;
};
DESCRIBE_FIELDS(StickView, Stick, Touch, Visible, TouchRadius)

}  // namespace ui::hud
