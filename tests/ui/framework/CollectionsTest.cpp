/*
 * Tests the collections that build rows through a caller's function, one plain and one found by
 * key, and two components that change a button's pictures when it becomes unavailable. The fixture
 * makes a row hidden at the top of the scene; the collection then shows it and moves it under its
 * Root. That is why the tests link Root before the first Create. The button test wires its
 * components through links in the same way.
 */
#include "ui/UiFixture.h"
#include "ui/framework/AButtonAvailableOrNot.h"
#include "ui/framework/UiCollection.h"
#include "ui/framework/UiView.h"

namespace ui {
namespace {

struct Row : UiView {
  std::string Text;
};

struct CollectionsTest : UiFixture {
  // Makes rows at the top of the scene; the collection moves them below its root.
  Row& Make(const std::string& text) {
    Row& row = World.Create("Row").Add<Row>();
    row.Text = text;
    // Hidden here, so that a row found shown in a test was shown by the collection's Create and
    // not by this function.
    row.Hide();
    return row;
  }
  template <class T>
  engine::scene::Link<T> LinkTo(engine::scene::Object& object) {
    // The scope lives until the function returns, so it is in force while Parse turns the name
    // into a link. The objects linked in these tests are children of Panel.
    const engine::scene::LinkScope scope(Panel);
    return *engine::scene::Link<T>::Parse(object.Name());
  }
  engine::scene::Object& Panel = World.Create("Panel", &Canvas);
  // Declared after Panel, since members are initialised in this order and this one needs Panel as
  // its parent.
  engine::scene::Object& Rows = World.Create("Rows", &Panel);
};

TEST_F(CollectionsTest, AFunctionMakesTheRows) {
  UiCollection<Row, std::string> rows([this](const std::string& text) -> Row& { return Make(text); });
  rows.Root = LinkTo<engine::scene::Object>(Rows);
  rows.Create("first");
  Row& second = rows.Create("second");
  EXPECT_TRUE(second.IsShow());
  EXPECT_EQ(second.Owner().Parent(), &Rows);
  rows.RemoveItem(*rows.GetItems().front());
  // The items are pointers, so this compares identity: the second row itself is left, not an equal
  // copy.
  EXPECT_EQ(rows.GetItems(), std::vector{&second});
  rows.Clear();
  EXPECT_EQ(rows.Count(), 0);
  EXPECT_TRUE(Rows.Children().empty());
}

TEST_F(CollectionsTest, RowsAreFoundByTheirKey) {
  // The key reaches the function together with the other arguments, so Create(2, "player ") yields
  // the text "player 2".
  UiUniqueCollection<int, Row, std::string> rows(
      [this](int key, const std::string& text) -> Row& { return Make(text + std::to_string(key)); });
  rows.Root = LinkTo<engine::scene::Object>(Rows);
  rows.Create(2, "player ");
  rows.Create(1, "player ");
  EXPECT_EQ(rows.GetItem(2).Text, "player 2");
  EXPECT_THROW(rows.Create(2, "again"), engine::ArgumentError);
  EXPECT_EQ(Rows.Children().size(), 2u) << "nothing was made for a key that is taken";
  rows.RemoveItem(2);
  EXPECT_THROW(rows.GetItem(2), engine::ArgumentError);
  EXPECT_EQ(rows.GetItems().size(), 1u);
}

TEST_F(CollectionsTest, AButtonShowsWhetherItCanBePressed) {
  // The type_identity argument lets T be deduced, because a template argument for a lambda cannot
  // be written plainly at the call. The component gets its link to the Button on its own object
  // before SetAvailable is called.
  const auto make = [&]<class T>(std::type_identity<T>, std::string name) -> T& {
    engine::scene::Object& object = World.Create(name, &Panel);
    auto& value = object.Add<engine::canvas::Button>();
    auto& button = object.Add<T>(Scene.Build<T>());
    button.Value = LinkTo<engine::canvas::Button>(object);
    object.Add<engine::canvas::ImageView>();
    EXPECT_TRUE(value.Interactable);
    return button;
  };
  auto& colored = make(std::type_identity<ButtonColorAvailableOrNot>{}, "Colored");
  colored.ImageBody = LinkTo<engine::canvas::ImageView>(colored.Owner());
  engine::scene::Object& outline = World.Create("Outline", &Panel);
  outline.Add<engine::canvas::ImageView>();
  colored.ImageOutline = LinkTo<engine::canvas::ImageView>(outline);
  colored.NotAvailableBodyColor = {1, 0, 0, 1};
  colored.NotAvailableOutlineColor = {0, 1, 0, 1};
  colored.SetAvailable(false);
  EXPECT_FALSE(colored.IsAvailable());
  EXPECT_FALSE(colored.Value->Interactable);
  EXPECT_EQ(colored.ImageBody->Color, colored.NotAvailableBodyColor);
  EXPECT_EQ(colored.ImageOutline->Color, colored.NotAvailableOutlineColor);

  auto& pictured = make(std::type_identity<ButtonSpriteAvailableOrNot>{}, "Pictured");
  pictured.ImageButton = LinkTo<engine::canvas::ImageView>(pictured.Owner());
  pictured.AvailableSprite = "Check";
  pictured.NotAvailableSprite = "Lock";
  pictured.SetAvailable(false);
  EXPECT_EQ(pictured.ImageButton->Sprite, Theme.Sprites().Find("Lock"));
  // Going back to available must restore the first picture, so the change works both ways and not
  // just once.
  pictured.SetAvailable(true);
  EXPECT_EQ(pictured.ImageButton->Sprite, Theme.Sprites().Find("Check"));
}

}  // namespace
}  // namespace ui
