/*
 * Checks what a press of the interact button does, depending on what the player aims at, what he
 * holds and what he did shortly before. The fixture sets the aim directly, and Press creates an
 * input and runs one frame of the real input systems. Results show up as action entities, as the
 * player's interacting flag, or as texts in Heard, which notes signals in the order they arrive.
 * Many cases depend on time: Run lets some pass between presses, because earlier work or shots
 * hold back later ones. Other tests cover the stick, building mode and the craft button.
 */
#include "core/settings/WeaponBase.h"
#include "core/signals/GameWindows.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/InteractedWithDropContainer.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/input/MoveVelocity.h"
#include "ecs/model/input/PlacementMode.h"
#include "ecs/model/input/Stick.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "game/AddSystems.h"
#include "game/GameExtensions.h"
#include "game/HudSignals.h"
#include "game/building/IPlacementService.h"
#include "game/interaction/IDetectInteractableService.h"
#include "game/items/containers/AddItemProcessorChainFactory.h"
#include "game/items/containers/ContainerService.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/world/GameSignals.h"
#include "game/world/SmallWorld.h"

namespace game::input {
namespace {

using ecs::ActionMatcher;
using ecs::GameMode;
using ecs::InteractInfo;
using ecs::InteractType;
using ecs::ObjectType;
using testing::ElementsAre;

// The player, something to aim at, and a note of what was said and opened.
struct InteractTest : world::SmallWorld {
  // Aims are set through Aim, so the ray cast can answer nothing. Only FindTooFar matters, and a
  // test controls it through TooFar.
  struct Eyes : interaction::IDetectInteractableService {
    float RayCastDistance() const override { return 0; }
    void SetRayCastDistance(float) override {}
    bool Detect(engine::Vector3, engine::Vector3) override { return false; }
    const ecs::GameEntity* FindTooFar() const override { return TooFar; }
    const ecs::GameEntity* TooFar = nullptr;
  } Eyes;
  // Remembers just the last order: the name of a new piece, the uid of a moved one, or "nothing"
  // after the end.
  struct Placement : building::IPlacementService {
    ObjectType PlacementObject() const override { return ObjectType::None; }
    std::optional<ecs::Uid> ChangePlaceObjectUid() const override { return {}; }
    bool CanPlace() const override { return false; }
    building::DoPlacementResponse DoPlacement() override { return {}; }
    void BeginPlacementItem(ObjectType objectType) override { Now = engine::NameOf(objectType); }
    void BeginPlacementItemById(ecs::Uid uid) override { Now = uid.ToString(); }
    void EndPlacement() override { Now = "nothing"; }
    std::string Now;
  } Placement;

  InteractTest() {
    Scene.Single<items::ItemFactory>().As<items::IItemFactory>();
    Scene.Single<items::ObjectFactory>().As<items::IObjectFactory>();
    Scene.Single<items::AddItemProcessorChainFactory>().As<items::IAddItemProcessorChainFactory>();
    Scene.Single<items::ContainerService>().As<items::IContainerService>();
    Scene.Instance<building::IPlacementService>(Placement);
    Scene.Instance<interaction::IDetectInteractableService>(Eyes);
    // Each listener boils its signal down to a short text, so that one list can show both what was
    // said and in which order.
    Listen<signals::SignalToolRequired>(
        [](const auto& tool) { return "needs " + std::string(engine::NameOf(tool.ToolType)); });
    // Alerts are cut to their first 11 characters, which is just long enough for "Cannot move".
    Listen<signals::SignalAlert>([](const auto& alert) { return alert.Message.substr(0, 11); });
    Listen<signals::SignalInfoMessage>([](const auto& info) { return info.Message; });
    Listen<signals::SignalBuildingEnded>([](const auto&) { return std::string("built"); });
    Listen<signals::SignalOpenWindow>([](const auto& window) { return std::string(window.Type->Name); });
    Listen<signals::SignalDisplayHint>([this](const auto& hint) {
      // Keeps the button of the hint, so that a test can accept the offer by calling Offer.
      Offer = hint.ExecuteAction;
      return hint.Message;
    });
    AddInputSystems(Systems);
    Begin();
    Player = &Make(ObjectType::None);
    Player->isPlayer(true);
    Player->AddPosition(engine::Vector3{});
    Make(ObjectType::None).isInventory(true);
    // Room for one item is enough for a tool to be offered; the test of the missing tool takes
    // this room away.
    Game.inventoryEntity()->AddCapacity(1);
    // Leaves the component in place with an empty value, so the systems find an aim that points at
    // nothing.
    Aim({});
  }

  // A signal is declared here before it is subscribed to. The note function is copied into the
  // handler, so passing a temporary lambda is fine.
  template <class Signal, class Note>
  void Listen(Note note) {
    Signals.Declare<Signal>();
    _heard.Add(Signals.On<Signal>([this, note](const Signal& signal) { Heard.push_back(note(signal)); }));
  }
  ecs::GameEntity& Make(ObjectType type) {
    ecs::GameEntity& entity = Game.CreateEntity();
    entity.AddUid(Uids.Next());
    entity.AddObjectType(type);
    return entity;
  }
  void Aim(std::optional<InteractInfo> aim) { Game.ReplaceInteractInfo(std::move(aim)); }
  void Press() {
    Input.CreateEntity().isInteract(true);
    RunFrame();
    EXPECT_EQ(Input.GetGroup(ecs::InputMatcher::Interact()).Count(), 0) << "a press counts once";
  }
  // Puts an armed weapon into the player's hands, with its values from the weapon settings; the
  // type therefore needs an entry there. A weapon he held before is replaced in his hands, but its
  // entity stays.
  ecs::GameEntity& Take(ObjectType type) {
    ecs::GameEntity& weapon = Make(type);
    weapon.AddOwner(Player->uid().Value);
    weapon.AddWeapon(&Settings().Get<core::settings::WeaponBase>().Get(type));
    Player->ReplaceItemInHands(weapon.uid().Value, type);
    return weapon;
  }
  // These actions pile up over the frames of a test, so the expected numbers are running totals
  // and not counts for one press.
  int Interactions() { return Action.GetGroup(ActionMatcher::InteractedWithItem()).Count(); }

  const InteractInfo Weapon{InteractType::Weapon, ecs::WeaponInteractParameters{}};
  ecs::GameEntity* Player = nullptr;
  std::vector<std::string> Heard;
  std::function<void()> Offer;

 private:
  // Comes after Heard and Offer, so the handlers are gone before the members they write to.
  engine::streams::Subscriptions _heard;
};

TEST_F(InteractTest, TheStickIsPassedOnUnlessItIsBlocked) {
  Input.ReplaceStick(engine::Vector2{0.5f, 1});
  RunFrame();
  EXPECT_EQ(Input.moveVelocity().Value, (engine::Vector3{0.5f, 0, 1}));
  Input.isBlockMove(true);
  Input.ReplaceStick(engine::Vector2{});
  RunFrame();
  // Blocking freezes the last velocity instead of clearing it: the stick is back at zero, yet the
  // old value remains.
  EXPECT_EQ(Input.moveVelocity().Value, (engine::Vector3{0.5f, 0, 1}));
}

TEST_F(InteractTest, APressActsOnWhatThePlayerAimsAt) {
  Press();
  EXPECT_EQ(Interactions(), 0);
  int count = 0;
  for (const InteractType type : {InteractType::Loot, InteractType::Station, InteractType::Placement,
                                  InteractType::Usable, InteractType::Note}) {
    // The player's own uid serves as a target here, since only the number of actions is checked.
    Aim(InteractInfo{type, ecs::TargetInteractParameters{Player->uid().Value}});
    Press();
    EXPECT_EQ(Interactions(), ++count) << engine::NameOf(type);
  }
  Aim(InteractInfo{InteractType::Resource, ecs::ResourceInteractParameters{}});
  Press();
  EXPECT_TRUE(Player->isInteracting()) << "he swings his tool";
  // Work on a resource shows as the interacting flag alone and adds no action to the count.
  EXPECT_EQ(Interactions(), count);
}

// The second press would land the balloon before it has risen.
TEST_F(InteractTest, ADoubleClickPullsTheHandleOnce) {
  // The first pull fails and does not block the next one, which brings the count to 2. From then
  // on, presses about 0.2 and 0.4 seconds later are swallowed, and one at about 0.9 seconds counts
  // again.
  InteractInfo handle{InteractType::Usable, ecs::UsableInteractParameters{Player->uid().Value}, false};
  Aim(handle);
  Press();
  handle.Success = true;  // he has just reached the deck
  Aim(handle);
  for (int i = 0; i < 3; ++i) {
    Press();
    EXPECT_EQ(Interactions(), 2);
    Run(0.2f);
  }
  Run(0.3f);
  Press();
  EXPECT_EQ(Interactions(), 3);
}

TEST_F(InteractTest, OffersTheToolThatIsMissing) {
  // The aim is marked as failed because an axe is needed. The player hears which tool is missing,
  // gets an offer, and does not swing.
  Aim(InteractInfo{InteractType::Resource,
                   ecs::ResourceInteractParameters{.ToolTypeRequired = ObjectType::Axe}, false});
  Press();
  EXPECT_THAT(Heard, ElementsAre("needs Axe", "Get FREE \nAxe"));
  EXPECT_FALSE(Player->isInteracting());
  // Accepting only requests the axe for the inventory; the request is read straight from the
  // action, before another frame runs.
  Offer();
  const auto& added =
      Action.GetGroup(ActionMatcher::AddItemToContainer()).Single()->addItemToContainer().Data;
  EXPECT_EQ(added.ObjectType, ObjectType::Axe);
  EXPECT_EQ(added.ContainerUid, Game.inventoryEntity()->uid().Value);

  Heard.clear();
  // Without free room the need is still announced, but the offer is left out, as the axe would
  // have nowhere to go.
  Game.inventoryEntity()->ReplaceCapacity(0);
  Press();
  EXPECT_THAT(Heard, ElementsAre("needs Axe"));
}

TEST_F(InteractTest, WhoIsAttackedIsToldThatHeHasNoWeapon) {
  Press();
  EXPECT_THAT(Heard, testing::IsEmpty()) << "nobody is there";
  // An attacker is an AI entity whose target is the player. Without one, a press with empty hands
  // stays silent.
  ecs::GameEntity& beetle = Make(ObjectType::None);
  beetle.isAi(true);
  beetle.AddPosition(engine::Vector3{1, 0, 0});
  beetle.AddTarget(Player->uid().Value);
  Press();
  EXPECT_THAT(Heard, ElementsAre("No weapon in hand"));

  // A weapon in the equipment container is enough to silence the message, although he does not
  // hold it yet. The count therefore stays at the one from before.
  ecs::GameEntity& body = Make(ObjectType::None);
  body.isEquipment(true);
  ecs::GameEntity& spear = Make(ObjectType::StoneSpear);
  spear.AddEquippable(ecs::EEquipmentType::Weapon);
  spear.AddInContainer(body.uid().Value);
  Press();
  EXPECT_EQ(Heard.size(), 1u) << "it comes into his hand now";
}

TEST_F(InteractTest, CratesAreOpenedAndNotUsed) {
  const ecs::Uid crate = Make(ObjectType::DropContainer).uid().Value;
  // Crates are aimed at as usable things, so it is the object type that must lead to their own
  // action instead of the common one.
  Aim(InteractInfo{InteractType::Usable, ecs::UsableInteractParameters{crate}});
  Press();
  EXPECT_EQ(Action.GetGroup(ActionMatcher::InteractedWithDropContainer())
                .Single()
                ->interactedWithDropContainer()
                .ContainerUid,
            crate);
  EXPECT_EQ(Interactions(), 0);
}

TEST_F(InteractTest, RemainsStayClosedWhileThePlayerShootsOn) {
  ecs::GameEntity& container = Make(ObjectType::DropContainer);
  // An owner with a real uid marks these as the remains of somebody; the crate further down has
  // the empty uid.
  container.AddOwner(Make(ObjectType::None).uid().Value);
  const InteractInfo remains{InteractType::Usable, ecs::UsableInteractParameters{container.uid().Value}};
  const auto& opened = Action.GetGroup(ActionMatcher::InteractedWithDropContainer());
  Take(ObjectType::Rifle);
  Aim(Weapon);
  Press();
  Aim(remains);
  // Altogether 2.4 seconds pass and the remains stay shut, while a single pause of one second is
  // enough afterwards. Each press therefore starts the wait anew, so somebody who keeps on firing
  // does not open them by accident.
  for (int i = 0; i < 3; ++i) {
    Run(0.8f);
    Press();
  }
  EXPECT_EQ(opened.Count(), 0);
  Run(1);
  Press();
  EXPECT_EQ(opened.Count(), 1);

  ecs::GameEntity& crate = Make(ObjectType::DropContainer);
  crate.AddOwner(ecs::Uid::Empty);
  Aim(Weapon);
  Press();
  Aim(InteractInfo{InteractType::Usable, ecs::UsableInteractParameters{crate.uid().Value}});
  Press();
  EXPECT_EQ(opened.Count(), 2) << "a crate of no enemy opens at once";

  Take(ObjectType::StoneSpear);
  // Lets the wait after the rifle shot run out, so that what follows depends on the spear alone.
  Run(1);
  Aim(Weapon);
  Press();
  Aim(remains);
  Press();
  EXPECT_EQ(opened.Count(), 3) << "after a thrust, too";
}

TEST_F(InteractTest, AWeaponStrikesUnlessItReloads) {
  ecs::GameEntity& rifle = Take(ObjectType::Rifle);
  Aim(Weapon);
  // A countdown on the weapon entity means that it is reloading. It is removed by hand below, so
  // no time has to pass.
  rifle.AddCountdown(1.0f);
  Press();
  EXPECT_FALSE(Player->isInteracting());
  rifle.RemoveCountdown();
  Press();
  EXPECT_TRUE(Player->isInteracting());
}

TEST_F(InteractTest, AWeaponIsNotFiredAtWhatLiesAStepTooFar) {
  Take(ObjectType::Rifle);
  Aim(Weapon);
  // The aim still says weapon; it is the distant tree alone that turns the shot into a message.
  Eyes.TooFar = &Make(ObjectType::Tree);
  Press();
  EXPECT_FALSE(Player->isInteracting());
  EXPECT_THAT(Heard, ElementsAre("Tree: too far away"));
  Aim({});
  Press();
  EXPECT_EQ(Heard.size(), 2u) << "with empty hands, too";
  // Something within reach goes first: the loot is taken and no third message about the tree
  // appears.
  Aim(InteractInfo{InteractType::Loot, ecs::LootInteractParameters{}});
  Press();
  EXPECT_EQ(Interactions(), 1) << "he takes what is near";
  Eyes.TooFar = nullptr;
  // Taking the loot also holds back the rifle for a while, so without this pause the last press
  // would not fire.
  Run(1.5f);
  Aim(Weapon);
  Press();
  EXPECT_TRUE(Player->isInteracting());
  EXPECT_EQ(Heard.size(), 2u);
}

TEST_F(InteractTest, WhoChoosesWhatToMoveDoesNotFireHisGun) {
  Take(ObjectType::Rifle);
  Aim(Weapon);
  // In this mode a press is meant to pick an object to move, so the rifle stays quiet until the
  // player has a target.
  Game.ReplaceGameMode(GameMode::PreEditPlacement);
  Press();
  EXPECT_FALSE(Player->isInteracting());
  Player->AddTarget(ecs::Uid{1});
  Press();
  EXPECT_TRUE(Player->isInteracting()) << "a beetle is in his crosshair";
}

TEST_F(InteractTest, WorkingOnWhenNothingIsLeftToDoDoesNotFireTheGun) {
  // Leaves the player as he is when the tree has just fallen: he has pressed for work, and now
  // nothing but his weapon is left to use.
  const auto work = [this](const InteractInfo& aim) {
    Aim(aim);
    Press();
    Aim(Weapon);
  };
  // The flag would stay set from an earlier strike, so it is cleared first and then tells about
  // this press alone.
  const auto strikes = [this] {
    Player->isInteracting(false);
    Press();
    return Player->isInteracting();
  };
  Take(ObjectType::Rifle);
  const InteractInfo tree{InteractType::Resource, ecs::ResourceInteractParameters{}};
  for (const InteractInfo& aim : {tree, InteractInfo{InteractType::Loot, ecs::LootInteractParameters{}},
                                  InteractInfo{InteractType::Usable, ecs::UsableInteractParameters{}}}) {
    SCOPED_TRACE(engine::NameOf(aim.Type));
    work(aim);
    // The presses come 1.2 seconds apart and none of them fires, though 3.6 seconds pass in all; a
    // pause of 1.5 seconds then ends the wait. Each held-back press thus prolongs it.
    for (int i = 0; i < 3; ++i) {
      Run(1.2f);  // as he chops who waits for each blow
      EXPECT_FALSE(strikes()) << i;
    }
    Run(1.5f);
    EXPECT_TRUE(strikes());
  }

  // Starts a new wait and lets no time pass, so the strikes that follow come from the enemy or the
  // blade and not from a wait that ran out.
  work(tree);
  Player->AddTarget(ecs::Uid{1});
  EXPECT_TRUE(strikes()) << "a beetle is in his crosshair";
  Player->RemoveTarget();
  ecs::GameEntity& beetle = game::CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {0, 0, 3});
  beetle.AddTarget(Player->uid().Value);
  EXPECT_TRUE(strikes()) << "a beetle comes for him";
  beetle.RemoveTarget();
  // With the beetle no longer after him the rifle is held back again, so the danger lifted the
  // wait only for as long as it lasted.
  EXPECT_FALSE(strikes());
  Take(ObjectType::StoneSpear);
  EXPECT_TRUE(strikes()) << "a blade costs nothing";
}

TEST_F(InteractTest, MovesAPlacedObjectThatCarriesNoOther) {
  ecs::GameEntity& table = Make(ObjectType::Table);
  table.AddPlace(ecs::ConstructionPlace{1, 1, 0});
  // The last value marks the move as refused. The press then gives an alert and its window, and
  // building mode does not begin.
  InteractInfo aim{InteractType::PlacedObject,
                   ecs::PlaceObjectInteractParameters{table.uid().Value, ObjectType::Table}, false};
  Aim(aim);
  Press();
  EXPECT_THAT(Heard, ElementsAre("Cannot move", testing::HasSubstr("AlertWindow")));

  Heard.clear();
  aim.Success = true;
  Aim(aim);
  Press();
  // One press switches the game mode, hands the table's uid to the service and opens the window.
  EXPECT_EQ(Game.gameMode().Value, GameMode::EditPlacement);
  EXPECT_EQ(Placement.Now, table.uid().Value.ToString());
  EXPECT_THAT(Heard, ElementsAre(testing::HasSubstr("PlacementWindow")));

  // The placement double hides nothing, so the table is hidden by hand to see that the end of the
  // move shows it again.
  table.isHidden(true);
  // Removing the component is the sign that building is over. The next frame restores the game
  // mode, ends the placement and reports it.
  Input.RemovePlacementMode();
  RunFrame();
  EXPECT_EQ(Game.gameMode().Value, GameMode::Game);
  EXPECT_EQ(Placement.Now, "nothing");
  EXPECT_FALSE(table.isHidden());
  EXPECT_EQ(Heard.back(), "built");

  // Without a uid the same component means a new piece, so the mode is Placement and the service
  // gets a type instead.
  Input.ReplacePlacementMode(ObjectType::WoodenFloor, std::nullopt);
  RunFrame();
  EXPECT_EQ(Game.gameMode().Value, GameMode::Placement);
  EXPECT_EQ(Placement.Now, "WoodenFloor");
}

TEST_F(InteractTest, TheCraftButtonOpensCraftingByHand) {
  // The workbench is made first and belongs to the player as well, so taking his first station
  // would open the wrong one.
  game::CreateStation(Game, Uids, Player->uid().Value, ecs::StationType::Workbench);
  const ecs::Uid hands =
      game::CreateStation(Game, Uids, Player->uid().Value, ecs::StationType::Regular).uid().Value;
  Input.isOpenCraft(true);
  RunFrame();
  // The flag is cleared within the frame, so one press opens the station once.
  EXPECT_FALSE(Input.isOpenCraft());
  EXPECT_EQ(Signal.GetGroup(ecs::SignalMatcher::SignalOpenStation()).Single()->signalOpenStation().StationUid,
            hands);
}

}  // namespace
}  // namespace game::input
