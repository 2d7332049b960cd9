/*
 * Shows the result of a match with made-up players, and debug buttons to try out both outcomes.
 * GameResults fills the victory and the defeat view once, in Initialize, and GuiRender then only
 * switches between them or plays reward animations on the one that is shown. The installer binds
 * the views before GameResults, which takes them by reference in its constructor.
 */
#include "app/Installers.h"

#include "engine/canvas/DebugGui.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/rewards/GameResultView.h"
#include "ui/rewards/UiCoinsView.h"
#include "ui/rewards/UiExperienceBarView.h"

namespace app::develop {
namespace {

using namespace engine::compose;
using namespace ui::rewards;
using ecs::ERewardType;
using ui::localization::ILocalizable;

class GameResults : public IInitializable, public IGuiRenderable {
 public:
  GameResults(GameResultView& victory, GameResultDefeatView& defeat, UiCoinsView& coins,
              UiExperienceBarView& experience, ui::UiPanels& panels, engine::canvas::DebugGui& gui)
      : _victory(victory),
        _defeat(defeat),
        _coins(coins),
        _experience(experience),
        _panels(panels),
        _gui(gui) {}

  void Initialize() override {
    // Both views get their rows here although only victory is shown, so switching later needs no
    // more than Show and Hide. The player comes first in one and third in the other.
    Fill(_victory, "1");
    Fill(_defeat, "3");
    _coins.TextCoins->SetText("0");
    _experience.TextExperience->SetText("0");
    _coins.Show();
    _experience.Show();
    _victory.Show();
  }

  void GuiRender() override {
    float top = 100;
    // Moves down before it draws, so the buttons stand at 140, 180, 220, 260 and 300. On a screen
    // 1280 wide they begin at 1080 and end at 1260, which leaves a margin of 20.
    const auto button = [&](std::string_view text) {
      top += 40;
      return _gui.Button({static_cast<float>(_gui.ScreenWidth()) - 200, top, 180, 30}, text);
    };
    if (button("Victory or defeat")) {
      // Read once, before either view changes: after Hide, a second question to the victory view
      // would give the opposite answer and spoil the next line.
      const bool hasWon = _victory.IsShow();
      hasWon ? _victory.Hide() : _victory.Show();
      hasWon ? _defeat.Show() : _defeat.Hide();
    }
    // Chosen after the switch above, so the reward buttons act on the view that is visible now.
    GameResultView& shown = _victory.IsShow() ? _victory : _defeat;
    if (button("Some coins")) shown.TestRewardAnimation(ERewardType::Coins, false);
    if (button("100 coins")) shown.TestRewardAnimation(ERewardType::Coins, true);
    if (button("Some experience")) shown.TestRewardAnimation(ERewardType::Experience, false);
    if (button("100 experience")) shown.TestRewardAnimation(ERewardType::Experience, true);
  }

 private:
  // Creates four rows in the order of their rank. For "3" these are two other players, then "You"
  // in a row of type PlayerResultPlace under the same root, then another player. A rank outside
  // "1" to "4" would leave the player out.
  void Fill(GameResultView& view, const std::string& rank) {
    for (const char* other : {"1", "2", "3", "4"})
      if (other == rank)
        Write(_panels.Create<PlayerResultPlace>(*view.Ranking.Root), other, "You");
      else
        Write(view.Ranking.Create(), other, "Another player");
  }
  static void Write(ResultRankItemView& row, const char* rank, const char* name) {
    row.TextRank->SetText(rank);
    row.TextName->SetText(name);
    row.TextScore->SetText("5");
    row.Show();
  }

  GameResultView& _victory;
  GameResultDefeatView& _defeat;
  UiCoinsView& _coins;
  UiExperienceBarView& _experience;
  ui::UiPanels& _panels;
  engine::canvas::DebugGui& _gui;
};

}  // namespace

void InstallGameResultsScene(Container& scene, ecs::Contexts&) {
  InstallTemplates(scene);
  InstallLocalization(scene);
  InstallGameStores(scene);
  InstallAudio(scene);
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  ui::BindUiView<UiCoinsView>(scene, canvas);
  ui::BindUiView<UiExperienceBarView>(scene, canvas).As<UiExperienceBarView, ILocalizable>();
  ui::BindUiView<GameResultView>(scene, canvas);
  ui::BindUiView<GameResultDefeatView>(scene, canvas).As<GameResultDefeatView, ILocalizable>();
  scene.Single<GameResults>().As<IInitializable, IGuiRenderable>().Eager().Order(1000);
}

}  // namespace app::develop
