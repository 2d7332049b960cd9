/*
 * Tests the panels for the player's health, hunger, thirst, coins, experience and target. A panel
 * is opened and linked to Player, then components are replaced and Frame passes the change on to
 * the panel, whose texts and bars are read. Where something moves over time, as with coins and
 * blinking warnings, the tests run more frames and read in between.
 */
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Uid.h"
#include "engine/canvas/panels/Theme.h"
#include "ui/hud/indicators/CoinsView.h"
#include "ui/hud/indicators/EnemyParametersView.h"
#include "ui/hud/indicators/IndicatorsFixture.h"
#include "ui/hud/indicators/PlayerExperienceView.h"
#include "ui/hud/indicators/VitalParametersView.h"

namespace ui::hud {
namespace {

using ecs::GameEntity;
using ecs::Uid;

struct PlayerPanelsTest : IndicatorsFixture {
  PlayerPanelsTest() {
    MakeBody(Player);
    Player.AddCoins(300);
    Player.AddExperience(0);
  }
  // Kept apart from the constructor so that a second player can get the same body.
  void MakeBody(GameEntity& player) {
    player.AddHealth(80);
    player.AddMaxHealth(100);
    player.AddHunger(100);
    player.AddMaxHunger(100);
    player.AddThirst(20);
    player.AddMaxThirst(20);
  }
  GameEntity& Target(int uid, float health) {
    GameEntity& target = Game.CreateEntity();
    target.AddUid(Uid(uid));
    target.AddHealth(health);
    // The same maximum for all targets, so a health of 10 is a quarter of the bar.
    target.AddMaxHealth(40);
    return target;
  }
};

TEST_F(PlayerPanelsTest, HealthIsABarWithWholeNumbers) {
  auto& view = Open<VitalParametersView>();
  view.LinkTo(Player);
  const HudIndicatorViewWithInfo& bar = *view.HealthIndicator;
  EXPECT_EQ(bar.TextValue->Text(), "<b><size=20>80</size></b> / 100");
  EXPECT_FLOAT_EQ(bar.ImageProgress->Amount, 0.8f);

  // The text rounds halves to the even number, so 1.5 and 2.5 both give 2 and 0.5 gives 0, and
  // -0.4 shows no minus sign. The bar takes the exact share without a lower limit: -0.4 gives
  // -0.004.
  for (const auto& [health, text] :
       {std::pair{0.5f, "0"}, {1.5f, "2"}, {2.5f, "2"}, {-0.4f, "0"}, {0, "0"}}) {
    Player.ReplaceHealth(health);
    Frame();
    EXPECT_EQ(bar.TextValue->Text(), "<b><size=20>" + std::string(text) + "</size></b> / 100") << health;
    EXPECT_FLOAT_EQ(bar.ImageProgress->Amount, health / 100);
  }
}

TEST_F(PlayerPanelsTest, HungerAndThirstBlinkOnlyWhenLittleIsLeft) {
  auto& view = Open<VitalParametersView>();
  view.LinkTo(Player);
  EXPECT_EQ(view.HungerIndicator->Owner().GetBelow<engine::canvas::ImageView>().back()->Sprite,
            Theme.Sprites().Find("Food"));
  const auto brightest = [&](const HudIndicatorBlinkableView& warning) {
    float alpha = 0;
    // A blinking warning has dark phases, so a single reading proves nothing. The highest of 40
    // frames does.
    for (int i = 0; i < 40; ++i, Frame()) alpha = std::max(alpha, warning.CanvasGroup->Alpha);
    return alpha;
  };
  Player.ReplaceHunger(30.5f);
  Frame();
  EXPECT_EQ(brightest(*view.HungerIndicator), 0);
  // 30 of 100 blinks and 30.5 does not. Thirst at 20 of 20 stays dark, though the number itself is
  // below 30.
  Player.ReplaceHunger(30);
  Frame();
  EXPECT_GT(brightest(*view.HungerIndicator), 0.95f);
  EXPECT_EQ(brightest(*view.ThirstIndicator), 0);
  Player.ReplaceHunger(100);
  Frame();
  EXPECT_EQ(brightest(*view.HungerIndicator), 0);
}

TEST_F(PlayerPanelsTest, WarningsAreShownForTheNextPlayerToo) {
  auto& view = Open<VitalParametersView>();
  view.LinkTo(Player);
  const Link<HudIndicatorBlinkableView> hunger = view.HungerIndicator;
  GameEntity& next = Game.CreateEntity();
  MakeBody(next);
  Player.Destroy();
  // The indicator is switched off with the old player, so linking the next one has to switch it on
  // again, even though he is not hungry.
  EXPECT_FALSE(hunger->Owner().IsActiveItself());
  view.LinkTo(next);
  EXPECT_TRUE(hunger->Owner().IsActiveItself());
}

TEST_F(PlayerPanelsTest, CoinsAreCountedIn) {
  auto& view = Open<CoinsView>();
  view.LinkTo(Player);
  const auto coins = [&] { return view.TextCoins->Text(); };
  Run(1.2f);
  ASSERT_EQ(coins(), "300");
  EXPECT_THAT(Ears.Heard, testing::IsEmpty()) << "he had them before";

  Player.ReplaceCoins(303);
  Frame();
  // While coins are counted, a plus stands before the sum reached so far, here one coin more every
  // 0.1 seconds. It goes when 303 is reached.
  for (const char* text : {"+300", "+301", "+302"}) {
    Run(0.1f);
    EXPECT_EQ(coins(), text);
  }
  Run(0.11f);
  EXPECT_EQ(coins(), "303");
  EXPECT_EQ(view.ImageCoins->Owner().LocalScale(), engine::Vector3::One());

  // A sum that arrives while another is counted comes on top of that.
  Player.ReplaceCoins(553);
  Run(0.3f);
  Player.ReplaceCoins(554);
  Frame();
  // The new count starts from 553, the goal of the one it interrupts, and not from the number
  // shown at that moment.
  Run(0.1f);
  EXPECT_EQ(coins(), "+553");
  Run(1.2f);
  EXPECT_EQ(coins(), "554");
  EXPECT_THAT(Ears.Heard, testing::ElementsAre("AddCoin", "AddCoin")) << "once for both";

  // A smaller sum is shown at once, without counting or sound.
  Player.ReplaceCoins(20);
  Frame();
  EXPECT_EQ(coins(), "20");
  EXPECT_EQ(Ears.Heard.size(), 2u) << "he has paid";

  // The flag is static and would outlast this test, so it is set back as soon as the frame is
  // done.
  CoinsView::Instant = true;
  Player.ReplaceCoins(25);
  Frame();
  CoinsView::Instant = false;
  EXPECT_EQ(coins(), "25");
}

TEST_F(PlayerPanelsTest, TheBarOfExperienceRunsFromLevelToLevel) {
  auto& view = Open<PlayerExperienceView>();
  view.LinkTo(Player);
  struct Case {
    int Experience;
    const char* Level;
    float Progress;
  };
  // Level 1 takes 40 and level 2 another 80, so at 80 the bar stands at (80 - 40) / 80 = 0.5. At
  // level 15 it stays full, however much is added.
  for (const Case& at : {Case{0, "1", 0},
                         {39, "1", 39 / 40.0f},
                         {40, "2", 0},
                         {80, "2", 0.5f},
                         {6000, "15", 1},
                         {9000, "15", 1}}) {
    Player.ReplaceExperience(at.Experience);
    Frame();
    EXPECT_EQ(view.TextLevel->Text(), "LVL. <size=22>" + std::string(at.Level) + "</size>");
    EXPECT_FLOAT_EQ(view.ImageProgress->Amount, at.Progress) << at.Experience;
  }
}

TEST_F(PlayerPanelsTest, TheTargetHasANameAndItsHealth) {
  auto& view = Open<EnemyParametersView>();
  view.LinkTo(Player);
  EXPECT_FALSE(view.Root->IsActiveItself());

  GameEntity& tree = Target(1, 40);
  tree.AddObjectType(ecs::ObjectType::Tree);
  GameEntity& beetle = Target(2, 10);
  beetle.AddEnemyType(ecs::EEnemyType::Beetle);
  Target(3, 10).AddName("Old crate");
  const std::tuple<int, const char*, float> targets[] = {
      {1, "Tree", 1}, {2, "Beetle", 0.25f}, {3, "Old crate", 0.25f}};
  for (const auto& [uid, name, health] : targets) {
    Player.ReplaceTarget(Uid(uid));
    Frame();
    EXPECT_TRUE(view.Root->IsActiveItself());
    EXPECT_EQ(view.TextEnemyName->Text(), name);
    EXPECT_FLOAT_EQ(view.HealthIndicator->ImageProgress->Amount, health) << name;
  }
  Player.ReplaceTarget(Uid(2));
  Frame();
  // Only the current target counts: 4 / 40 = 0.1, while the tree's 30 / 40 would give 0.75.
  beetle.ReplaceHealth(4);
  tree.ReplaceHealth(30);  // the player aims at something else now
  Frame();
  EXPECT_FLOAT_EQ(view.HealthIndicator->ImageProgress->Amount, 0.1f);

  Player.RemoveTarget();
  Frame();
  EXPECT_FALSE(view.Root->IsActiveItself());
  Player.AddTarget(Uid(2));
  Frame();
  EXPECT_TRUE(view.Root->IsActiveItself()) << "the same one again";

  Game.CreateEntity().AddUid(Uid(4));  // cannot be hurt
  // Without health there is nothing to show, so the panel hides although a target is set.
  Player.ReplaceTarget(Uid(4));
  Frame();
  EXPECT_FALSE(view.Root->IsActiveItself());
}

}  // namespace
}  // namespace ui::hud
