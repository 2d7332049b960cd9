#pragma once

#include <initializer_list>

#include "core/settings/IGameLogsBase.h"
#include "core/settings/IIconsDatabase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "engine/base/Format.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"

namespace ui::log {

// Tells the player in short lines what has just happened. The game itself writes none: it fires its signals,
// and what becomes a line is decided here.
class GameLog : public engine::compose::IDisposable {
 public:
  GameLog(const core::settings::IGameLogsBase& patterns, const core::settings::IObjectsSettingBase& objects,
          const core::settings::IIconsDatabase& icons, engine::compose::SignalBus& signals)
      : _patterns(patterns), _objects(objects), _icons(icons), _signals(signals) {}

  void Configure();  // from now on
  void Dispose() override { _heard.Clear(); }

 private:
  // The icon is that of a thing; None has no icon.
  void Tell(core::settings::GameLogType type, std::initializer_list<engine::FormatArgument> values = {},
            ecs::ObjectType icon = {});
  const std::string& TitleOf(ecs::ObjectType type) const { return _objects.GetObject(type).Title; }

  const core::settings::IGameLogsBase& _patterns;
  const core::settings::IObjectsSettingBase& _objects;
  const core::settings::IIconsDatabase& _icons;
  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::log
