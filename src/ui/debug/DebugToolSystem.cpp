/*
 * Draws the developers' panel and carries out what is pressed on it. Each control is drawn and
 * asked for its press in one statement, so Gui does both jobs in one pass. Some presses leave an
 * action or a component for other systems to pick up, others call the clock or the oasis service
 * directly. Between calls the panel itself remembers the chosen time scale and item.
 */
#include "ui/debug/DebugToolSystem.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/ActionContext.h"
#include "ecs/model/EPlayerAction.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "game/items/ActionExtensions.h"

namespace ui::debug {

using ecs::GameMatcher;

DebugToolSystem::DebugToolSystem(engine::canvas::DebugGui& gui, engine::Clock& clock, ecs::GameContext& game,
                                 ecs::ActionContext& action, ecs::MatchContext& match,
                                 const core::settings::IOasisBase& settings,
                                 game::world::IOasisSpawnService& oases)
    : _gui(gui),
      _clock(clock),
      _game(game),
      _action(action),
      _match(match),
      _settings(settings),
      _oasisService(oases),
      _oases(game.GetGroup(GameMatcher::AllOf(GameMatcher::Oasis()).NoneOf(GameMatcher::Parent()))) {}

void DebugToolSystem::Gui() {
  const float right = static_cast<float>(_gui.ScreenWidth());
  ShowTimeScale(right);
  if (_gui.Button({right - 300, 5, 150, 30}, "Dead")) KillPlayer();
  if (_gui.Button({right - 300, 40, 150, 30}, "Spawn Ai Oasis")) CallOasis();
  if (_gui.Button({right - 300, 75, 150, 30}, "Spawn Seeker"))
    _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Harvest, 500);
  ShowItems(right);
  if (_gui.Button({right - 560, 50, 200, 40}, "Spawn oasis module")) AddModule();
}

void DebugToolSystem::ShowTimeScale(float right) {
  const float wanted = _gui.Slider({right - 800, 10, 150, 30}, _timeScale, 1, 10);
  // The slider is compared with the panel's own last value, not with the clock, so the clock is
  // touched only when the slider moves, and a scale set elsewhere is not overwritten on each call.
  if (std::abs(wanted - _timeScale) <= 0.0001f) return;
  _timeScale = wanted;
  _clock.SetTimeScale(wanted);
}

void DebugToolSystem::ShowItems(float right) {
  const engine::EnumInfo& items = engine::AboutEnum<ecs::ObjectType>();
  const int count = static_cast<int>(items.end() - items.begin());
  // Adding count before the modulo keeps the index from going below zero: with 5 types, 0 steps
  // back to (0 + 5 - 1) % 5 = 4, and 4 steps on to 0.
  if (_gui.Button({right - 600, 10, 40, 40}, "<")) _item = (_item + count - 1) % count;
  if (_gui.Button({right - 360, 10, 40, 40}, ">")) _item = (_item + 1) % count;
  // Read after both arrows, so the button's name and the item it adds already follow a press made
  // in this call.
  const ecs::ObjectType type{items.Begin[_item].Value};
  if (_gui.Button({right - 560, 10, 200, 40}, engine::NameOf(type))) AddItem(type);
}

void DebugToolSystem::KillPlayer() {
  // Takes away the whole maximum, whatever health is left: a maximum of 100 gives a change of
  // -100.
  if (const ecs::GameEntity* player = _game.playerEntity())
    game::items::CreateChangeHealth(_action, player->uid().Value, -player->maxHealth().Value);
}

void DebugToolSystem::CallOasis() {
  const std::vector<std::string>& queue = _settings.OasisSpawnQueue();
  const auto oasis = std::find(queue.begin(), queue.end(), "Oasis_fourth");
  // If the name stands at index 3 of the queue, the spawn index becomes 3. A queue without it
  // leaves the index alone.
  if (oasis != queue.end()) _match.ReplaceOasisSpawnIndex(static_cast<int>(oasis - queue.begin()));
}

void DebugToolSystem::AddItem(ecs::ObjectType type) {
  // Without an inventory entity the press does nothing.
  if (const ecs::GameEntity* inventory = _game.inventoryEntity())
    game::items::CreateAddItemInContainer(_action, {.ObjectType = type,
                                                    .Count = 1,
                                                    .ContainerUid = inventory->uid().Value,
                                                    .Source = ecs::ItemToContainerSource::Default});
}

void DebugToolSystem::AddModule() {
  // Oases without module points are skipped, and the loop ends after the first that has them,
  // whether or not the module found a place.
  for (const ecs::GameEntity& oasis : _oases) {
    if (!oasis.hasModulePoints()) continue;
    _oasisService.TryAddOasisModuleToPlayerClosestPoint(oasis.uid().Value, "Oasis_module_1");
    return;
  }
}

}  // namespace ui::debug
