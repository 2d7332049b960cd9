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

// Turns signals of the game into short lines that tell the player what has just happened.
class GameLog : public engine::compose::IDisposable {
 public:
  GameLog(const core::settings::IGameLogsBase& patterns, const core::settings::IObjectsSettingBase& objects,
          const core::settings::IIconsDatabase& icons, engine::compose::SignalBus& signals)
      : _patterns(patterns), _objects(objects), _icons(icons), _signals(signals) {}

  void Configure();  // begins to listen
  void Dispose() override { _heard.Clear(); }

 private:
  // Shows the icon of the thing; None shows no icon.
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
