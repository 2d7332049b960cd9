/*
 * Binds a pool for each type of object and of effect that can be seen in the world. The objects
 * and effects are read while installing, so the templates and the settings bases must be bound
 * before, but the pools themselves are built later by the bound functions. A pool gets a function
 * that makes one more view when it is called.
 */
#include "app/Installers.h"

#include <algorithm>
#include <set>

#include "core/settings/IFxObjectBase.h"
#include "core/settings/ILootReplacementBase.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/render/ParticleView.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"
#include "game/interaction/FxRepository.h"
#include "game/interaction/pools/FxObjectPool.h"
#include "game/interaction/pools/ObjectPool.h"
#include "game/interaction/views/BacklightService.h"
#include "game/interaction/views/FxHelper.h"

namespace app {
namespace {

using namespace core::settings;
using namespace game::interaction;
using engine::compose::Container;
using engine::scene::Templates;

// Each new view may take another one of the type's templates.
void BindObjectPool(Container& game, const ObjectData& object, const IObjectBase& looks) {
  // The type is copied but looks is held by reference, so the base must outlive the pool.
  game.CachedFrom([type = object.Type, &looks](Container& scene) {
        Templates& templates = scene.Get<Templates>();
        return std::make_unique<ObjectPool>(type, [type, &looks, &templates]() -> InteractableView& {
          return *templates.Create(looks.Get(type)).Get<InteractableView>();
        });
      })
      .As<IObjectPool>();
}

void BindObjectPools(Container& game) {
  // One set serves both passes below, so a type that stands in both bases is an error, just like a
  // type that stands twice in one.
  std::set<ecs::ObjectType> bound;
  const auto bindAll = [&](const IObjectBase& looks) {
    for (const ObjectData& object : looks.Objects()) {
      // Objects without the script are skipped before their type is noted, so they neither get a
      // pool nor count as duplicates. The first template speaks for all of them, and the list must
      // not be empty.
      if (!game.Get<Templates>().HasScript(object.Prefabs.front(), "InteractableView")) continue;
      if (!bound.insert(object.Type).second)
        throw engine::Error(engine::Format("[PoolsInstaller] ObjectsBase already contains {0}", object.Type));
      BindObjectPool(game, object, looks);
    }
  };
  bindAll(game.Get<IObjectBase>());
  // What is held in a hand has another look while it lies about.
  bindAll(game.Get<ILootReplacementBase>());
}

void BindFxPool(Container& game, const FxPrefab& fx) {
  game.CachedFrom([&fx](Container& scene) {
        return std::make_unique<FxObjectPool>(fx.Type, [&fx, &scene]() -> FxView& {
          // The view lasts as long as the longest piece of the effect: upper lives of 0.5 and 2
          // seconds give 2, and an effect without pieces gives 0.
          float seconds = 0;
          for (const auto& piece : scene.Get<engine::render::Looks>().GetEffect(fx.Prefab))
            seconds = std::max(seconds, piece.How.Life.Y);
          engine::scene::Object& object = scene.Get<engine::scene::World>().Create(fx.Prefab);
          object.Add(scene.Build<engine::render::ParticleView>(
              engine::render::ParticleViewSettings{.Effect = fx.Prefab}));
          return object.Add(scene.Build<FxView>(seconds));
        });
      })
      .As<IFxObjectPool>();
}

}  // namespace

void InstallViews(Container& game) {
  game.Single<BacklightService>().As<IBacklightService>();
  game.Fresh<FxHelper>().As<game::world::IFxHelper>();
  BindObjectPools(game);
  game.Single<FxRepository>().As<IFxRepository>();
  // The pools keep a reference to fx, so the entries must stay in place while the pools live.
  for (const FxPrefab& fx : game.Get<IFxObjectBase>().FxObjects()) BindFxPool(game, fx);
}

}  // namespace app
