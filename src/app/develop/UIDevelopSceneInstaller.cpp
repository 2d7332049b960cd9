/*
 * Opens the bag and the crafting window on a game that stands still, with a player, an inventory
 * and a station made only for this. The installer binds the panels, windows and game services,
 * then UIDevelopSceneInstaller, whose Initialize creates the entities and fires the signals that
 * open the windows. The entities have to exist before the panels are opened on them, so the order
 * inside Initialize matters. No entity systems are installed, and what is on the screen changes
 * only through the panels and services themselves.
 */
#include "app/Installers.h"

#include "app/develop/GameHudWindowTest.h"
#include "core/services/IRandomProvider.h"
#include "core/settings/IInventorySettingsBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/IPlayerParameters.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/runtime/EcsInstaller.h"
#include "game/GameExtensions.h"
#include "game/items/IItemFactory.h"
#include "ui/crafting/CraftContainerViewController.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/hud/CloseViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/windows/GameWindows.h"

namespace app::develop {
namespace {

using engine::compose::Container;

constexpr int InitialCoins = 100;
constexpr int FreeSlotsCount = 2;  // for wood and boulders, which there always are
// The largest count that a random stack can get. Range takes its upper bound as exclusive, so
// FillInventory passes this number plus one.
constexpr int MostInOneStack = 998;

class UIDevelopSceneInstaller : public engine::compose::IInitializable {
 public:
  UIDevelopSceneInstaller(ecs::GameContext& game, ecs::UidGenerator& uids, game::items::IItemFactory& items,
                          core::IRandomProvider& random, const core::settings::IObjectsSettingBase& objects,
                          const core::settings::IPlayerParameters& parameters,
                          const core::settings::IInventorySettingsBase& settings,
                          ui::crafting::CraftContainerViewController& recipes,
                          ui::hud::CoinsViewController& coins,
                          ui::hud::VitalParametersViewController& vitalParameters,
                          engine::compose::SignalBus& signals)
      : _game(game),
        _uids(uids),
        _items(items),
        _random(random),
        _objects(objects),
        _parameters(parameters),
        _settings(settings),
        _recipes(recipes),
        _coins(coins),
        _vitalParameters(vitalParameters),
        _signals(signals) {}

  // Each step uses the one before: the inventory is created with the uid of the player, and
  // FillInventory needs the inventory for its capacity and its uid.
  void Initialize() override {
    const ecs::GameEntity& player = game::CreatePlayer(_game, _uids, {}, 0, InitialCoins, _parameters);
    _inventory = &game::CreateInventory(_game, _uids, player.uid().Value, _settings.ContainerSettings());
    FillInventory();
    // These two controllers are initialized by hand, after the player has been created with the
    // coins and parameters given above.
    _coins.Initialize();
    _vitalParameters.Initialize();

    ecs::GameEntity& station = game::CreateStation(_game, _uids, ecs::Uid::Empty, ecs::StationType::Regular);
    // The station is marked as in use before the recipes are opened with its uid and the same
    // station type.
    station.isInteracted(true);
    _recipes.Open(station.uid().Value, ecs::StationType::Regular);
    // Both windows have to be in the list given to BindUiWindows below.
    _signals.Fire(signals::SignalOpenWindow::Build<GameHudWindowTest>());
    _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::CraftWindow>());
  }

 private:
  // Fills every slot from 0 to the capacity less one. With a capacity of 20, the random things
  // take 1 to 18, wood takes 19 and boulders take 0. The capacity has to be at least 2: with 1,
  // wood and boulders would both get index 0.
  void FillInventory() {
    // The predicate accepts everything, so any known object can turn up, also several times. The
    // list must not be empty while there are random slots to fill, as each of them takes an
    // element from it.
    const auto all = _objects.GetObjectsByPredicate([](const auto&) { return true; });
    const int random = _inventory->capacity().Value - FreeSlotsCount;
    for (int index = 1; index <= random; ++index)
      Put(all[_random.Range(0, static_cast<int>(all.size()))]->Type, _random.Range(0, MostInOneStack + 1),
          index);
    Put(ecs::ObjectType::Wood, 20, random + 1);
    Put(ecs::ObjectType::StoneBoulder, 20, 0);
  }

  // An item belongs to the bag because it carries the uid of the bag, and its index is the slot.
  // Nothing here checks whether that slot is taken, so callers must pass each index once.
  void Put(ecs::ObjectType type, int count, int index) {
    ecs::GameEntity& item = _items.CreateItem(type);
    item.AddCount(count);
    item.AddIndex(index);
    item.AddInContainer(_inventory->uid().Value);
  }

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  game::items::IItemFactory& _items;
  core::IRandomProvider& _random;
  const core::settings::IObjectsSettingBase& _objects;
  const core::settings::IPlayerParameters& _parameters;
  const core::settings::IInventorySettingsBase& _settings;
  ui::crafting::CraftContainerViewController& _recipes;
  ui::hud::CoinsViewController& _coins;
  ui::hud::VitalParametersViewController& _vitalParameters;
  engine::compose::SignalBus& _signals;
  // Not owned, and null until Initialize has created the inventory. FillInventory and Put use it
  // without a check.
  ecs::GameEntity* _inventory = nullptr;
};

}  // namespace

void InstallUIDevelopScene(Container& scene, ecs::Contexts& contexts) {
  InstallTemplates(scene);
  DrawIcons(scene);
  ui::BindWindowsController(scene);
  InstallLocalization(scene);
  InstallGameStores(scene);
  InstallAudio(scene);

  // The canvas comes before the panels, since each of the calls below takes it as the parent for
  // its views.
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  ui::BindUiView<ui::hud::CloseViewController, ui::hud::CloseView>(scene, canvas)
      .As<ui::hud::CloseViewController, engine::compose::IInitializable>();
  InstallIndicators(scene, canvas);
  InstallContainerPanels(scene, canvas);
  // Binds, among others, the CraftContainerViewController that UIDevelopSceneInstaller takes in
  // its constructor and opens on the station.
  InstallCraftingPanels(scene, canvas);
  InstallNewsPanels(scene, canvas);
  InstallAlertPanel(scene, canvas);
  InstallAdvertPanel(scene, canvas);
  ui::BindUiWindows<GameHudWindowTest, ui::windows::CraftWindow, ui::windows::ItemInfoWindow,
                    ui::windows::AlertWindow>(scene);

  InstallPlayer(scene);
  InstallMap(scene);
  InstallItems(scene);
  InstallCrafting(scene);
  InstallAdverts(scene);
  ecs::InstallEcs(scene, contexts, {}, "Ecs");  // without systems, nothing happens to the things
  scene.Single<UIDevelopSceneInstaller>().As<engine::compose::IInitializable>().Eager().Order(1000);
}

}  // namespace app::develop
