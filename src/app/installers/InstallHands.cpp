/*
 * Binds one ItemPool for each entry of the held-item settings, then the two handlers for held
 * items.
 */
#include "app/Installers.h"

#include "core/settings/IObjectBase.h"
#include "engine/compose/Container.h"
#include "engine/scene/Templates.h"
#include "game/interaction/hands/ItemHandler.h"
#include "game/interaction/hands/ItemInHandHandler.h"
#include "game/interaction/hands/ItemPool.h"

namespace app {

using namespace game::interaction;

void InstallHands(engine::compose::Container& game) {
  for (const auto& held : game.Get<core::settings::IItemsInHandSettings>().GetItemsInHandSettings())
    game.CachedFrom([type = held.ItemType](engine::compose::Container& scene) {
          auto& templates = scene.Get<engine::scene::Templates>();
          const std::string& name = scene.Get<core::settings::IObjectBase>().Get(type);
          // The pool keeps its own copy of the name but only a reference to Templates, which must
          // therefore outlive it. The template of that name must carry an ItemInHand, since the
          // pointer is dereferenced directly.
          return std::make_unique<ItemPool>(type, [&templates, name]() -> ItemInHand& {
            return *templates.Create(name).Get<ItemInHand>();
          });
        })
        .As<IItemPool>();
  game.Single<ItemHandler>().As<IItemHandler>();
  game.Single<ItemInHandHandler>().As<IItemInHandHandler>();
}

}  // namespace app
