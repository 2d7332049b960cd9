#pragma once

#include "core/signals/GameWindows.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/ObservablePointerStayTrigger.h"

namespace ui::containers {

inline void ShowItemInfo(engine::compose::SignalBus& signals, ecs::ObjectType type) {
  signals.Fire(signals::SignalShowItemInfo{type});
  signals.Fire(signals::SignalOpenWindow::Build<ui::windows::ItemInfoWindow>());
}

// Shows the description of a thing when a finger rests on it. The type is read at that moment.
inline engine::Subscription ShowInfoOnLongPress(engine::scene::Object& background,
                                                engine::streams::Scheduler& scheduler,
                                                engine::compose::SignalBus& signals,
                                                const ecs::ObjectType& type) {
  constexpr float Delay = 0.8f;
  return OnPointerStayAsObservable(background, scheduler, Delay).On([&signals, &type](const auto&) {
    if (type != ecs::ObjectType::None) ShowItemInfo(signals, type);
  });
}

}  // namespace ui::containers
