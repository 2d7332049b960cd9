#pragma once

#include <optional>

#include "engine/canvas/Rectangle.h"
#include "engine/scene/Link.h"
#include "engine/streams/Subscriptions.h"
#include "engine/tween/Tweens.h"
#include "ui/hud/IStickHandler.h"

namespace engine::canvas {
struct PointerEvent;
}

namespace ui::hud {

// The area where the thumb may come down to walk. What it does there is up to the handler, which the tutorial
// replaces for a while.
class StickView : public engine::scene::Script {
 public:
  explicit StickView(engine::tween::Tweens& tweens) : _tweens(tweens) {}

  engine::scene::Link<engine::canvas::Rectangle> Stick;  // the knob
  engine::scene::Link<engine::canvas::Rectangle> Touch;  // its base
  float TouchRadius = 120;

  const std::shared_ptr<IStickHandler>& StickHandler() const { return _stickHandler; }
  void SetStickHandler(std::shared_ptr<IStickHandler> handler);
  void SetDefaultStick();

  void Subscribe(IStickHandler::Output onTouch);
  void Reset() { _stickHandler->Reset(); }

  // For keys: does what a thumb would, that far from the middle. No deflection lets go.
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
DESCRIBE_FIELDS(StickView, Stick, Touch, TouchRadius)

}  // namespace ui::hud
