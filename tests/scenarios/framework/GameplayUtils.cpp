/*
 * Acts as the player in a scenario. It replaces stores and settings with doubles, loads the game,
 * and then works either through the panels, by clicks and gestures, or through entities in the
 * action and input contexts. Substitutes belong before Load, so that the game starts with them.
 * Click helpers such as OpenInventory require their panel to be active first and do not wait for
 * the effect, so the scenario has to check or wait for it.
 */
#include "framework/GameplayUtils.h"

#include "app/loading/SplashView.h"
#include "core/settings/DefaultStructureBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/input/Stick.h"
#include "engine/canvas/Canvases.h"
#include "framework/MockServices.h"
#include "persistence/state/GameState.h"
#include "ui/containers/EquipmentView.h"
#include "ui/containers/InventoryView.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/hud/CloseView.h"
#include "ui/hud/StickView.h"
#include "ui/hud/TouchpadView.h"
#include "ui/hud/indicators/CoinsView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

using engine::canvas::Gesture;
using engine::canvas::PointerTarget;
using ui::crafting::CraftSlotsView;
using ui::hud::CoinsView;
using ui::hud::InteractView;

// The fixture owns these for its whole life, because the objects themselves are handed to
// Substitutes and the game works with them during the scenario.
struct GameplayUtils::Doubles {
  Mock::InMemoryDao<persistence::GameState> GameState;
  Mock::CompletedTutorialPersistenceManager Tutorials;
  Mock::MapsBase Maps;
  Mock::DefaultStructureBase Structures;
};

GameplayUtils::GameplayUtils() : _doubles(std::make_unique<Doubles>()) {}

// Defaulted here, where Doubles is complete, because the owning pointer must be able to delete it.
GameplayUtils::~GameplayUtils() = default;

void GameplayUtils::SubstituteStores() {
  Substitutes.AddSubstitute<core::IDao<persistence::GameState>>(_doubles->GameState);
  // Profile and PlayerPrefs are not part of Doubles, so a scenario can fill them directly before
  // it loads the game.
  Substitutes.AddSubstitute<core::IDao<core::profile::PlayerVo>>(Profile);
  Substitutes.AddSubstitute<core::IPlayerPrefsManager>(PlayerPrefs);
}

void GameplayUtils::MakeTutorialCompleted() {
  HasTutorial = false;
  Substitutes.AddSubstitute<tutorial::ITutorialPersistenceManager>(_doubles->Tutorials);
}

void GameplayUtils::SubstituteMap() {
  Substitutes.AddSubstitute<core::settings::IMapsBase>(_doubles->Maps);
}

void GameplayUtils::SubstituteWorld(std::vector<core::settings::DefaultStructureVo> structures) {
  SubstituteMap();
  _doubles->Structures.Data = std::move(structures);
  // The balloon is added to whatever the caller asks for: two structures make a list of three. The
  // assignment above drops the previous list, so a second call doesn't add a second balloon.
  _doubles->Structures.Data.push_back({ObjectType::Balloon, {0, 1, -4}});
  Substitutes.AddSubstitute<core::settings::IDefaultStructureBase>(_doubles->Structures);
}

void GameplayUtils::Load() {
  LoadScene("Splash");
  // The splash screen has to be seen first. PlayerExists then holds only once that scene is gone
  // and the game scene is there with its one player.
  WaitFor(ObjectAppeared<app::SplashView>(World()), 7);
  Wait(3);
  PlayerExists();
  Wait(1);
}

void GameplayUtils::AddCoinsForPlayer(int coins) {
  // Instant is static and would carry over into later scenarios, so it is switched back. It stays
  // on during the wait, while the change reaches the view.
  CoinsView::Instant = true;
  Get<ecs::ActionContext>().CreateEntity().AddChangeCoins(ecs::VirtualBalanceSource{},
                                                          GameWorld().playerEntity()->uid().Value, coins);
  Wait(1);
  CoinsView::Instant = false;
}

int GameplayUtils::GetCoinsBalance() {
  // Gives the balance the player sees, not the one in the world. The label must hold plain digits,
  // as stoi stops at the first other character: "1,200" would give 1.
  return std::stoi(Find<CoinsView>().TextCoins->Text());
}

void GameplayUtils::Interact() {
  AssertUiViewActive<InteractView>();
  Find<InteractView>().InteractLinkableButton->ButtonInteract->Click();
}

void GameplayUtils::OpenInventory() {
  AssertUiViewActive<InteractView>();
  Find<InteractView>().ButtonInventory->Click();
}

void GameplayUtils::OpenCraft() {
  AssertUiViewActive<InteractView>();
  Find<InteractView>().ButtonCraft->Click();
}

void GameplayUtils::Close() {
  AssertUiViewActive<ui::hud::CloseView>();
  Find<ui::hud::CloseView>().ButtonClose->Click();
}

void GameplayUtils::StartCraft() {
  AssertUiViewActive<ui::crafting::CraftStartView>();
  Find<ui::crafting::CraftStartView>().ButtonStart->Click();
}

void GameplayUtils::PressOnReceipt(ObjectType product) {
  using ui::crafting::CraftContainerView;
  WaitFor(ObjectAppeared<CraftContainerView>(World()));
  std::vector<engine::scene::Object*> found;
  for (const auto* cell : Find<CraftContainerView>().Items.GetItems())
    if (cell->ObjectType == product) found.push_back(&cell->Owner());
  // Exactly one cell may offer the product. With none there is nothing to tap, and with two the
  // choice would be arbitrary.
  ASSERT_EQ(found.size(), 1) << engine::NameOf(product);
  PointerTarget::Tap(*found.front());
}

void GameplayUtils::PressSpeedUpItemFromSlot(int slot) {
  AssertUiViewActive<CraftSlotsView>();
  Object& button =
      Find<CraftSlotsView>().CollectionCraftSlotItems.GetItems().at(slot)->ButtonSpeedUp->Owner();
  // A player can't press a hidden button, so the scenario must not either. An index the panel
  // doesn't have already throws in at().
  ASSERT_TRUE(button.IsActiveItself());
  Press(button);
}

void GameplayUtils::PressTakeItemFromSlot(int slot) {
  AssertUiViewActive<CraftSlotsView>();
  Object& button = Find<CraftSlotsView>().CollectionCraftSlotItems.GetItems().at(slot)->ButtonTake->Owner();
  ASSERT_TRUE(button.IsActiveItself());
  Press(button);
}

void GameplayUtils::PressInventoryItem(int cell) {
  PressContainerItem<ui::containers::InventoryView>(cell);
}

void GameplayUtils::PressInventoryItem(ObjectType type) {
  AssertUiViewActive<ui::containers::InventoryView>();
  const auto slots = Find<ui::containers::InventoryView>().GetItems();
  // If several stacks have this type, the first cell in the panel's order is tapped.
  const auto slot =
      std::ranges::find_if(slots, [type](const auto* one) { return one->ObjectType() == type; });
  ASSERT_NE(slot, slots.end()) << engine::NameOf(type);
  PointerTarget::Tap((*slot)->Owner());
}

void GameplayUtils::WatchAd() {
  AssertUiViewActive<ui::offers::AActionView>();
  Press("[VideoAdOrCoinsView] Button - ShowAd");
  Wait(3);
}

void GameplayUtils::PayWithAd() {
  Wait(1);
  WatchAd();
  // The offer has to close by itself after the ad, since nothing here presses a close button.
  AssertUiViewInactive<ui::offers::AActionView>();
}

void GameplayUtils::DragAndDropInTheInventory(int from, int to) {
  AssertUiViewActive<ui::containers::InventoryView>();
  const auto& slots = Find<ui::containers::InventoryView>().GetItems();
  DragAndDrop(slots.at(from)->Owner(), slots.at(to)->Owner());
}

void GameplayUtils::DragAndDropFromInventoryToEquipment(int from, int to) {
  // Only the equipment panel is asserted, but the inventory has to be there as well, because the
  // dragged stack comes from it.
  AssertUiViewActive<ui::containers::EquipmentView>();
  DragAndDrop(Find<ui::containers::InventoryView>().GetItems().at(from)->Owner(),
              Find<ui::containers::EquipmentView>().GetItems().at(to)->Owner());
}

void GameplayUtils::DragAndDrop(Object& from, Object& to) {
  for (const Gesture gesture : {Gesture::Down, Gesture::Drag}) {
    PointerTarget::Send(from, gesture);
    Game->RunFrame();  // which selects the stack, then takes it up
  }
  // Drop goes to the target and names the dragged source. It comes before EndDrag, so the target
  // is told while the drag is still under way.
  PointerTarget::Send(to, Gesture::Drop, {.Dragged = &from});
  PointerTarget::Send(from, Gesture::EndDrag);
  Wait(0.5f);
}

void GameplayUtils::FakeTap() {
  Object& stick = Find<ui::hud::StickView>().Owner();
  const auto& screen = Game->Project().Get<engine::canvas::Canvases>();
  engine::canvas::PointerEvent finger;
  // The finger goes down in the middle of the screen and then moves by 10 pixels. On a 1920 by
  // 1080 screen it presses at (960, 540), and both drags and the release are at (960, 550).
  // PressPosition stays where it was.
  finger.PressPosition = engine::Vector2{screen.ScreenWidth() / 2.0f, screen.ScreenHeight() / 2.0f};
  for (const Gesture gesture : {Gesture::Down, Gesture::Drag, Gesture::Drag, Gesture::Up}) {
    finger.Position = finger.PressPosition + engine::Vector2{0, gesture == Gesture::Down ? 0.0f : 10.0f};
    PointerTarget::Send(stick, gesture, finger);
    // A frame after each gesture lets the game see the stick in that state before the next one
    // changes it.
    Game->RunFrame();
  }
}

void GameplayUtils::Touch(engine::Vector2 pixels) {
  Find<ui::hud::TouchpadView>().Drag(pixels);
  Wait(0.1f);  // until the view has turned, and the player sees what he aims at now
}

// Sets the stick directly, past the view and its gestures. The method runs one frame and does not
// put the stick back afterwards.
void GameplayUtils::Move(engine::Vector2 velocity) {
  Get<ecs::InputContext>().ReplaceStick(velocity);
  Game->RunFrame();
}

}  // namespace scenarios
