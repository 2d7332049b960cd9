#pragma once

#include <vector>

#include "ecs/model/game/InteractInfo.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::hud {

// Shows one kind of thing in one part of the panel. That part has been cleared before.
template <class TWidget>
class IInteractProcessor {
 public:
  virtual ~IInteractProcessor() = default;
  virtual bool CanProcess(const ecs::InteractInfo& info) const = 0;
  virtual void ProcessInteractSuccess(TWidget& widget, const ecs::InteractParameters& parameters) = 0;
  // For things that can't be used now: shows why, or nothing.
  virtual void ProcessInteractFail(TWidget&, const ecs::InteractParameters&) {}
};

// A part of the panel that shows what the player aims at, by the first processor that fits.
template <class TWidget>
class InteractLinkableObject : public GameLinkableUiView, public ecs::game::IInteractInfoListener {
 public:
  using Processors = std::vector<IInteractProcessor<TWidget>*>;

  explicit InteractLinkableObject(Processors processors) : _processors(std::move(processors)) {}

  void OnInteractInfo(ecs::GameEntity&, std::optional<ecs::InteractInfo> value) override {
    if (value == _shown) return;
    _shown = std::move(value);
    Reset();
    if (!_shown) return;
    auto& widget = static_cast<TWidget&>(*this);
    for (IInteractProcessor<TWidget>* processor : _processors) {
      if (!processor->CanProcess(*_shown)) continue;
      if (_shown->Success)
        processor->ProcessInteractSuccess(widget, _shown->Parameters);
      else
        processor->ProcessInteractFail(widget, _shown->Parameters);
    }
  }

 protected:
  void Listen(ecs::GameEntity& aim) override {
    _shown.reset();
    _change = aim.SubscribeInteractInfoListener(*this);
    Reset();
  }
  void Unlisten(ecs::GameEntity&) override { _change.End(); }

 private:
  const Processors _processors;
  std::optional<ecs::InteractInfo> _shown;
  engine::Subscription _change;
};

}  // namespace ui::hud
