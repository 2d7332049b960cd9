/*
 * Checks how a container controller handles the choice of an item, using a view and a controller
 * that add nothing of their own. The fixture copies the panels to a temporary folder, adds the
 * layout of the test's panel, makes the engine read from there, and then binds, starts and shows
 * the view. Tests open the controller with stacks and a number of cells, tap cells and read the
 * result as text.
 */
#include <unistd.h>

#include <filesystem>
#include <fstream>

#include "core/settings/SteadySettings.h"
#include "core/signals/MessageSignals.h"
#include "engine/base/Assets.h"
#include "ui/UiFixture.h"
#include "ui/containers/AContainerViewController.h"

namespace ui::containers {
namespace {

using ecs::ObjectType;

struct ChoiceView : AContainerView {
  using AContainerView::AContainerView;
};
DESCRIBE_DERIVED(ChoiceView, AContainerView)

struct ChoiceController : AContainerViewController {
  ChoiceController(ChoiceView& view, std::unique_ptr<ItemNameInfoViewHandler> itemName)
      : AContainerViewController(view, std::move(itemName)) {}
};

// A panel of things to choose from, besides those that the game has.
constexpr char Panel[] = R"({
  "Scripts": { "ChoiceView": { "Items": "Items", "ItemNameInfoView": "Item name" } },
  "Children": {
    "Items": { "At": "Middle", "Columns": 2, "Cell": [112, 112] },
    "Item name": { "At": "Top", "Use": "ItemNameInfoView" }
  }
})";

struct ChoiceTest : UiFixture {
  ChoiceTest() {
    Signals.Declare<signals::SignalShowItemInfo>(engine::compose::Listeners::Optional);
    Scripts.Add<ItemNameInfoView>("ItemNameInfoView");
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Single<ItemIcons>();
    Scene.Fresh<ItemNameInfoViewHandler>();

    // Clears what an earlier process with the same id may have left.
    std::filesystem::remove_all(Folder);
    std::filesystem::create_directories(Folder);
    // The other panels are copied too, since the engine reads from this folder from now on. The
    // path is relative, so the test must run in the directory that holds the assets.
    std::filesystem::copy("assets/Panels", Folder + "/Panels", std::filesystem::copy_options::recursive);
    // The temporary stream closes at the end of the statement, so the file is complete before a
    // view is created from it.
    std::ofstream(Folder + "/Panels/ChoiceView.json") << Panel;
    engine::UseAssets(Folder);
    BindUiView<ChoiceController, ChoiceView>(Scene, Canvas).As<ChoiceController>();
    Scene.Start();
    View = &Scene.Get<ChoiceView>();
    View->Show();
  }
  ~ChoiceTest() override {
    engine::UseAssets("");
    std::filesystem::remove_all(Folder);
  }
  // The names of the cells, the chosen one in brackets.
  std::string Cells() {
    // A space follows each name, the last one too: "Rope [Cloth] None ".
    std::string text;
    for (const ContainerItemView* cell : View->Items.GetItems()) {
      const std::string name(engine::NameOf(cell->ObjectType));
      text += cell->ImageSelect->IsActiveItself() ? "[" + name + "]" : name;
      text += " ";
    }
    return text;
  }
  // Goes straight to the cell, past the input and the pointers, so no frame is needed. The index
  // is not checked.
  void PressCell(int index) { engine::canvas::PointerTarget::Tap(View->Items.GetItems()[index]->Owner()); }

  ChoiceView* View = nullptr;
  // The process id keeps tests that run at the same time out of each other's folder.
  const std::string Folder = testing::TempDir() + "wickerwind-choice" + std::to_string(getpid());

 private:
};

TEST_F(ChoiceTest, OneThingIsChosenAtATime) {
  Scene.Get<ChoiceController>().Open({{ObjectType::Rope, 1}, {ObjectType::Cloth, 1}}, 3);
  EXPECT_EQ(Cells(), "Rope Cloth None ");
  PressCell(0);
  PressCell(1);
  // The third cell is empty, because two stacks were opened in three cells. Tapping it leaves
  // Cloth chosen.
  PressCell(2);
  EXPECT_EQ(Cells(), "Rope [Cloth] None ");
  EXPECT_TRUE(View->ItemNameInfoView->IsShow());
  EXPECT_EQ(View->ItemNameInfoView->TextItemName->Text(), "Cloth");

  // With room for one cell the second stack is left out. Opening again also drops the old choice
  // and hides its name.
  Scene.Get<ChoiceController>().Open({{ObjectType::Nail, 1}, {ObjectType::Gear, 1}}, 1);
  EXPECT_EQ(Cells(), "Nail ");
  EXPECT_FALSE(View->ItemNameInfoView->IsShow());
}

}  // namespace
}  // namespace ui::containers
