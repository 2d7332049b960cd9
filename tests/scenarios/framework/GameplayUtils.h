#pragma once

#include "core/profile/PlayerVo.h"
#include "core/settings/DatabaseFile.h"
#include "core/settings/IDefaultStructureBase.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "engine/canvas/PointerTarget.h"
#include "framework/GameplayAssert.h"
#include "framework/Mock.h"

namespace scenarios {

// What the player of a scenario does. Scenarios derive from this.
class GameplayUtils : public GameplayAssert {
 protected:
  GameplayUtils();
  ~GameplayUtils() override;

  // For SubstituteResources.
  void SubstituteStores();       // for the saved game, the profile and the preferences: in memory
  void MakeTutorialCompleted();  // no lessons
  void SubstituteMap();          // the player begins in its middle
  // The same, with the balloon behind him. Without it no game can be saved.
  void SubstituteWorld(std::vector<core::settings::DefaultStructureVo> structures);
  // A file of BaseGameLoop, such as "Craft/ReceiptsBase".
  template <class Database>
  static Database Read(const std::string& name) {
    return core::settings::ReadDatabase<Database>("../tests/scenarios/BaseGameLoop/" + name + ".json");
  }

  // From the first scene on until the player is there. A second time it goes on with what was saved.
  void Load();
  void AddCoinsForPlayer(int coins);
  int GetCoinsBalance();  // as the screen says

  void Interact();
  void OpenInventory();
  void OpenCraft();
  void Close();
  void StartCraft();
  void PressOnReceipt(ObjectType product);
  void PressSpeedUpItemFromSlot(int slot);
  void PressTakeItemFromSlot(int slot);
  void PressInventoryItem(int cell);
  void PressInventoryItem(ObjectType type);
  template <class View>
  void PressContainerItem(int cell) {
    AssertUiViewActive<View>();
    const std::string text = ShortNameOf<View>() + " contain {0} but you call {1}";
    engine::canvas::PointerTarget::Tap(SlotAt(Find<View>().GetItems(), cell, text.c_str()).Owner());
  }
  // Presses the cell with a plus.
  template <class View>
  void ExpandContainer() {
    const std::optional<int> plus = GetContainerPlusButtonIndex<View>();
    ASSERT_TRUE(plus) << ShortNameOf<View>();
    PressContainerItem<View>(*plus);
  }
  // The same, and pays with an advert.
  template <class View>
  void ExpandContainerForAd() {
    ExpandContainer<View>();
    PayWithAd();
  }
  void WatchAd();  // which pays for the offer on the screen

  // Onto another slot, which may hold something already.
  void DragAndDropInTheInventory(int from, int to);
  void DragAndDropFromInventoryToEquipment(int from, int to);

  // A finger touches the move stick, pushes it a little forward and leaves.
  void FakeTap();
  // A finger turns the view by so many pixels.
  void FakeTouchUp(float pixels) { Touch({0, pixels}); }
  void FakeTouchDown(float pixels) { Touch({0, -pixels}); }
  void FakeTouchLeft(float pixels) { Touch({-pixels, 0}); }
  void FakeTouchRight(float pixels) { Touch({pixels, 0}); }
  // The player walks until he is told to stop.
  void FakeMoveForward() { Move({0, 1}); }
  void FakeMoveBackward() { Move({0, -1}); }
  void FakeMoveStop() { Move({}); }

  Mock::InMemoryDao<core::profile::PlayerVo> Profile;
  core::InMemoryPlayerPrefsManager PlayerPrefs;

 private:
  void PayWithAd();
  void DragAndDrop(Object& from, Object& to);
  void Touch(engine::Vector2 pixels);
  void Move(engine::Vector2 velocity);

  struct Doubles;
  std::unique_ptr<Doubles> _doubles;
};

}  // namespace scenarios
