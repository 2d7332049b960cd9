/*
 * Builds a small world with a camera, a player and an inventory, in which tests lay things and ask
 * what the aim finds. The constructor registers the services and a prefab for each of three
 * layers, adds the systems, begins, and then makes the entities the helpers rely on. Lay()
 * describes a thing and runs a frame so that it has its object, while Carry() puts one into the
 * bag. Aim() runs a frame and reads what the systems left in InteractInfo.
 */
#pragma once

#include "ecs/model/game/Durability.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "engine/physics/Collider.h"
#include "engine/render/CameraView.h"
#include "engine/render/Renderer.h"
#include "game/AddSystems.h"
#include "game/building/IConstructionsService.h"
#include "game/interaction/aim/DetectInteractableService.h"
#include "game/interaction/aim/DetectTargetService.h"
#include "game/world/SmallWorld.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::interaction {

// The player's eyes look along z. Things are a metre wide, and lie where a test puts them.
struct AimWorld : world::SmallWorld {
  using GameEntity = ecs::GameEntity;
  using ObjectType = ecs::ObjectType;
  using Vector3 = engine::Vector3;

  // Stands in for the building rules and answers from the type alone: only WoodenFloor is a floor,
  // only WoodenWall can't be moved. Places are ignored.
  struct Deck : building::IConstructionsService {
    void Add(ecs::ConstructionPlace, ecs::Uid) override {}
    bool IsFloor(const GameEntity& entity) const override {
      return entity.objectType().Value == ObjectType::WoodenFloor;
    }
    bool IsEmpty(ecs::ConstructionPlace) const override { return true; }
    ecs::Uid GetAttachedObject(ecs::ConstructionPlace) const override { return ecs::Uid::Empty; }
    bool CanBuild(ObjectType, ecs::ConstructionPlace, std::optional<ecs::Uid>) const override { return true; }
    bool CanMove(ObjectType type, ecs::ConstructionPlace, engine::Quaternion) const override {
      return type != ObjectType::WoodenWall;
    }
  } Deck;
  engine::render::Window Window{{.Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer{Window, Clock, Looks};
  world::PlayerCameraHolder Holder;
  engine::scene::Object& Eyes = World.Create("Eyes");

  AimWorld() {
    Holder.SetCamera(
        &Eyes.Add(std::make_unique<engine::render::CameraView>(Renderer, engine::render::CameraSettings{})));
    Scene.Instance<world::IPlayerCameraHolder>(Holder);
    Scene.Instance<building::IConstructionsService>(Deck);
    Scene.Single<world::RayCastProvider>().As<world::IRayCastProvider>();
    // Tests put their things around this reach of 3.5, counted to the near face: a cube at 3.8 is
    // found, one at 4.4 is not.
    Scene.Single<DetectInteractableService>(3.5f).As<IDetectInteractableService>();
    Scene.Single<DetectTargetService>().As<IDetectTargetService>();
    // The layer's name doubles as the prefab's name, which is how Lay() chooses the layer.
    for (const char* layer : {core::layers::Interactable, core::layers::Floor, core::layers::Ai})
      Show(layer, [this, layer](engine::scene::Object& object) -> LinkableView& {
        object.SetLayer(World.Layers().Find(layer));
        object.Add<engine::physics::BoxCollider>(
            Physics, engine::physics::BoxColliderSettings{.Size = Vector3::One()});
        return object.Add<ObjectView>();
      });
    AddAimSystems(Systems);
    world::AddWeaponSystems(Systems);
    Begin();
    Game.ReplaceGameMode(ecs::GameMode::Game);
    Game.ReplaceInteractInfo(std::nullopt);
    Make(ObjectType::None).isPlayer(true);
    Game.playerEntity()->AddPosition(Vector3{});
    Make(ObjectType::None).isInventory(true);
  }

  // Members are destroyed before the base that holds World, so a camera left to World would
  // outlive the Renderer it was given.
  ~AimWorld() override { Eyes.Destroy(); }  // before the renderer goes

  GameEntity& Make(ObjectType type) {
    GameEntity& entity = Game.CreateEntity();
    entity.AddUid(Uids.Next());
    entity.AddObjectType(type);
    return entity;
  }
  GameEntity& Lay(ObjectType type, Vector3 at, const char* layer = core::layers::Interactable) {
    GameEntity& thing = Make(type);
    thing.AddPrefab(layer);
    thing.AddPosition(at);
    thing.AddRotation(engine::Quaternion());
    thing.isInstantiate(true);
    RunFrame();
    return thing;
  }
  GameEntity& Carry(ObjectType type) {
    GameEntity& item = Make(type);
    item.AddInContainer(Game.inventoryEntity()->uid().Value);
    // Half worn, which gives a share of 15 / 30 = 0.5.
    item.AddDurability(15.0f);
    item.AddMaxDurability(30.0f);
    return item;
  }
  // What the panel shows: "Loot", or "Loot!" where it would not work.
  std::string Aim() {
    RunFrame();
    const auto& info = Game.interactInfo().Value;
    return info ? std::string(engine::NameOf(info->Type)) + (info->Success ? "" : "!") : "nothing";
  }
  // Call it only after Aim() has answered Resource, with or without "!": Value must be filled, and
  // std::get throws if the parameters are of another kind.
  const ecs::ResourceInteractParameters& Resource() {
    return std::get<ecs::ResourceInteractParameters>(Game.interactInfo().Value->Parameters);
  }
};

}  // namespace game::interaction
