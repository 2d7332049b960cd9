/*
 * Builds a small game world for mission tests and gives them ways to act on it and to read the
 * outcome. The services that missions use are bound while the world is being constructed, and the
 * fixture then adds the oases and listens to mission signals. A test writes its missions into
 * Missions.Data, asks for one with a CreateMission entity, fires signals as the player's deeds,
 * and reads statuses back from the persistence services. Read and StatusOf run a frame themselves,
 * so that the systems can act on what was asked.
 */
#pragma once

#include "core/services/IDateTimeService.h"
#include "core/settings/MissionBase.h"
#include "core/storage/DaoEmpty.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/ParentTransform.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/mission/CreateMission.h"
#include "ecs/model/quest/Progress.h"
#include "ecs/runtime/IBootstrap.h"
#include "game/items/CraftSignals.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/world/GameSignals.h"
#include "quests/AddSystems.h"
#include "quests/MissionSignals.h"
#include "quests/QuestToDo.h"
#include "quests/WantedItems.h"
#include "quests/builders/MissionModels.h"
#include "quests/records/MissionPersistenceService.h"
#include "quests/records/QuestPersistenceService.h"

namespace quests {

// The services outside src/quests that missions need.
struct Surroundings {
  struct {
    std::string Shown;
    engine::streams::Subscriptions Heard;
  } Panel;
  struct Calendar : core::IDateTimeService {
    // The clock stands still, so a time taken from it is the same in each run.
    engine::DateTime UtcNow() const override { return {12345}; }
    engine::LocalTime Now() const override { return {}; }
  };

  core::settings::MissionBase Missions;
  Calendar Dates;

  void Install(game::items::ContainersWorld& world) {
    using namespace signals;
    world.Signals.Declare<SignalAddItemInContainer>();
    world.Signals.Declare<SignalEnterLocation>();
    world.Signals.Declare<SignalDealDamageEnemy>();
    world.Signals.Declare<SignalOpenDropContainer>();
    // An earlier binding is removed first, so that lookups of the interface lead to Missions,
    // which Write fills after the world has been built.
    world.Scene.Unbind<core::settings::IMissionBase>();
    world.Scene.Instance<core::settings::IMissionBase>(Missions);
    // Notes each signal as its word and the quest's number: showing quest 11 adds "show11 " to
    // Panel.Shown. A signal without a quest adds "none " for either word, so the two signals look
    // alike there.
    const auto show = [&]<class Signal>(std::string word) {
      world.Signals.Declare<Signal>();
      Panel.Heard.Add(world.Signals.On<Signal>([this, word](const Signal& signal) {
        Panel.Shown += signal.Quest ? word + std::to_string(signal.Quest->idLong().Value) + " " : "none ";
      }));
    };
    show.template operator()<SignalShowQuest>("show");
    show.template operator()<SignalTickOffQuest>("tick");
    world.Scene.Instance<core::IDateTimeService>(Dates);
    world.Scene.Single<core::DaoEmpty<MissionFile>>().As<core::IDao<MissionFile>>();
    world.Scene.Single<core::DaoEmpty<QuestFile>>().As<core::IDao<QuestFile>>();
    world.Scene.Single<MissionPersistenceService>().As<IMissionPersistenceService>();
    world.Scene.Single<QuestPersistenceService>().As<IQuestPersistenceService>();
    world.Scene.Single<QuestToDo>();
    world.Scene.Single<WantedItems>().As<game::items::IWantedItems>();
    world.Scene.Single<MissionModels>().As<IMissionModels>();
    AddMissionSystems(world.Systems);
  }
};

// A player, two oases, and missions that each test writes itself.
struct MissionsTest : Surroundings, game::items::ContainersWorld {
  using ObjectType = ecs::ObjectType;
  using Vector3 = engine::Vector3;

  // Surroundings has to stay the first base. Its members are then alive when ContainersWorld runs
  // the callback that installs them, whereas the fixture's own members, such as First, are not yet
  // initialised at that point.
  MissionsTest()
      : ContainersWorld([surroundings = static_cast<Surroundings*>(this)](ContainersWorld& world) {
          surroundings->Install(world);
        }) {
    Player->AddPosition(Vector3());
    AddOases();
    // This loot has a type and an oasis but no position, and it is not flagged as instantiated.
    // Tests that need loot to point the player at make their own.
    for (const ObjectType type : {ObjectType::Flint, ObjectType::Ore}) {
      ecs::GameEntity& loot = Make();
      loot.AddObjectType(type);
      loot.AddParent(First->uid().Value);
    }
    Hear<signals::SignalMissionCreated>("mission created");
    Hear<signals::SignalMissionStarted>("mission started");
    Hear<signals::SignalMissionStopped>("mission stopped");
    Hear<signals::SignalMissionCompleted>("mission completed");
    Hear<signals::SignalMissionQuestStarted>("quest started");
    Hear<signals::SignalMissionQuestCompleted>("quest completed");
  }

  void AddOases() {
    First = &AddOasis("Oasis_first", {10, 0, 0});
    Second = &AddOasis("Oasis_second", {-10, 0, 0});
  }
  // The scene object and the entity must get the same position, since crates take their parent
  // transform from the one and their world position from the other.
  ecs::GameEntity& AddOasis(const std::string& name, Vector3 at) {
    ecs::GameEntity& oasis = Make();
    engine::scene::Object& ground = World.Create(name);
    ground.SetPosition(at);
    oasis.isOasis(true);
    oasis.AddName(name);
    oasis.AddPosition(at);
    oasis.AddTransform(&ground);
    return oasis;
  }
  // The position given is relative to the oasis: {1, 0, 0} in the first oasis, which lies at {10,
  // 0, 0}, becomes {11, 0, 0} in the world.
  ecs::GameEntity& AddCrate(const ecs::GameEntity& oasis, Vector3 at) {
    ecs::GameEntity& crate = *Game.GetEntityWithUid(MakeContainer(4));
    crate.isDropContainer(true);
    crate.AddParent(oasis.uid().Value);
    crate.AddParentTransform(oasis.transform().Value);
    crate.AddLocalPosition(at);
    crate.AddPosition(oasis.position().Value + at);
    return crate;
  }
  // An enemy is tied to its oasis by Owner, not by Parent as crates and loot are.
  ecs::GameEntity& AddEnemy(const ecs::GameEntity& home) {
    ecs::GameEntity& enemy = Make();
    enemy.isAi(true);
    enemy.AddOwner(home.uid().Value);
    return enemy;
  }

  // The player has read the note of a mission that has these quests. Their numbers are 11, 12 and so on.
  void Read(std::vector<core::settings::MissionQuestVo> quests) {
    // The mission must be in the settings before the frame that handles the request for number 1.
    Write(std::move(quests));
    Contexts.mission().CreateEntity().AddCreateMission(1);
    RunFrame();
  }
  // Replaces all missions by a single one. Numbers and names set by the caller are overwritten, so
  // two quests become 11 "Quest11" and 12 "Quest12".
  void Write(std::vector<core::settings::MissionQuestVo> quests) {
    core::settings::MissionVo mission{.Name = "Mission", .Id = 1, .Quests = std::move(quests)};
    mission.Texts = {"Letter", "Dear finder", {{1, "Page one"}, {2, "Page two"}}};
    for (std::int64_t id = 11; auto& quest : mission.Quests) {
      quest.Id = id++;
      quest.Name = "Quest" + std::to_string(quest.Id);
      if (quest.LocationName.empty()) quest.LocationName = "Oasis_first";
    }
    Missions.Data = {std::move(mission)};
  }
  // Fires the signal alone and puts nothing into a container. An empty source means that the
  // item's origin is unknown.
  void Obtain(ObjectType type, std::optional<ecs::ItemToContainerSource> source, bool isInventory = true) {
    Signals.Fire(signals::SignalAddItemInContainer{
        .ObjectType = type, .AddedCount = 1, .Source = source, .IsInventory = isInventory});
  }

  // Runs a frame before it looks, so each call also moves the game on. A quest without a record
  // gives an empty string.
  std::string StatusOf(std::int64_t quest) {
    RunFrame();
    const auto status = Quests().GetQuestStatus(quest);
    return status ? std::string(engine::NameOf(*status)) : "";
  }
  // Runs no frame, and needs mission 1 to have a record already, because the result is
  // dereferenced unchecked.
  std::string MissionStatus() {
    return std::string(
        engine::NameOf(Scene.Get<IMissionPersistenceService>().GetPersistenceMission(1)->Status));
  }
  IQuestPersistenceService& Quests() { return Scene.Get<IQuestPersistenceService>(); }

  // Set in the constructor's body, so member initialisers of derived fixtures can already use both
  // oases.
  ecs::GameEntity* First = nullptr;
  ecs::GameEntity* Second = nullptr;
  std::vector<std::string> Told;  // of missions and quests, on the signal bus

 private:
  template <class Signal>
  void Hear(std::string what) {
    Signals.Declare<Signal>();
    _heard.Add(Signals.On<Signal>([this, what](const Signal&) { Told.push_back(what); }));
  }
  // Declared after Told and held by the derived class, so it is destroyed before the list it
  // writes to and before the world's signal bus.
  engine::streams::Subscriptions _heard;
};

}  // namespace quests
