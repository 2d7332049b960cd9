#pragma once

#include "core/services/EngineRandomProvider.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Transform.h"
#include "engine/animation/Motions.h"
#include "engine/audio/Audio.h"
#include "engine/base/Assets.h"
#include "engine/navigation/Navigation.h"
#include "engine/navigation/Scripts.h"
#include "engine/physics/Scripts.h"
#include "engine/render/ModelView.h"
#include "engine/scene/Templates.h"
#include "engine/tween/Tweens.h"
#include "game/AddSystems.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/enemies/AddEnemyScripts.h"
#include "game/interaction/views/NavMeshAreaView.h"
#include "game/world/GameSignals.h"
#include "game/world/PlayerWorld.h"
#include "game/world/enemies/AiService.h"
#include "game/world/enemies/NavMeshService.h"
#include "game/world/enemies/NoiseService.h"
#include "game/world/enemies/tasks/BindTasks.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::world {

// A small world with enemies as the game's own files describe them, but without their models.
struct EnemyWorld : PlayerWorld {
  engine::tween::Tweens Tweens{Clock};
  engine::audio::Audio Audio{engine::AssetPath(""), engine::audio::Output::Silence};
  engine::navigation::Navigation Navigation{Clock, engine::navigation::AreaNames::Numbered("Zone", 25)};

  EnemyWorld() {
    Signals.Declare<signals::SignalSeekerAppear>(engine::compose::Listeners::Optional);
    Scene.Instance(Tweens);
    Scene.Instance(Audio);
    Scene.Instance(Navigation);
    Scene.Instance(_motions);
    Scene.Instance<interaction::IBacklightService>(_light);
    Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
    Scene.Single<PlayerCameraHolder>().As<IPlayerCameraHolder>();
    Scene.Single<RayCastProvider>().As<IRayCastProvider>();
    Scene.Single<AiService>().As<IAiService>();
    Scene.Single<NavMeshService>().As<INavMeshService, ecs::IResetable>();
    Scene.Single<NoiseService>().As<INoiseService>();
    BindTasks(Scene);
    AddEnemySystems(Systems);

    _scripts.Add<Unseen, engine::render::ModelViewSettings>("ModelView");
    engine::animation::AddAnimationScripts(_scripts);
    engine::physics::AddPhysicsScripts(_scripts);
    engine::navigation::AddNavigationScripts(_scripts);
    interaction::AddEnemyScripts(_scripts);
    _scripts.Add<interaction::NavMeshAreaView>("NavMeshAreaView");
    for (const char* name : {"Beetle", "Seeker", "NavMeshBaker"})
      Show(name, [this, name](engine::scene::Object& place) -> interaction::LinkableView& {
        engine::scene::Object& body = _templates.CreateAt(name, place.Position());
        place.Destroy();
        return *body.Get<interaction::LinkableView>();
      });
    _update = Frames.On(engine::frame::Phase::Scripts, "tweens", [this] { Tweens.Update(); });
  }
  // Destroys the views while the services that they use still exist.
  ~EnemyWorld() override { Game.DestroyAllEntities(); }

  // The player has moved before, so that enemies act.
  void Begin(engine::Vector3 at) {
    PlayerWorld::Begin(at);
    Game.isPlayerStartMove(true);
  }
  ecs::GameEntity& Enemy(ecs::EEnemyType type, engine::Vector3 at) {
    return game::CreateAi(Game, Uids, type, at);
  }
  ecs::GameEntity& Beetle(engine::Vector3 at) { return Enemy(ecs::EEnemyType::Beetle, at); }

  // Runs frames until the condition holds, at most for the given seconds. Returns whether it holds.
  bool RunUntil(std::function<bool()> isSo, float seconds) {
    for (const double end = Clock.Time() + seconds; Clock.Time() < end;) {
      if (isSo()) return true;
      RunFrame();
    }
    return isSo();
  }

 private:
  struct Unseen : engine::scene::Script, engine::scene::IParts {
    explicit Unseen(const engine::render::ModelViewSettings&) {}
    int FindPart(std::string_view) const override { return 0; }
    void MovePart(int, engine::Vector3, engine::Quaternion, engine::Vector3) override {}
  };
  struct NoLight : interaction::IBacklightService {
    void Backlight(engine::render::ModelView*, interaction::EBacklightColor) override {}
    void RemoveBacklight(engine::render::ModelView*) override {}
  };

  NoLight _light;
  engine::animation::Motions _motions;
  engine::scene::ScriptCatalog _scripts;
  engine::scene::Templates _templates{World, _scripts, Scene};
  engine::Subscription _update;
};

}  // namespace game::world
